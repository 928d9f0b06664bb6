/*
 * Checks the daily quests at two levels: the counts behind the badges, and the real window with
 * its rows, buttons and video prompt. The window test follows one save through a claim, a video
 * and a second claim, reading row order and badges after each. The steps build on one another,
 * since claiming one quest also moves quest 1 forward.
 */
import { afterEach, expect, it, vi } from "vitest";
import { MgrUi, QUEST_ACTIVE_ID, QUEST_STATUS, QUEST_TYPE, redDotCounts, UIPrefabs, UNLOCKSYS_ID } from "../core";
import { director, type Label, type Node } from "../engine";
import { type AdVideoOption, MgrAds, SdkBridge, VideoStatus } from "../platform";
import { HeroData, UnlockData, UserData } from "../player";
import { Alert } from "../ui";
import alertPrefab from "../ui/alert/AlertView.prefab";
import { bundlesOf } from "../ui/testing";
import "./counts";
import { QuestDaily } from "./QuestDaily";
import { questRow, startTestQuests } from "./testing";
import prefabs from "./views/daily.prefab";

const { DefeatEnemy, DailyQuest } = QUEST_ACTIVE_ID;
const { Job, InAD, Complete, Finish } = QUEST_STATUS;
const { Daily } = QUEST_TYPE;
const daily = QuestDaily.Instance;

// Takes back the spy on `showVideo`, so that it can't reach into another test.
afterEach(() => vi.restoreAllMocks());

it("counts what can't be done yet in secret", async () => {
	// All three are stored as reached, so the triggers alone make the difference: quest 2 waits
	// for an opened system, quest 3 for a hero's breakthrough.
	await startTestQuests({
		quests: [
			questRow(Daily, 1, DefeatEnemy, 1),
			questRow(Daily, 2, DefeatEnemy, 1, { trigger: `7|${UNLOCKSYS_ID.Mine}` }),
			questRow(Daily, 3, DefeatEnemy, 1, { trigger: "11|1" }),
		],
		save: { "user-daily-quest": { 1: [1, Complete], 2: [1, Complete], 3: [1, Complete] } },
	});
	// The total leaves out quests 2 and 3, while asking for quest 2 directly looks past its
	// trigger.
	expect([daily.getReceiveEnableCount(), daily.getReceiveEnable(2)]).toEqual([1, true]);
	UnlockData.Instance.unlock(UNLOCKSYS_ID.Mine);
	expect(daily.getReceiveEnableCount()).toBe(2);
	HeroData.Instance.break(41101);
	expect(daily.getReceiveEnableCount()).toBe(3);
});

it("the window pays what is done, shows a video where one is due, and puts finished quests last", async () => {
	// Quest 4 has a closed trigger, so the window must not list it.
	const game = await startTestQuests({
		quests: [
			questRow(Daily, 1, DailyQuest, 2),
			questRow(Daily, 2, DefeatEnemy, 1),
			questRow(Daily, 3, DefeatEnemy, 5, { ad: true }),
			questRow(Daily, 4, DefeatEnemy, 1, { trigger: `7|${UNLOCKSYS_ID.Mine}` }),
		],
		save: { "user-daily-quest": { 1: [0, Job], 2: [1, Complete], 3: [5, InAD] } },
		bundles: bundlesOf([alertPrefab, ...prefabs]),
	});
	game.app.addComponent(MgrUi);
	game.app.addComponent(MgrAds);
	vi.spyOn(SdkBridge, "showVideo").mockImplementation(async (option: AdVideoOption) => {
		// Loading replaces the records while the request is still pending, so a record fetched
		// before the video is out of date when it succeeds.
		daily.load(); // the game may begin anew while the film runs
		option.onSucceed?.();
		return VideoStatus.Success;
	});
	await new Promise<void>(Alert.load);
	const view = (await MgrUi.Instance.openViewAsync(UIPrefabs.QuestDailyView)) as Node;
	const rows = () =>
		view.getChildByPath("panel/list/view/content")!.children.filter(({ active, name }) => active && name !== "more");
	const titles = () => rows().map((row) => row.getChildByName("title")!.getComponent<Label>("Label")!.string);
	const badges = () => [redDotCounts.calcAllDailyCount!(), redDotCounts.calcAllDailyAdCount!()];
	await game.run(0.5);
	// Claimable rows come first, then those waiting for a video, then running ones. Quest 3 is due
	// for a video, but its badge stays 0 while quest 2 can be claimed.
	expect([titles(), badges()]).toEqual([
		["quest 2 (1/1)", "quest 3 (5/5)", "quest 1 (0/2)"],
		[1, 0],
	]);

	game.tap(rows()[0]!.getChildByPath("buttons/claim")!);
	await game.run(0.5);
	// Claiming quest 2 counts as one finished daily quest, which takes quest 1 from 0 to 1 and
	// lets the video badge appear.
	expect([titles(), badges()]).toEqual([
		["quest 3 (5/5)", "quest 1 (1/2)", "quest 2 (1/1)"],
		[0, 1],
	]);

	game.tap(rows()[0]!.getChildByPath("buttons/video")!);
	await game.run(0.5);
	game.tap(director.find("Canvas/AlertView/panel/buttons/ad")!);
	await game.run(0.5);
	game.tap(rows()[0]!.getChildByPath("buttons/claim")!);
	await game.run(1);
	// The second claim brings quest 1 to 2 of 2. Two rewards of 10 make the 20 diamonds; quest 1
	// itself is still unclaimed.
	expect([titles(), UserData.Instance.diams]).toEqual([["quest 1 (2/2)", "quest 2 (1/1)", "quest 3 (5/5)"], "20"]);
	expect([1, 2, 3].map((id) => daily.getData(id)!.status)).toEqual([Complete, Finish, Finish]);
});
