/*
 * Follows one squad through its leader's fall: members are created in slots, the leader dies, the
 * member in slot 0 takes his place, and in the end the battle hero returns. Each stage builds on
 * the world that the previous one left, so the order of the steps matters.
 */
import { expect, it, vi } from "vitest";
import { GlobalEvent, MEMBER_PREFAB_URL } from "../../core";
import { globalEvents } from "../../engine";
import { HeroData } from "../../player";
import { AI_STATE, type FollowerAi } from "../fighters";
import { startTestBattle } from "../testing";
import { Factory } from "./Factory";
import { BATTLE_STATUS } from "./status";

const LEADER = 41101;
const SQUAD = [41102, 42101, 42102];

it("replaces a fallen leader from the squad, slot by slot, until the battle hero comes back", async () => {
	const { world, mode, run } = await startTestBattle({ hp: "1000000" });
	for (const id of SQUAD) HeroData.Instance.unlock(id);
	HeroData.Instance.battleMembers = SQUAD;
	await Factory.Instance.loadMember(MEMBER_PREFAB_URL, SQUAD);
	// Lets the battle go on after the hero's death; the status check after `former.kill()` relies
	// on it.
	vi.spyOn(mode, "outlivesHero", "get").mockReturnValue(true);
	world.createMembers();
	expect(world.getMembers().map(({ index, member }) => [index, member.cfgId])).toEqual([...SQUAD.entries()]);
	// No tick runs between this move and the check, so the members' places have to follow at once.
	world.hero.node.x += 100;
	for (const { index, member } of world.getMembers()) {
		expect(member.node.x).toBeCloseTo(world.hero.node.x + world.memberPosOffset[index]!.x);
	}

	await run(1);
	const former = world.hero;
	const place = former.node.x;
	const [fallen, standing] = world.enemys;
	fallen!.kill();
	former.kill();
	expect(world.battleStatus).toBe(BATTLE_STATUS.Battle);
	const heard = vi.fn();
	globalEvents.on(GlobalEvent.ChangeMemberToLeader, heard);
	world.changeMemberToLeader(0);
	expect(heard.mock.lastCall![0]).toBe(former);
	expect([world.hero.cfgId, world.hero.node.x]).toEqual([SQUAD[0], place]);
	expect(world.hero.isAlive()).toBe(true);
	// The promotion changes who fights, not which hero is chosen; the reset below returns to this
	// id.
	expect(HeroData.Instance.battleId).toBe(LEADER);
	expect(world.getMembers().map(({ index }) => index)).toEqual([1, 2]);
	for (const { member } of world.getMembers()) expect((member.ai as FollowerAi).follow).toBe(world.hero);
	expect(standing!.ai.target).toBe(world.hero);
	expect([fallen, standing].map((enemy) => enemy!.ai.fsm.isInState(AI_STATE.None))).toEqual([true, false]);
	await run(2);
	expect(world.worldCamera.node.x).toBeGreaterThan(place);

	world.clearMembers();
	world.resetToBattleHero();
	expect(world.hero.cfgId).toBe(LEADER);
	expect(world.getMembers()).toEqual([]);
});
