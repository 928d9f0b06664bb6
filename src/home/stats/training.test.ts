/*
 * Drives the stat panel by touch with a freshly started test player, and checks levels, coins,
 * texts and the saved record. Every test calls `start` first, because it fills the shared `game`
 * and `list` from which the helpers find a row, its button or its texts. Tests let time pass with
 * `game.run`: what is expected right after `touch.begin` is the work of the touch itself, what is
 * expected after a run may need frames. The spy on the toast is shared as well and is emptied
 * before each test.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import {
	ASSET_TYPE,
	GlobalEvent,
	LocalStorage,
	PROP_TYPE,
	QUEST_ACTIVE_ID,
	QUEST_STATUS,
	UnlockSysType,
} from "../../core";
import type { TestGame } from "../../core/testing";
import { globalEvents, instantiate, type Node, Prefab, ScrollView, touch } from "../../engine";
import { prefab } from "../../engine/prefab";
import { GuideMgr } from "../../guide";
import fingerGuide from "../../guide/hints/FingerGuide.prefab";
import { PropAddation, UnlockCtrl, UserData, UserProp } from "../../player";
import { hear, startTestPlayer } from "../../player/testing";
import { QuestChain, type QuestRecord } from "../../quests";
import { Toast } from "../../ui";
import { bundlesOf } from "../../ui/testing";
import { statPanel } from "./statPanel";
import rowPrefab from "./UserPropItem.prefab";

const panel = prefab("Game", "panel", statPanel("stats"));
const { ATK, HP, HPRecovery, ASPD, DoubleShot } = PROP_TYPE;

let game: TestGame;
let list: Node;

/**
 * `save` is spread last, so a `user-currency` of its own would replace the coins altogether.
 */
async function start(coins: number, save: Record<string, unknown> = {}): Promise<void> {
	game = await startTestPlayer({
		bundles: bundlesOf([panel, rowPrefab, fingerGuide]),
		save: { "user-currency": { [ASSET_TYPE.Coin]: String(coins) }, ...save },
		tables: {
			levelUnlock: {
				1: { type: 801, unlockType: UnlockSysType.DoubleShot, unlockValue: 3 },
				2: { type: 802, unlockType: UnlockSysType.TripleShot, unlockValue: 9 },
			},
		},
	});
	const stats = instantiate(new Prefab(panel.root, "Game"));
	game.canvas.addChild(stats);
	await game.run(0.5);
	list = stats.getChildByPath("list/rows")!;
}

/** The row of a stat, which stands at its own place as long as no stat is at its end. */
const row = (type: PROP_TYPE) => list.children[type - 1]!;
const button = (type: PROP_TYPE) => row(type).getChildByName("Button")!;
const level = (type: PROP_TYPE) => UserProp.Instance.getData(type)!.level;
const text = (node: Node, path: string) =>
	node.getChildByPath(path)!.getComponent("Label") as unknown as { string: string };
const tip = vi.spyOn(Toast, "warn");

beforeEach(() => tip.mockClear());

describe("a tap on a stat's button", () => {
	it("buys a level at the first touch, and shows it", async () => {
		await start(25);
		// Listening has to begin before the touch, as the purchase happens within `touch.begin`.
		const change = hear(GlobalEvent.PropChange, GlobalEvent.QuestBatchCommit);
		const finger = button(ATK).convertToWorldSpaceAR();
		touch.begin(1, finger.x, finger.y);
		// No frame has run yet, so this is exactly one purchase: 25 − 10 leaves 15 coins.
		expect([level(ATK), UserData.Instance.coins]).toEqual([2, "15"]);
		expect(change).toContainEqual([GlobalEvent.PropChange, ATK]);
		expect(change).toContainEqual([GlobalEvent.QuestBatchCommit, 11, 1, 2]);
		expect(text(row(ATK), "title/level/text").string).toBe("Lv 2");
		expect(text(row(ATK), "worth/value").string).toBe("20");
		expect(text(row(ATK), "worth/gain/text").string).toBe("+10");
		// The finger goes up before time runs, or holding it could buy more and spoil the saved
		// record expected below.
		touch.end(1);
		await game.run(2);
		expect(row(ATK).getChildByPath("worth/gain")!.active).toBe(false);
		expect(LocalStorage.getItem("user_prop_1")).toEqual({ level: 2, totalCost: "10" });
	});

	it("promises no more recovery than comes", async () => {
		await start(20);
		for (let i = 0; i < 2; i++) {
			game.tap(button(HPRecovery));
			expect(text(row(HPRecovery), "worth/value").string).toBe("3");
			expect(text(row(HPRecovery), "worth/gain/text").string).toBe("+0.7");
			await game.run(2);
		}
	});

	it("says so when the coins don't reach, once", async () => {
		await start(9);
		game.tap(button(HP));
		// Comparing the whole list of calls proves both the words and that they came only once.
		expect([level(HP), tip.mock.calls]).toEqual([1, [["Not enough Coins!"]]]);
	});
});

