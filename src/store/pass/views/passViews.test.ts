/*
 * Plays the pass window in a test game: each test starts from the same saved season and tables,
 * opens the view, taps and lets time run, then reads labels, visible nodes and the state of the
 * managers. The helpers read the panel that open() stores, so they work only after it. What a test
 * sets before opening shapes the first drawing; what it changes afterwards is given time to show.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, CYCLE_TYPE, ITEM_TYPE, MgrUi, QUEST_STATUS, TimeUtil, UIPrefabs } from "../../../core";
import { captureLog, type TestGame } from "../../../core/testing";
import { Label, type Node, ScrollView } from "../../../engine";
import { MgrAds, VideoStatus } from "../../../platform";
import { UserData } from "../../../player";
import resultCell from "../../../ui/rewards/UISummonResultItem.prefab";
import { bundlesOf } from "../../../ui/testing";
import "../../index";
import { neighbours, type PassQuest } from "../../neighbours";
import { endVideosWith, startTestStore } from "../../testing";
import { MgrPass } from "../MgrPass";
import boxView from "./UIPassRewardView.prefab";
import passView from "./UIPassView.prefab";

const { Diamond, SummonBox } = ASSET_TYPE;
const NOW = new Date(2024, 4, 10, 12).getTime();
const HOUR = 3_600_000;

let game: TestGame;
let panel: Node;

/** Level 2 of a season that ends in three days; every level has diamonds, and on the premium side a box. */
beforeEach(async () => {
	// The second item is the free side's, so one claim there brings 50 diamonds.
	const reward = { itemId1: SummonBox, count1: 1, icon1: "box", itemId2: Diamond, count2: 50, icon2: "diamond" };
	const quest = { title: "task", count: 6, updateCycle: CYCLE_TYPE.Daily };
	game = await startTestStore({
		now: NOW,
		bundles: bundlesOf([...passView, boxView, resultCell]),
		tables: {
			pass: { 1: { extraRewardId: SummonBox } },
			passRewards: { 1: Object.fromEntries(Array.from({ length: 30 }, (_, index) => [index + 1, reward])) },
			shop: { 1: { id: 1, price: 2, duration: 0 } },
			quest: { 1: { ...quest, id: 1 }, 2: { ...quest, id: 2 }, 3: { ...quest, id: 3, receiveDep: true } },
			assets: {
				[Diamond]: { type: ITEM_TYPE.Asset, icon: "diamond" },
				[SummonBox]: { type: ITEM_TYPE.Asset, icon: "box", useMethod: "summon", param: 1 },
				[ASSET_TYPE.Ad]: { type: ITEM_TYPE.Asset, icon: "video" },
			},
		},
		save: {
			"user-pass-datas": { passId: 1, active: true, level: 2, exp: 10, resetTime: TimeUtil.toIso(NOW + 74 * HOUR) },
		},
		neighbours: { summon: { randomSummon: () => [{ type: 4, id: 11101 }] } },
	});
	captureLog(); // there are no pictures here
	// The view asks MgrAds for a banner as soon as it is enabled, so this has to be there before a
	// test opens it.
	game.app.addComponent(MgrAds);
});
afterEach(() => vi.restoreAllMocks());

const text = (path: string, root = panel) => root.getChildByPath(path)!.getComponent(Label)!.string;
const isShown = (path: string, root = panel) => root.getChildByPath(path)!.active;
async function open(): Promise<void> {
	panel = (await MgrUi.Instance.openViewAsync(UIPrefabs.PassView))!.getChildByName("panel")!;
	await game.run(0.5);
}
/** The row of a level that is in view. */
const levelRow = (level: number) =>
	panel
		.getChildByPath("pages/content/rewards/list/view/content")!
		.children.find((row) => row.active && text("level/number", row) === String(level))!;

it("shows how far the player is, and lets the bar follow", async () => {
	await open();
	expect([text("level/number"), text("progress/text")]).toEqual(["2", "10/20"]);
	// 74 hours are 3 days and 2 hours. Time has run since the start, so the clock may already
	// stand just below 02:00:00, and both hours pass.
	expect(text("rest")).toMatch(/ 3days 0[12]:\d\d:\d\d$/);
	// 10 + 35 is 45: two levels of 20, and 5 towards the next. The first leg covers 10 points in
	// 0.1 seconds, so after 0.05 the label still tells the old level; the whole way takes 0.35.
	MgrPass.Instance.addExp(35);
	await game.run(0.05);
	expect(text("level/number")).toBe("2");
	await game.run(1);
	expect([text("level/number"), text("progress/text")]).toEqual(["4", "5/20"]);
});

