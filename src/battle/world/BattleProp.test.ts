/*
 * Checks that a change of the player's attributes gets through to those who stand on the field
 * already. Each test starts a fight without enemies, with two partners and one squad member, then
 * adds or removes a bonus and reads the fighters' values at once. No frame runs in between, so a
 * value has to follow within the call itself.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { GlobalEvent, MEMBER_PREFAB_URL, NumberPlus, PROP_TYPE } from "../../core";
import { captureLog } from "../../core/testing";
import { globalEvents } from "../../engine";
import { HeroData, introduce, MgrUser, PropAddation, neighbours as playerNeighbours } from "../../player";
import { PartnerCfg } from "../../tables";
import type { HeroAi } from "../fighters";
import { neighbours } from "../neighbours";
import { startTestBattle, type TestBattle } from "../testing";
import { Factory } from "./Factory";

const MEMBER = 41102;

let battle: TestBattle;

beforeEach(async () => {
	introduce(neighbours, {
		partners: {
			...neighbours.partners,
			// Slots 0 and 1 get the first two ids of the table, the others stay empty with -1. The
			// table is looked up at the call, since startTestBattle has yet to load it.
			getEquipedId: (slot) => (slot < 2 ? Number(Object.keys(PartnerCfg.Instance.cfg)[slot]) : -1),
		},
	});
	// The same base for whichever partner is asked about, so that differences come from the
	// bonuses.
	introduce(playerNeighbours, {
		partners: { ...playerNeighbours.partners, getProp: () => ({ atk: "10", aspd: "1" }) },
	});
	battle = await startTestBattle({ enemies: [] });
	HeroData.Instance.battleMembers = [MEMBER];
	// Loaded before createMembers, so that members[0] stands there when a test begins.
	await Factory.Instance.loadMember(MEMBER_PREFAB_URL, [MEMBER]);
	battle.world.createMembers();
});

/**
 * Gives back the active bonus, which a test needs in order to remove it again.
 */
function raise(prop: PROP_TYPE, value: number): PropAddation {
	const bonus = new PropAddation().setProp(prop);
	bonus.value = String(value);
	return bonus.active();
}

describe("a change of attributes reaches", () => {
	it.each([
		["the hero's attack", PROP_TYPE.ATK, () => battle.world.hero.damage],
		["his speed", PROP_TYPE.ASPD, () => battle.world.hero.ai.atkFre],
		["his luck", PROP_TYPE.CriticalHitChance, () => battle.world.hero.criticalChange],
		["his critical hits", PROP_TYPE.CriticalHitDamage, () => battle.world.hero.criticalDamge],
		["his double shots", PROP_TYPE.DoubleShot, () => (battle.world.hero.ai as HeroAi).doubleShot],
		["his recovery", PROP_TYPE.HPRecovery, () => battle.world.hero.hpRecovery],
		["his recovery, which follows from his health", PROP_TYPE.HP, () => battle.world.hero.hpRecovery],
		["the cool-downs", PROP_TYPE.SkillCd, () => battle.world.skillCtrl.cdAddation],
		["the partners' speed", PROP_TYPE.PartnerAspd, () => battle.world.partners[1]!.ai.atkFre],
		["the partners' attack", PROP_TYPE.PartnerAtk, () => battle.world.partners[1]!.damage],
		["the squad's speed", PROP_TYPE.PartnerAspd, () => battle.world.members[0]!.ai.atkFre],
		["the squad's attack", PROP_TYPE.ATK, () => battle.world.members[0]!.damage],
	])("%s", (_, prop, read) => {
		// The rows hold functions instead of values because the table is made before beforeEach
		// has started a fight.
		const heard = vi.fn();
		globalEvents.on(GlobalEvent.PropValueChange, heard);
		const before = read();
		const bonus = raise(prop, 50);
		// Asks for a difference and no direction: more attack speed, for example, makes atkFre
		// smaller.
		expect(read()).not.toEqual(before);
		expect(heard).toHaveBeenCalled();
		MgrUser.Instance.removePorpAddation(bonus);
		expect(read()).toEqual(before);
	});

	it("nobody, and says so, when it is about something else", () => {
		const log = captureLog();
		globalEvents.emit(GlobalEvent.PropChange, PROP_TYPE.MoveSpeed);
		// MoveSpeed has no entry in the table of refreshes. The warning names it by number and by
		// name.
		expect(log).toEqual(["未找到对应的属性重算方法: 9 MoveSpeed"]);
	});
});

it("leaves the partners their own bonuses when the hero grows stronger", () => {
	const [partner] = battle.world.partners;
	// Comes before the hero's bonus, so that the partner already has something to lose when his
	// attack is computed anew.
	raise(PROP_TYPE.PartnerAtk, 100);
	const { damage } = partner!;
	raise(PROP_TYPE.ATK, 100);
	expect(partner!.damage).toBe(MgrUser.Instance.calcPartnerAtk(partner!.cfgId));
	expect(NumberPlus.compare(partner!.damage, damage)).toBe(true);
});

it("keeps the damage taken when health changes, and nobody dies or lives of it", () => {
	const { hero } = battle.world;
	const bonus = raise(PROP_TYPE.BaseHP, 100);
	const [full, wound] = [hero.maxHp, "30"];
	// The 30 HP lost must stay 30 while the maximum goes up and comes down again.
	hero.decHp(wound);
	const more = raise(PROP_TYPE.BaseHP, 50);
	expect(NumberPlus.sub(hero.maxHp, hero.hp)).toBe(wound);
	MgrUser.Instance.removePorpAddation(more);
	expect(hero.hp).toBe(NumberPlus.sub(full, wound));
	// Leaves 5 HP. Without the first bonus the sum would be 1 or lower, and the hero is held at 1.
	// After his death a higher maximum must not bring him back.
	hero.decHp(NumberPlus.sub(hero.hp, 5));
	MgrUser.Instance.removePorpAddation(bonus);
	expect(hero.hp).toBe("1");
	hero.kill();
	raise(PROP_TYPE.BaseHP, 100);
	expect(hero.hp).toBe("0");
});
