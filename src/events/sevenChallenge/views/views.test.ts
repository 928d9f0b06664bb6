/*
 * Opens the challenge popup in a test game and checks it by its taps, row titles and the diamonds
 * paid out. beforeEach builds the tables, the save and the view anew, so no test leans on what
 * another one claimed. Nodes are found by path, so renaming one in the prefab breaks these
 * lookups.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { ASSET_TYPE, MgrUi, QUEST_ACTIVE_ID, QUEST_TYPE, UIPrefabs, UNLOCKSYS_ID } from "../../../core";
import type { TestGame } from "../../../core/testing";
import { Label, type Node } from "../../../engine";
import { UserData } from "../../../player";
import { questRow } from "../../../quests/testing";
import { Toast, UIAssetInfo } from "../../../ui";
import { bundlesOf } from "../../../ui/testing";
import { startTestEvents } from "../../testing";
import { MgrExtralData } from "../MgrExtralData";
import { MgrSevenChallenge } from "../MgrSevenChallenge";
import viewPrefabs from "./UISevenChallengeView.prefab";

const { Diamond } = ASSET_TYPE;
/**
 * The hundreds are the day: 104 belongs to day 1 and 201 to day 2.
 */
const quests = [101, 102, 103, 104, 201];

let game: TestGame;
let view: Node;
/**
 * Searches again at each call, in the view that beforeEach has just opened.
 */
const at = (path: string) => view.getChildByPath(path)!;

/** The second day. Of the first one, a quest is claimed, two are complete and one has just begun. */
beforeEach(async () => {
	// Box n needs n claimed quests and holds 50 diamonds.
	const boxes = [1, 2, 3, 4, 5, 6, 7].map((box) => [box, { number: box, reward: [`${Diamond}|50` as const] }]);
	// A saved quest is a pair of progress and status: [0, 1] has just begun, [2, 3] is complete
	// and [2, 4] is claimed. A start on 5 March makes 6 March the second day.
	game = await startTestEvents([MgrSevenChallenge, MgrExtralData], {
		now: new Date(2024, 2, 6, 12).getTime(),
		bundles: bundlesOf(viewPrefabs),
		quests: quests.map((id) => questRow(QUEST_TYPE.SevenChallenge, id, QUEST_ACTIVE_ID.MineDig, 2)),
		tables: {
			sevenChallenge: Object.fromEntries(quests.map((quest, id) => [id, { id, day: Math.floor(quest / 100), quest }])),
			extraReward: Object.fromEntries(boxes),
		},
		save: {
			"user-unlock-data": { [UNLOCKSYS_ID.SevenChallenge]: 1 },
			"user-seven-chanllenge-open-time": "Tue Mar 05 2024",
			"user-seven-Challenge-quest": { 101: [2, 4], 102: [0, 1], 103: [2, 3], 104: [2, 3], 201: [5, 3] },
		},
	});
	game.app.addComponent(MgrUi);
	view = (await MgrUi.Instance.openViewAsync(UIPrefabs.SevenChallenge, { data: 0 }))!;
	await game.run(0.5);
});

const rows = (day: number) => at(`panel/pages/content/day${day}/list/view/content`).children;
const titles = (day: number) => rows(day).map((row) => row.getChildByName("title")!.getComponent(Label)!.string);

it("a page lists what can be claimed first, and what is claimed last", async () => {
	expect(titles(1)).toEqual(["quest 103 (2/2)", "quest 104 (2/2)", "quest 102 (0/2)", "quest 101 (2/2)"]);
	// The first tap claims 103 and the second lands on 104, which has taken its place. That pays
	// 10 + 10 diamonds and leaves 102 on top.
	await game.doubleTap(rows(1)[0]!.getChildByPath("buttons/claim")!); // the next row moves up
	await game.run(0.1);
	expect([UserData.Instance.diams, titles(1)[0]]).toEqual(["20", "quest 102 (0/2)"]);
});

it("one button claims the quests of all days", async () => {
	const badge = at("panel/claimAll/redpoint");
	expect(badge.active).toBe(true);
	game.tap(at("panel/claimAll"));
	await game.run(0.1);
	// 103, 104 and 201 pay 10 each, though 201 is on a page that is not in view.
	expect([UserData.Instance.diams, badge.active]).toEqual(["30", false]);
});

it("a box opens when enough is claimed; until then it tells what is in it", async () => {
	const explain = vi.spyOn(UIAssetInfo, "addPop").mockResolvedValue();
	const [first, second] = [1, 2].map((box) => at(`panel/track/box${box}/icon`));
	// Box 2 needs two claimed quests and only 101 is claimed, so the tap explains its diamonds and
	// pays nothing.
	game.tap(second!);
	expect([UserData.Instance.diams, explain.mock.lastCall?.[0]]).toEqual(["0", Diamond]);
	game.tap(first!);
	// A second tap on an opened box must not pay again: 50, not 100.
	game.tap(first!);
	expect(UserData.Instance.diams).toBe("50");
});

it("the tab of a day to come says that it takes patience", async () => {
	const tip = vi.spyOn(Toast, "tip").mockReturnValue(undefined);
	game.tap(at("panel/tabs/day3"));
	// On the second day, day 3 is locked: one tip comes and its page stays hidden.
	expect([tip.mock.calls.length, at("panel/pages/content/day3").active]).toEqual([1, false]);
	game.tap(at("panel/tabs/day2"));
	await game.run(0.1);
	// Day 2 has come, so no further tip is counted. Its quest was saved with a progress of 5,
	// which is shown as 2, the most it needs.
	expect([tip.mock.calls.length, titles(2)]).toEqual([1, ["quest 201 (2/2)"]]);
});
