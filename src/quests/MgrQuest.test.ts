/*
 * Tests the way from a reported activity to the records of the daily quests, the loading and
 * paying of saved quests, and the change of day. Each case begins its own game through `start`,
 * some with a save or a clock, and lets time pass with `run`. Reports wait in a queue until a
 * frame runs, so progress is checked after `run`, while loaded records and a reset that is due at
 * the start show before it.
 */
import { describe, expect, it } from "vitest";
import { GlobalEvent, LocalStorage, QUEST_ACTIVE_ID, QUEST_STATUS, QUEST_TYPE } from "../core";
import { captureLog } from "../core/testing";
import { globalEvents } from "../engine";
import { hear } from "../player/testing";
import { MgrQuest } from "./MgrQuest";
import { QuestDaily } from "./QuestDaily";
import { questRow, startTestQuests, type TestQuestOptions } from "./testing";

const { DefeatEnemy, ClearStage, UserLogin } = QUEST_ACTIVE_ID;
const { Job, InAD, Complete, Finish } = QUEST_STATUS;
const { Daily } = QUEST_TYPE;
const { QuestCommit, QuestBatchCommit } = GlobalEvent;

/**
 * Quests 11 and 13 count the same activity with the same target, so one report must move both;
 * they differ only in the video that 13 asks for.
 */
const quests = [
	questRow(Daily, 11, DefeatEnemy, 5),
	questRow(Daily, 12, ClearStage, 12, { isTotal: true }),
	questRow(Daily, 13, DefeatEnemy, 5, { ad: true }),
	questRow(Daily, 14, UserLogin, 1),
];
/**
 * `options` is spread last, so a case can replace even the quests.
 */
const start = (options: TestQuestOptions = {}) => startTestQuests({ quests, ...options });

/** Progress and status of the quests in order. */
const state = () => [...QuestDaily.Instance.questDatas.values()].map(({ cur, status }) => [cur, status]);
const fresh = [
	[0, Job],
	[0, Job],
	[0, Job],
	[0, Job],
];

describe("what is reported", () => {
	it("reaches the quests once a frame: counts in sum, totals as the best there ever was", async () => {
		const { run } = await start();
		const heard = hear(GlobalEvent.DailyQuestProgressChange, GlobalEvent.DailyQuestStatusChange);
		globalEvents.emit(QuestCommit, ClearStage, 12);
		globalEvents.emit(QuestCommit, ClearStage, 9);
		for (let i = 0; i < 3; i++) globalEvents.emit(QuestCommit, DefeatEnemy);
		globalEvents.emit(QuestBatchCommit, DefeatEnemy, 4);
		// Before the frame the best value is already noted, and the later 9 has not lowered it
		// from 12, but no quest has moved.
		expect([MgrQuest.Instance.getSysValue(ClearStage), state()]).toEqual([12, fresh]);
		await run(0.1);
		// Three single reports and a batch of 4 make 7, which goes past the target of 5 uncut.
		// Quest 12 takes the best value, 12, instead of a sum.
		expect(state()).toEqual([
			[7, Complete],
			[12, Complete],
			[7, InAD],
			[0, Job],
		]);
		// Activities are passed on in the order of their numbers, not of their reports: both
		// DefeatEnemy quests come before 12, though ClearStage was reported first.
		expect(heard.map(([, id]) => id)).toEqual([11, 13, 12]);
	});

	it("without an activity is dropped", async () => {
		const { run } = await start();
		const log = captureLog();
		globalEvents.emit(QuestCommit, undefined as never, 3);
		await run(0.1);
		expect([log, state()]).toEqual([["任务提交错误，activeId 为空"], fresh]);
	});
});

