/*
 * Tests how systems open, wait and show their locks, by driving UnlockCtrl in a started test
 * player. Before each test, start builds a game with a small unlock table and a fake guide, and
 * records the events that are told. Tests then report progress through reach, or run the check at
 * the start, and compare open() with what was heard. A test that needs another save or other
 * neighbours calls start again, which replaces the shared control, heard and guide.
 */
import { beforeEach, describe, expect, it, type Mock, vi } from "vitest";
import {
	GlobalEvent,
	GuideEvent,
	LanguageData,
	LocalStorage,
	MgrUi,
	Stage,
	UNLOCKSYS_ID,
	UnlockSysType,
} from "../../core";
import { Button, globalEvents, Label, Node } from "../../engine";
import { SysUnlockCfg } from "../../tables";
import { neutralNeighbours } from "../neighbours";
import { hear, startTestPlayer, type TestPlayerOptions } from "../testing";
import { UserData } from "../wallet/UserData";
import { UnlockCtrl } from "./UnlockCtrl";
import { UnlockData } from "./UnlockData";
import { unlockEvents } from "./unlockEvents";

const { Level, MineDeep, Task, DoubleShot } = UnlockSysType;
const { Mine, Rob, Shop, Skill, SkillCol2, SkillCol3, Partner, PartnerCol2, Sign, DoubleShotAtribute } = UNLOCKSYS_ID;

/**
 * System, kind of progress, and the value at which it opens. Skill and SkillCol2 share level 7, so
 * one step opens a page together with its slot.
 */
const rows = [
	[Shop, Level, 4],
	[Skill, Level, 7],
	[SkillCol2, Level, 7],
	[SkillCol3, Level, 9],
	[Mine, Level, 20],
	[Rob, MineDeep, 60],
	[Sign, Task, 20015],
	[DoubleShotAtribute, DoubleShot, 3],
];

let control: UnlockCtrl;
let heard: unknown[][];
/**
 * Tests flip these fields while the game runs.
 */
let guide: { isInGuide: boolean; isDone: boolean; checkSpecial: Mock<(id: number) => void> };

async function start(options: TestPlayerOptions = {}) {
	guide = { isInGuide: false, isDone: false, checkSpecial: vi.fn() };
	UserData.isNewPlayer = false;
	// The caller's neighbours are spread last and only one level deep, so a test that passes its
	// own guide would replace the whole fake one. The tables here win over any in the options.
	const game = await startTestPlayer({
		...options,
		tables: {
			levelUnlock: Object.fromEntries(
				rows.map(([type, unlockType, unlockValue], index) => [index + 1, { type, unlockType, unlockValue }]),
			),
			level: { 4: { difficulty: 1, level: 4 }, 7: { difficulty: 5, level: 12 }, 20: { difficulty: 8, level: 1 } },
		},
		neighbours: {
			guide: {
				...neutralNeighbours().guide,
				// Reads the variable at call time, so a later change of guide.isInGuide takes
				// effect. The checkSpecial mock is handed over itself, so a test must change its
				// behaviour with mockImplementation and not assign a new one.
				isInGuide: () => guide.isInGuide,
				isCompleteSpecialGuide: () => guide.isDone,
				// Only the shop has a guide of its own, 1234; 0 stands for none.
				getSpecialGuideEnum: (condition, system) => (condition === 3 && system === Shop ? 1234 : 0),
				checkSpecial: guide.checkSpecial,
			},
			...options.neighbours,
		},
	});
	control = UnlockCtrl.Instance;
	// Rob has no event in the table, so its opening leaves no trace in this list.
	heard = hear(...new Set(Object.values(unlockEvents) as string[]), GlobalEvent.ShowPageView);
	return game;
}

const reach = (kind: UnlockSysType, value: number) => globalEvents.emit(GlobalEvent.UnlockValueChange, kind, value);
/**
 * Lists in the order of rows, not in the order of opening.
 */
const open = () => rows.map(([system]) => system).filter((system) => control.isUnlock(system));

beforeEach(() => start());

