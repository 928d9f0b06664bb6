import { beforeEach, describe, expect, it, vi } from "vitest";
import { BattleWorld, type SkillSlots } from "../../battle";
import { MgrSkill } from "../../cards";
import { GAME_LEVEL_TYPE, GlobalEvent, LocalStorage, MgrUi, SKILL_STATE, UnlockSysType } from "../../core";
import type { TestGame } from "../../core/testing";
import { globalEvents, instantiate, type Label, type Node, Prefab, Sprite } from "../../engine";
import { prefab } from "../../engine/prefab";
import { UnlockData } from "../../player";
import { hear, startTestPlayer } from "../../player/testing";
import { bundlesOf } from "../../ui/testing";
import { skillBar } from "./skillBar";

const bar = prefab("Game", "bar", skillBar("skills"));
/**
 * The save equips this one skill in the first slot, and the skill table has a row for it alone;
 * the other slots start empty.
 */
const FIRE = 21101;

const tip = vi.fn();
let game: TestGame;
let root: Node;
/** What the battle knows of the bar, and hears from it. */
let battle: { currGameModeType: number; skillCtrl: { slots: SkillSlots; manualReleaseSkill(id: number): void } };

const slot = (index: number) => root.getChildByName(`slot${index}`)!;
const fill = (index: number, name: string) => slot(index).getChildByName(name)!.getComponent(Sprite)!.fillRange;
const isLocked = (index: number) => slot(index).getChildByName("lock")!.active;

/** Opened slots by their number in the save: 501 is the first. */
async function start(unlocks: Record<number, number>): Promise<void> {
	// In the save, 1 stands for a slot that is open and 2 for one that was reached but whose
	// opening has not been shown yet. The levelUnlock row makes the third slot, 503, wait for task
	// 20007.
	game = await startTestPlayer({
		bundles: bundlesOf([bar]),
		neighbours: { toast: { tip } },
		save: { "user-unlock-data": unlocks, user_skill_equiped: [FIRE] },
		tables: {
			skill: { [FIRE]: { id: FIRE, icon: "fire" } },
			levelUnlock: { 1: { type: 503, unlockType: UnlockSysType.Task, unlockValue: 20007 } },
		},
	});
	game.app.addComponent(MgrUi);
	await game.app.addComponent(MgrSkill).loadData();
	battle = { currGameModeType: GAME_LEVEL_TYPE.Normal, skillCtrl: { manualReleaseSkill: vi.fn() } as never };
	// Has to be in place before the bar is instantiated, because onLoad writes the bar into
	// skillCtrl.
	BattleWorld.Instance = battle as never;
	root = instantiate(new Prefab(bar.root, "Game"));
	game.canvas.addChild(root);
	await game.run(0.1);
}