it("a held button buys faster and faster, and says so when the coins run out", async () => {
	await start(600);
	const { x, y } = button(HP).convertToWorldSpaceAR();
	touch.begin(1, x, y);
	const levels = [level(HP)];
	// The levels are read right after the touch and then 1, 2 and 6 seconds into the press. The
	// first two spans are equally long, so more levels in the second one mean a quicker pace.
	for (const seconds of [1, 1, 4]) {
		await game.run(seconds);
		levels.push(level(HP));
	}
	touch.end(1);
	expect(levels[0]).toBe(2);
	expect(levels[1]! - levels[0]!).toBeLessThan(levels[2]! - levels[1]!);
	// From level 1 to 61 are 60 purchases, which use up all 600 coins, 10 each on average. The
	// finger was still down when they ran out, yet there is a single toast.
	expect([levels[3], UserData.Instance.coins, tip.mock.calls]).toEqual([61, "0", [["Not enough Coins!"]]]);
});

it("attack speed counts what lasts only for a while", async () => {
	// Without coins nothing can be bought, so only the bonus can move the number.
	await start(0);
	const usual = Number(text(row(ASPD), "worth/value").string);
	// `Object.assign` returns the bonus itself, which lets its value be set before `active` puts
	// it to work.
	const frenzy = Object.assign(new PropAddation().setProp(PROP_TYPE.BuffAspd), { value: "1.5" }).active();
	await game.run(0.1);
	// Adding 1.5 to a parsed decimal may miss by a rounding error, hence the tolerance; once the
	// bonus is gone, the very same text must come back.
	expect(Number(text(row(ASPD), "worth/value").string)).toBeCloseTo(usual + 1.5);
	frenzy.disable();
	await game.run(0.1);
	expect(Number(text(row(ASPD), "worth/value").string)).toBe(usual);
});

it("a finger that leaves the button buys no more", async () => {
	await start(1000);
	const { x, y } = button(HP).convertToWorldSpaceAR();
	touch.begin(1, x, y);
	// The finger moves off before any time passes, so level 2 comes from the touch alone. Coins
	// are no limit here: 600 of them pay for 60 levels in the test of the held button.
	touch.move(1, x - 300, y);
	await game.run(3);
	expect(level(HP)).toBe(2);
});

it("a stat at its last level goes to the end of the list and takes no press", async () => {
	await start(1000, { user_prop_4: { level: 280, totalCost: "0" } });
	// Kept as a node, because `row` goes by place: once this row has moved to the end, `row(ASPD)`
	// would find another stat.
	const speed = row(ASPD);
	UserData.Instance.addItem(ASSET_TYPE.Coin, "1e9");
	game.tap(button(ASPD));
	expect(level(ASPD)).toBe(281);
	await game.run(0.5);
	expect(list.children.at(-1)).toBe(speed);
	game.tap(speed.getChildByName("Button")!);
	// No toast either: the press is ignored, not refused for lack of coins.
	expect([level(ASPD), tip.mock.calls]).toEqual([281, []]);
	expect(speed.getChildByPath("Button/max")!.active).toBe(true);
});

it("double shots wait behind their lock for enough speed", async () => {
	await start(1000);
	const lock = row(DoubleShot).getChildByName("lock")!;
	game.tap(button(DoubleShot));
	expect([lock.active, level(DoubleShot)]).toEqual([true, 1]);
	// Two purchases lift attack speed from level 1 to 3, the `unlockValue` of type 801 in the
	// table above.
	for (let i = 0; i < 2; i++) game.tap(button(ASPD));
	await game.run(0.1);
	expect(lock.active).toBe(false);
	expect(UnlockCtrl.Instance.isUnlock(801)).toBe(true);
});

it("a hand shows which way to pull the list as long as the hinted row is out of sight", async () => {
	await start(1e6);
	// Both answers must be in place before the event below, which makes the hint look at the
	// quest.
	vi.spyOn(GuideMgr.instance, "isCompleteGuide").mockReturnValue(true);
	const quest = { activeId: QUEST_ACTIVE_ID.EnhanceCriticalHitChance, status: QUEST_STATUS.Job } as QuestRecord;
	vi.spyOn(QuestChain.Instance, "getData").mockReturnValue(quest);
	const window = list.parent!;
	window.height = 200; // room for two rows
	globalEvents.emit(GlobalEvent.ChainQuestStatusChange, 1);
	const scroll = window.getComponent(ScrollView)!;
	/** Whether the hand pulls up (1) or down (−1), 0 if there is none. */
	const pull = async () => {
		// Looks the hand up anew each time, since it comes and goes; a missing one counts as
		// height 0 both times, which gives a pull of 0.
		const height = () => window.getChildByPath("FingerGuide/finger")?.y ?? 0;
		await game.run(0.4);
		const before = height();
		await game.run(0.2);
		return Math.sign(height() - before);
	};
	expect([await pull(), scroll.getScrollOffset().y]).toEqual([1, 0]);
	scroll.scrollToBottom();
	expect(await pull()).toBe(-1);
	// Between both ends the hinted row is in sight, so the hand has to go.
	scroll.scrollToOffset({ x: 0, y: 400 });
	expect(await pull()).toBe(0);
});