describe("progress", () => {
	it("opens everything that it reaches, once, and starts the guide that waits for it", () => {
		reach(Level, 3);
		expect(open()).toEqual([]);
		// Level 8 is no threshold itself: it passes 4 and 7 at once and so opens three systems.
		// Level 9 then adds only SkillCol3, and nothing is told twice.
		reach(Level, 8);
		reach(Level, 9);
		expect(heard).toEqual([
			["unlock-shop", Shop],
			["unlock-skill", Skill],
			["unlock-skillcol2", SkillCol2],
			["unlock-skillcol3", SkillCol3],
		]);
		expect(guide.checkSpecial.mock.calls).toEqual([[1234]]);
		reach(DoubleShot, 5);
		reach(MineDeep, 60);
		expect(open()).toEqual([Shop, Skill, SkillCol2, SkillCol3, Rob, DoubleShotAtribute]);
		// Rob opened as well, at depth 60, but without an event.
		expect(heard.slice(4)).toEqual([["unlock-doubleshot-atribute", DoubleShotAtribute]]);
	});

	it("keeps every opening for the end of a guide", async () => {
		guide.isInGuide = true;
		reach(Level, 4);
		reach(Task, 20015);
		reach(Level, 7);
		expect([open(), heard]).toEqual([[], []]);
		guide.isInGuide = false;
		guide.checkSpecial.mockImplementation(() => {
			guide.isInGuide = true; // the shop's own guide holds the others back
		});
		// The shop was reached first and opens first. Its guide starts at once, so the rest of the
		// queue has to wait for the next completion.
		globalEvents.emit(GuideEvent.COMPLETE_SPECIAL_GUIDE);
		expect(open()).toEqual([Shop]);
		guide.isInGuide = false;
		globalEvents.emit(GuideEvent.COMPLETE_SPECIAL_GUIDE);
		expect(open()).toEqual([Shop, Skill, SkillCol2, Sign]);
		expect(UserData.Instance.gaveUnlockTypeAferGuide()).toEqual([]);
	});

	it("stores a single one that waits as its number", async () => {
		guide.isInGuide = true;
		reach(Level, 4);
		expect(LocalStorage.getItem("user-next-unlock-data")).toBe(Shop);
		// The bare number must be read back as a list of one, or the waiting system would be lost
		// with a restart.
		await start({ save: { "user-next-unlock-data": Mine } });
		globalEvents.emit(GuideEvent.COMPLETE_SPECIAL_GUIDE);
		expect(open()).toEqual([Mine]);
	});

	it("leaves new slots to their page once that can open them, and goes there when the player has a moment", async () => {
		const game = await start({ neighbours: { slotPages: { openSlots: true } } });
		game.app.addComponent(MgrUi);
		const lesson = {};
		// While the lesson is on the stage the player counts as busy, and the call to the page is
		// put off.
		Stage.Instance.enter(lesson);
		reach(Level, 7);
		await game.run(1);
		// Shop and Skill were told. SkillCol2 was reached too, but it only waits for its page.
		expect(heard.length).toBe(2);
		Stage.Instance.leave(lesson);
		await game.run(0.1);
		expect(heard.slice(2)).toEqual([["show-page-view", 0, 1]]);
		expect([control.isUnlock(SkillCol2), UnlockData.Instance.getWaitUnlockState(SkillCol2)]).toEqual([false, true]);
		// More progress must not send the player to the page again for a slot that already waits.
		reach(Level, 8);
		expect(heard.length).toBe(3);
	});
});

describe("the check at the start", () => {
	// Far enough for all rows but Rob, which needs a depth of 60 and has 59. The double shot also
	// needs the saved level 3 that the first test adds.
	const far = {
		levels: { currNormalLevel: 21, unlockLevel: 22 },
		mine: { digDeep: 59 },
		chainQuests: { chainQuestId: 20015 },
	};

	it("opens what an update has added", async () => {
		await start({ neighbours: far, save: { user_prop_4: { level: 3, totalCost: "0" } } });
		control.checkAllSystems();
		expect(open()).toEqual(rows.map(([system]) => system).filter((system) => system !== Rob));
		// Eight rows without Rob make seven events, and the second check must add none.
		expect(heard.length).toBe(7);
		control.checkAllSystems();
		expect(heard.length).toBe(7);
	});

	it("has it told as soon as the main screen is there", async () => {
		const game = await start({ neighbours: { ...far, levels: { currNormalLevel: 7, unlockLevel: 8 } } });
		game.app.addComponent(MgrUi);
		control.checkAllSystems();
		// Listening starts only after the check, so what is recorded was told later, while the
		// game ran.
		const told = hear(GlobalEvent.SystemOpened);
		await game.run(1);
		expect(told.map(([, system]) => system)).toEqual([Shop, Skill, SkillCol2, Sign]);
	});

	it("spares new players", async () => {
		await start({ neighbours: far });
		// Must come after start, which sets the flag back to false.
		UserData.isNewPlayer = true;
		control.checkAllSystems();
		expect(open()).toEqual([]);
	});
});