describe("the bar", () => {
	beforeEach(() => start({ 501: 1, 502: 1 }));

	it("shows what the battle reports, and lets only ready skills be tapped", () => {
		const { slots } = battle.skillCtrl;
		slots.updateState(FIRE, SKILL_STATE.Duration);
		slots.updateDurationProgress(FIRE, 2, 8);
		// Two of eight seconds left: 2 / 8 = 0.25.
		expect(fill(0, "duration")).toBe(0.25);
		slots.updateState(FIRE, SKILL_STATE.Cd);
		slots.updateCdProgress(FIRE, 4.5, 6);
		// Cooling down empties the duration's fill, and 4.5 / 6 = 0.75 is what remains of the
		// cooldown.
		expect([fill(0, "duration"), fill(0, "cooldown")]).toEqual([0, 0.75]);
		// Seconds are rounded up, 4.5 to 5, so the label never reads 0 while there is time left.
		expect(slot(0).getChildByName("seconds")!.getComponent<Label>("Label")!.string).toBe("5");
		game.tap(slot(0));
		expect(battle.skillCtrl.manualReleaseSkill).not.toHaveBeenCalled();
		slots.updateState(FIRE, SKILL_STATE.Idle);
		game.tap(slot(0));
		expect(battle.skillCtrl.manualReleaseSkill).toHaveBeenCalledExactlyOnceWith(FIRE);
		// No slot holds this id, so the report must change nothing. The fill of the first slot is
		// already back from 0.75 to 0 through the Idle state.
		slots.updateCdProgress(99999, 1, 2);
		expect([0, 1].map((index) => fill(index, "cooldown"))).toEqual([0, 0]);
	});

	it("leads from an empty slot to the skills' page, but not out of a dungeon", () => {
		const heard = hear(GlobalEvent.ChangeMenu);
		game.tap(slot(1));
		battle.currGameModeType = GAME_LEVEL_TYPE.BossRush;
		game.tap(slot(1));
		// One event for two taps: the second one, in the boss rush, sends nothing.
		expect(heard).toEqual([[GlobalEvent.ChangeMenu, 0, 1]]);
	});

	it("follows a change of cards", () => {
		MgrSkill.Instance.unequip(0);
		// Nobody calls the bar here: it learns of the change through SkillEquipedChange.
		expect(slot(0).getChildByName("empty")!.active).toBe(true);
		MgrSkill.Instance.equip(1, FIRE);
		expect(slot(1).getChildByName("empty")!.active).toBe(false);
	});

	it("switches whether skills go off by themselves", () => {
		const button = root.getChildByName("auto")!;
		const status = () => button.getChildByName("status")!.getComponent<Label>("Label")!.string;
		const seen = [status()];
		game.tap(button);
		seen.push(status());
		expect(seen).toEqual(["AUTO\nOFF", "AUTO\nON"]);
		expect([button.getChildByName("on")!.active, LocalStorage.getItem("user_skill_auto_release")]).toEqual([
			true,
			true,
		]);
	});
});

describe("a locked slot", () => {
	it("says what it waits for, and loses its lock when it opens", async () => {
		await start({ 501: 1 });
		game.tap(slot(2));
		// The tap lands on the lock's own button, which shows the hint for system 503 and does not
		// lead to the skills' page.
		expect([isLocked(2), tip.mock.calls]).toEqual([true, [["TaskUnlockTip"]]]);
		globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.Task, 20007);
		// Long enough for the light to arrive and the lock to rattle and fall.
		await game.run(2);
		expect(isLocked(2)).toBe(false);
	});

	it("that was reached while nobody looked opens with the bar", async () => {
		await start({ 501: 1, 504: 2 });
		expect(UnlockData.Instance.getUnlockState(504)).toBe(true);
		// The data already counts the slot as unlocked, yet the lock stays visible until its fall
		// has been shown.
		expect(isLocked(3)).toBe(true);
		await game.run(2);
		expect(isLocked(3)).toBe(false);
	});

	it("waits while the light is on another, and shows the skill that it holds already", async () => {
		await start({ 501: 2, 502: 2 });
		const locked: string[] = [];
		// Samples both locks every half second for four seconds. The Set below drops repetitions
		// but keeps the order, which leaves the sequence of changes without fixing their exact
		// times.
		for (let half = 0; half < 8; half++) {
			await game.run(0.5);
			locked.push([0, 1].map(isLocked).join());
		}
		expect([...new Set(locked)]).toEqual(["true,true", "false,true", "false,false"]);
		// The slot is emptied while its lock falls, so this proves that the equipped skill was put
		// back afterwards.
		expect(slot(0).getChildByName("empty")!.active).toBe(false);
	});

	it("keeps the automatic button locked only as long as there are no skills at all", async () => {
		await start({});
		const lock = root.getChildByPath("auto/lock")!;
		expect(lock.active).toBe(true);
		// The data has to change before the event is sent, since the bar reads the state anew when
		// it hears it.
		UnlockData.Instance.unlock(501);
		globalEvents.emit(GlobalEvent.UnlockSkill, 501);
		expect(lock.active).toBe(false);
	});
});