describe("saved quests", () => {
	it("go on where they stood, whatever has become of the table", async () => {
		const stored = {
			11: { id: 11, cur: 3, status: Job }, // the older form
			12: [12, Job], // the target came down
			13: [5, Job], // a video was added
			14: [1, InAD], // a video was taken away
			99: [1, Complete], // the quest is gone
		};
		const { run } = await start({ save: { "user-daily-quest": stored, "quest-sys-value": { [ClearStage]: 12 } } });
		// The saved 3 of quest 11 stays below its target, so it remains a job; 99 has no row and
		// yields no record.
		expect(state()).toEqual([
			[3, Job],
			[12, Complete],
			[5, InAD],
			[1, Complete],
		]);
		// Quest 13 goes on counting while it waits for its video, from 5 to 6, and 11 is now saved
		// as a pair.
		globalEvents.emit(QuestCommit, DefeatEnemy);
		await run(0.1);
		expect(LocalStorage.getItem("user-daily-quest")).toMatchObject({ 11: [4, Job], 13: [6, InAD] });
	});

	it("pay once, and only when they are complete", async () => {
		await start({ save: { "user-daily-quest": { 11: [5, Complete], 12: [3, Job] } } });
		const log = captureLog();
		// The second claim of 11 fails because the first has set it to Finish.
		const claims = [11, 11, 12, 99].map((id) => QuestDaily.Instance.receive(id));
		expect([claims, QuestDaily.Instance.getData(11)?.status]).toEqual([[true, false, false, false], Finish]);
		expect(log).toEqual([
			"任务状态未达到完成 11 status:Finish",
			"任务状态未达到完成 12 status:Job",
			"不存在正在进行中的99任务",
		]);
	});
});

describe("a new day", () => {
	// Months count from 0, so 2 is March. The time is local, as are the saved moments below, which
	// name no zone.
	const at = (day: number, hour: number, minute = 0) => new Date(2024, 2, day, hour, minute).getTime();
	const RESET = "quest-daily-reset-time-key";
	const saved = { "user-daily-quest": { 11: [4, Job], 12: [0, Job], 13: [9, Finish], 14: [0, Job] } };

	// Columns: title, day and hour of the start, saved moment of the next reset, day of the reset
	// expected afterwards, and whether a new day begins. At 07:00 the next 08:00 is still on the
	// same date, which is why the first row expects day 5.
	it.each([
		["a first start", 5, 7, undefined, 5, false],
		["the evening of the same day", 5, 20, "2024-03-06T08:00:00", 6, false],
		["exactly 08:00", 6, 8, "2024-03-06T08:00:00", 6, false],
		["early next morning, the last day never seen", 6, 7, "2024-03-05T08:00:00", 6, true],
		["days later", 9, 12, "2024-03-06T08:00:00", 10, true],
		["a clock that was years ahead", 5, 12, "2031-01-01T08:00:00", 6, false],
		["a moment that nobody can read", 5, 12, "soon", 6, false],
	])("at %s", async (_, day, hour, moment, nextDay, isNew) => {
		const { run } = await start({ now: at(day, hour), save: { ...saved, ...(moment && { [RESET]: moment }) } });
		expect(MgrQuest.Instance.resetDailyMoment).toBe(at(nextDay, 8));
		expect(state()).toEqual(isNew ? fresh : Object.values(saved["user-daily-quest"]));
		await run(0.1);
		// The reset reports a login, which completes quest 14 (target 1) one frame later; without
		// a reset it stays a job.
		expect(QuestDaily.Instance.getData(14)?.status).toBe(isNew ? Complete : Job);
		expect(Date.parse(LocalStorage.getItem(RESET, ""))).toBe(at(nextDay, 8));
	});

	it("begins while the game runs", async () => {
		const { run } = await start({ now: at(5, 7, 59), save: saved });
		// This leads to 07:59:59, just before the reset; the next 3 seconds cross 08:00.
		await run(59);
		expect(state()[0]).toEqual([4, Job]);
		await run(3);
		expect(state()).toEqual([...fresh.slice(0, 3), [1, Complete]]);
		expect(MgrQuest.Instance.resetDailyMoment).toBe(at(6, 8));
	});
});
