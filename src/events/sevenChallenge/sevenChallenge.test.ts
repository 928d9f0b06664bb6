/*
 * Checks the seven-day challenge through its managers and the quests they share: when its days
 * begin and end, which quests a day brings, and how claimed quests open boxes. Each test first
 * starts a game from a save. The first day noted there and the clock, which stands at ten minutes
 * before midnight, decide which day of the challenge it is.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import {
	ASSET_TYPE,
	GlobalEvent,
	ITEM_TYPE,
	LocalStorage,
	MgrUi,
	QUEST_ACTIVE_ID,
	QUEST_STATUS,
	QUEST_TYPE,
	redDotCounts,
	UIPrefabs,
	UNLOCKSYS_ID,
} from "../../core";
import type { TestGame } from "../../core/testing";
import { globalEvents } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { UnlockData, UserData } from "../../player";
import { playerTables } from "../../player/testing";
import { questRow } from "../../quests/testing";
import "../counts";
import type { SomeTables } from "../../tables/testing";
import { startTestEvents } from "../testing";
import { MgrExtralData } from "./MgrExtralData";
import { MgrSevenChallenge } from "./MgrSevenChallenge";
import { QuestSevenChallenge } from "./QuestSevenChallenge";

const { DefeatEnemy, MineDig } = QUEST_ACTIVE_ID;
const { Job, Complete, Finish } = QUEST_STATUS;
const { Diamond, SummonBox } = ASSET_TYPE;
const DAY = 24 * 3600 * 1000;
/** Ten minutes before midnight. */
const EVENING = new Date(2024, 2, 5, 23, 50).getTime();
const QUEST_KEY = "user-seven-Challenge-quest";
const OPEN_KEY = "user-seven-chanllenge-open-time";

/**
 * The reward is as large as the id, so a sum of diamonds tells which quests have paid: 101 + 102 +
 * 201 = 404.
 */
const ofDay = (id: number, activity: QUEST_ACTIVE_ID, max = 2) =>
	questRow(QUEST_TYPE.SevenChallenge, id, activity, max, { count: id });
/**
 * Box 1 takes 2 claimed quests, box 2 takes all 3. The summon box in box 1 becomes a card through
 * the summon neighbour that start() passes in.
 */
const tables = {
	sevenChallenge: {
		1: { id: 1, day: 1, quest: 101 },
		2: { id: 2, day: 1, quest: 102 },
		3: { id: 3, day: 2, quest: 201 },
	},
	extraReward: { 1: { number: 2, reward: [`${Diamond}|50`, `${SummonBox}|1`] }, 2: { number: 3, reward: ["99999|1"] } },
	assets: { ...playerTables.assets, [SummonBox]: { type: ITEM_TYPE.Asset, useMethod: "summon", param: 2 } },
} satisfies SomeTables;
const isOpen = { [UNLOCKSYS_ID.SevenChallenge]: 1 };

let game: TestGame;

async function start(save: Readonly<Record<string, unknown>> = {}, now = EVENING): Promise<void> {
	game = await startTestEvents([MgrSevenChallenge, MgrExtralData], {
		now,
		quests: [ofDay(101, DefeatEnemy), ofDay(102, MineDig), ofDay(201, DefeatEnemy)],
		save,
		tables,
		neighbours: { summon: { randomSummon: () => [{ type: 3, id: 7 }] } as never },
	});
}
const statuses = () => [...QuestSevenChallenge.Instance.questDatas.values()].map(({ id, status }) => [id, status]);
/**
 * Goes by the event and not by a direct call, so the tests let 0.1 seconds pass before they look
 * at the quests.
 */
const defeat = (enemies: number) => globalEvents.emit(GlobalEvent.QuestBatchCommit, DefeatEnemy, enemies);