it("keeps a slot closed as long as its page is, whatever else opens it", async () => {
	await start({ save: { "user-unlock-GM": true, "user-unlock-data": { [SkillCol3]: 1, [Partner]: { state: 1 } } } });
	// The flag that opens everything does not open a page for its slots. SkillCol3 is stored as
	// unlocked, yet Skill is not, so it stays closed; PartnerCol2 opens by the flag because
	// Partner itself is unlocked.
	expect([Shop, SkillCol3, Partner, PartnerCol2].map((id) => control.isUnlock(id))).toEqual([true, false, true, true]);
	UnlockData.Instance.unlock(Mine);
	// One change writes the whole map, so Partner's older record form turns into the bare state.
	expect(LocalStorage.getItem("user-unlock-data")).toMatchObject({ [Mine]: 1, [SkillCol3]: 1, [Partner]: 1 });
});

it("has an event for every system but plunder", () => {
	const systems = Object.values(UNLOCKSYS_ID).filter((id) => typeof id === "number" && id > 0);
	expect(systems.filter((system) => !control.getMsgByType(system as number))).toEqual([Rob]);
	// No two systems may share an event, or a listener would also hear the other's opening.
	expect(new Set(Object.values(unlockEvents)).size).toBe(systems.length - 1);
});

describe("a lock", () => {
	function lockedNode(): Node {
		const node = new Node();
		const lock = new Node("lock");
		const tip = new Node("lockTip");
		lock.addChild(tip);
		tip.addComponent(Label);
		lock.setContentSize(100, 100);
		node.addChild(lock);
		return node;
	}

	it("says on a tap what its button waits for, however often it was refreshed", async () => {
		const tip = vi.fn();
		const { canvas, run, tap } = await start({ neighbours: { toast: { tip } } });
		const node = lockedNode();
		canvas.addChild(node);
		const button = node.addComponent(Button);
		// Repeated refreshes must not pile up tap handlers: one tap has to give one tip, not
		// three.
		for (let i = 0; i < 3; i++) control.refreshUnlockState(false, button, Mine);
		const lock = node.getChildByName("lock")!;
		await run(0.1);
		tap(lock);
		expect([tip.mock.calls.length, lock.active, button.interactable]).toEqual([1, true, false]);
		control.refreshUnlockState(true, button, Mine);
		expect([lock.active, button.interactable]).toEqual([false, true]);
	});

	it.each([
		[Shop, "Normal 4"],
		[Skill, "HellⅡ 12"],
		[Mine, "AbyssⅡ 1"],
		[Rob, "60"],
		[Sign, "15"],
	])("of system %i waits for %s", (system, expected) => {
		// Only the templates get a text, so the grade names come through as their own ids. Level 7
		// has difficulty 5, the second grade from 4 on, hence "HellⅡ 12"; quest 20015 less 20000
		// gives "15".
		LanguageData.data = Object.fromEntries(["Level", "Mine", "Task"].map((kind) => [`${kind}UnlockTip`, "After {s}"]));
		const tip = control.getUnclockTips(SysUnlockCfg.Instance.getUnlockDataBySysType(system)!);
		// Reset before the comparison, so that a failing case leaves no texts behind for the next
		// test.
		LanguageData.data = {};
		expect(tip).toBe(`After ${expected}`);
	});

	it("may carry its tip", () => {
		const node = lockedNode();
		control.refreshUnlockNodeState(false, node, Mine);
		// With no texts loaded, the id of the template itself is shown.
		expect(node.getChildByPath("lock/lockTip")!.getComponent(Label)!.string).toBe("LevelUnlockTip");
		control.refreshUnlockNodeState(true, node);
		expect(node.getChildByName("lock")!.active).toBe(false);
	});
});