it("tells the right level after two gains in a row", async () => {
	await open();
	MgrPass.Instance.addExp(35);
	await game.run(0.05);
	// Comes while the first leg is still running. The end is right only if the view counts on from
	// its target, 5 at level 4, and not from the bar's place at that moment.
	MgrPass.Instance.addExp(5);
	await game.run(1);
	expect([text("level/number"), text("progress/text")]).toEqual(["4", "10/20"]);
});

it("hands out the reward that was tapped, and explains the rest", async () => {
	await open();
	const row = levelRow(2);
	expect([isShown("free/light", row), isShown("free/received", row)]).toEqual([true, false]);
	game.tap(row.getChildByName("free")!);
	await game.run(0.5);
	// The rows are looked up again by their number, so the test doesn't depend on the same node
	// still showing level 2.
	expect([isShown("free/light", levelRow(2)), isShown("free/received", levelRow(2))]).toEqual([false, true]);
	game.tap(levelRow(3).getChildByName("free")!);
	// Level 3 is still out of reach, so the second tap adds no diamonds. Level 1 was never tapped
	// and keeps waiting.
	expect([UserData.Instance.diams, MgrPass.Instance.waiting()]).toEqual(["50", [{ side: "normal", level: 1 }]]);
});

// The share is the part of the scroll range that lies above the view: none at level 1, all of it
// at level 33, which is past the 30 rows of the table.
it.each([
	[1, 0],
	[15, 14 / 31],
	[33, 1],
])("begins where the player is: at level %i", async (level, share) => {
	MgrPass.Instance.level = level;
	await open();
	const list = panel.getChildByPath("pages/content/rewards/list")!.getComponent(ScrollView)!;
	expect(list.getScrollOffset().y).toBeCloseTo(share * list.getMaxScrollOffset().y);
});

it("opens the premium side for videos, with the boxes in it", async () => {
	await open();
	endVideosWith(VideoStatus.Success);
	expect(isShown("premium/lock", levelRow(2))).toBe(true);
	game.tap(panel.getChildByPath("tabs/quests")!);
	await game.run(0.2);
	// The first video leaves the premium button in place and the second takes it away. The rewards
	// page stays hidden both times, so paying doesn't switch tabs.
	for (const left of [true, false]) {
		game.tap(panel.getChildByName("premium")!);
		await game.run(0.2);
		expect([isShown("premium"), isShown("pages/content/rewards")]).toEqual([left, false]);
	}
	game.tap(panel.getChildByPath("tabs/rewards")!);
	await game.run(0.2);
	expect(isShown("premium/lock", levelRow(2))).toBe(false);
	game.tap(levelRow(2).getChildByName("premium")!);
	await game.run(1);
	const box = MgrUi.Instance.getView(UIPrefabs.PassRewardView.url)!;
	expect(box.getChildByPath("stage/grid/view/content/cells")!.children).toHaveLength(1);
});

it("lists the quests: what can be claimed first, what is claimed last", async () => {
	const { Job, Complete, Finish } = QUEST_STATUS;
	// All three have the same progress, so the status alone decides their order and what they
	// show. They are given with the finished one first, to make the list sort them.
	const quests = [Finish, Job, Complete].map((status, index): PassQuest => ({ id: index + 1, cur: 3, max: 5, status }));
	const receive = vi.fn();
	Object.assign(neighbours.passQuests, {
		getAllQuest: () => new Map(quests.map((quest) => [quest.id, quest])),
		receive,
	});
	await open();
	game.tap(panel.getChildByPath("tabs/quests")!);
	await game.run(0.5);
	const entries = panel.getChildByPath("pages/content/quests/entries")!.children.filter(({ active }) => active);
	// In the order on the screen: quest 3, complete and locked because its claim depends on the
	// premium pass; quest 2, still running; quest 1, finished.
	expect(entries.map((entry) => [isShown("claim", entry), isShown("finished", entry), isShown("lock", entry)])).toEqual(
		[
			[true, false, true],
			[false, false, false],
			[false, true, false],
		],
	);
	game.tap(entries[0].getChildByName("claim")!);
	expect(receive).not.toHaveBeenCalled(); // it takes the premium pass
	// Set directly, without videos. The same tap that did nothing before now reaches the claim,
	// once.
	MgrPass.Instance.premiumActive = true;
	await game.run(0.1);
	game.tap(entries[0].getChildByName("claim")!);
	expect(receive).toHaveBeenCalledTimes(1);
});