describe("the days of the challenge", () => {
	it("begin when it opens", async () => {
		await start();
		const challenge = MgrSevenChallenge.Instance;
		// While the system is locked commit() drops this, so the quests that begin below start
		// from 0.
		defeat(5);
		await game.run(0.1);
		expect([challenge.isOpen(), challenge.getSevenChallengeDay(), statuses()]).toEqual([false, 1, []]);
		UnlockData.Instance.unlock(UNLOCKSYS_ID.SevenChallenge);
		// Comes after the unlocking, since genQuests() adds nothing while the system is locked.
		challenge.begin();
		expect([challenge.isOpen(), LocalStorage.getItem(OPEN_KEY)]).toEqual([true, "Tue Mar 05 2024"]);
		// Progress and status of each quest. 201 is absent because its day is still to come.
		expect(LocalStorage.getItem(QUEST_KEY)).toEqual({ 101: [0, Job], 102: [0, Job] });
	});

	it("bring their quests at midnight, and leave the others as they are", async () => {
		// The save lacks 102, which load() adds through dailyReset() without touching 101.
		await start({ "user-unlock-data": isOpen, [OPEN_KEY]: "Tue Mar 05 2024", [QUEST_KEY]: { 101: [2, Finish] } });
		expect(statuses()).toEqual([
			[101, Finish],
			[102, Job],
		]);
		await game.run(11 * 60, 0.1);
		// The first commit after midnight adds the new day's quests before it counts, so this
		// enemy already counts for 201.
		defeat(1);
		await game.run(0.1);
		expect(MgrSevenChallenge.Instance.getSevenChallengeDay()).toBe(2);
		expect(QuestSevenChallenge.Instance.getDayQuest(2)).toMatchObject([{ id: 201, cur: 1, status: Job }]);
	});

	// Days since the first one, then the day, the tab and whether the challenge is open. Day 28
	// gives tab min(28, 7) - 1 = 6. A first day in the future gives a day below 1, at which load()
	// lets the challenge start today.
	it.each([
		["the first", 0, 1, 0, true],
		["the seventh", 6, 7, 6, true],
		["the last", 27, 28, 6, true],
		["one too many", 28, 29, 6, false],
		// noted by a clock that was a year ahead
		["one in the past", -365, 1, 0, true],
	])("are counted: %s", async (_name, days, day, tab, open) => {
		// Only the date is kept, so days are counted from midnight and not from the hour of
		// opening.
		const first = new Date(EVENING - days * DAY).toDateString();
		await start({ "user-unlock-data": isOpen, [OPEN_KEY]: first });
		const challenge = MgrSevenChallenge.Instance;
		expect([challenge.getSevenChallengeDay(), challenge.getToggleIndex(), challenge.isOpen()]).toEqual([
			day,
			tab,
			open,
		]);
	});

	it("stay closed when nobody can read when they began", async () => {
		// The system is unlocked, so the unreadable date alone keeps the challenge closed. Unlike
		// a date in the future, it isn't replaced by today.
		await start({ "user-unlock-data": isOpen, [OPEN_KEY]: "yesterday" });
		expect(MgrSevenChallenge.Instance.isOpen()).toBe(false);
	});
});

describe("its rewards", () => {
	const reached = { 101: [2, Complete], 102: [2, Complete], 201: [2, Complete] };
	const badge = () => Number(redDotCounts.calcSevenChallengeRedDot?.(null));

	// Opened on March 4, so the clock stands on day 2 and quest 201 has come as well.
	beforeEach(() => start({ "user-unlock-data": isOpen, [OPEN_KEY]: "Mon Mar 04 2024", [QUEST_KEY]: reached }));

	it("are claimed all at once, in one sum, and reported one by one", async () => {
		const report = vi.spyOn(AnalyticsManager.getInstance(), "reportSevenChallengeFinish");
		QuestSevenChallenge.Instance.receiveAll();
		// Finds nothing complete any more, so the sum stays 404.
		QuestSevenChallenge.Instance.receiveAll();
		expect(UserData.Instance.diams).toBe("404");
		expect(LocalStorage.getItem(QUEST_KEY)).toEqual({ 101: [2, Finish], 102: [2, Finish], 201: [2, Finish] });
		const claim = { SevenChallenge_UnlockDay: 2, SevenChallenge_FinishDay: 1 };
		// The points rise by one with each report, as receiveAll() marks a quest claimed before it
		// reports it. The unlock day is today for all three, the finish day is the quest's own.
		expect(report.mock.calls).toEqual([
			[{ ...claim, SevenChallenge_ID: 101, SevenChallenge_Points: 1 }],
			[{ ...claim, SevenChallenge_ID: 102, SevenChallenge_Points: 2 }],
			[{ ...claim, SevenChallenge_ID: 201, SevenChallenge_Points: 3, SevenChallenge_FinishDay: 2 }],
		]);
	});

	it("add up to boxes, which open once and show only the cards in them", async () => {
		game.app.addComponent(MgrUi);
		const show = vi.spyOn(MgrUi.Instance, "showResult").mockReturnValue();
		const report = vi.spyOn(AnalyticsManager.getInstance(), "reportSevenChallengeReward");
		const boxes = MgrExtralData.Instance;
		QuestSevenChallenge.Instance.receive(101);
		// One claimed quest is too few for box 1. The badge comes from 102 and 201, which still
		// wait.
		expect([boxes.receive(1), badge()]).toEqual([false, 1]);
		QuestSevenChallenge.Instance.receive(102);
		// Without 201 no quest is waiting, so the badge below speaks for the boxes alone.
		QuestSevenChallenge.Instance.questDatas.delete(201);
		// The badge goes out with box 1, since box 2 would take a third claimed quest.
		expect([badge(), boxes.receive(1), boxes.receive(1), badge()]).toEqual([1, true, false, 0]);
		expect(UserData.Instance.diams).toBe(String(101 + 102 + 50));
		// The box's diamonds aren't part of this call, only the card that came out of the summon
		// box.
		expect(show.mock.calls).toMatchObject([[UIPrefabs.DayRewardView, { data: [{ type: 3, id: 7 }] }]]);
		expect(report.mock.lastCall![0]).toMatchObject({ LoginReward: `${Diamond}|50;${SummonBox}|1;` });
		expect(LocalStorage.getItem("user-extral-reward-data")).toMatchObject({ 1: { id: 1, status: 1 } });
	});
});
