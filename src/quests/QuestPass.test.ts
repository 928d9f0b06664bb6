/*
 * Checks when the battle pass draws its quests and who may claim them. The clock is set by hand,
 * because the daily and weekly draws depend on 08:00 and on the weekday. The draw is random, so
 * the tests compare how many quests there are and their states, and name ids just where the
 * outcome is fixed.
 */
import { expect, it } from "vitest";
import { ASSET_TYPE, CYCLE_TYPE, GlobalEvent, QUEST_ACTIVE_ID, QUEST_STATUS, QUEST_TYPE } from "../core";
import { captureLog } from "../core/testing";
import { globalEvents } from "../engine";
import { UserData } from "../player";
import { MgrQuest } from "./MgrQuest";
import { QuestPass } from "./QuestPass";
import { questRow, startTestQuests, type TestQuestOptions } from "./testing";

const { Pass } = QUEST_TYPE;
const { DefeatEnemy } = QUEST_ACTIVE_ID;
const day = { updateCycle: CYCLE_TYPE.Daily };
const week = { updateCycle: CYCLE_TYPE.Weekly };
/**
 * Six daily rows for three places force a real draw, while the two weekly rows are both taken. Ids
 * above 10 are the weekly ones, which `ids` relies on.
 */
const quests = [
	...[1, 2, 3, 4, 5, 6].map((id) => questRow(Pass, id, DefeatEnemy, 1, { ...day, asset: ASSET_TYPE.PassExp })),
	questRow(Pass, 11, DefeatEnemy, 1, week),
	questRow(Pass, 12, DefeatEnemy, 1, { ...week, receiveDep: true }),
];
const pass = QuestPass.Instance;
/**
 * Months count from zero, so 2 is March.
 */
const at = (date: number, hour: number, minute = 0) => new Date(2024, 2, date, hour, minute).getTime();
const start = (options: TestQuestOptions = {}) => startTestQuests({ quests, ...options });
const ids = (isWeekly: boolean) => [...pass.getAllQuest().keys()].filter((id) => id > 10 === isWeekly).sort();

// Noon on Sunday the 10th already belongs to the week that ends on the 18th, not the 11th.
it.each([
	["a Wednesday", 6, 11],
	["a Monday", 4, 11],
	["a Saturday", 9, 11],
	["a Sunday", 10, 18],
])("what is drawn for a week on %s stays until the Monday after", async (_, date, monday) => {
	await start({ now: at(date, 12) });
	expect([ids(false).length, ids(true)]).toEqual([3, [11, 12]]);
	expect(pass.resetWeeklyQuestTime).toBe(at(monday, 8));
});

it("draws a day's quests every morning, and a week's with the first of them", async () => {
	const { run } = await start({ now: at(10, 7, 59) });
	captureLog();
	// With the week ending on the 11th, the reset at 08:00 on the 10th may replace the daily
	// quests alone.
	pass.resetWeeklyQuestTime = at(11, 8);
	globalEvents.emit(GlobalEvent.QuestCommit, DefeatEnemy);
	const isComplete = () => [...pass.getAllQuest().values()].map(({ status }) => status === QUEST_STATUS.Complete);
	await run(0.1);
	expect(isComplete()).toEqual([true, true, true, true, true]);
	await run(62);
	// One minute before the reset plus 62 seconds passes 08:00: three new daily quests are open,
	// and the two weekly ones keep their progress.
	expect(isComplete().filter(Boolean).length).toBe(2);
	expect(MgrQuest.Instance.resetDailyMoment).toBe(at(11, 8));
	// Both stored moments have passed by a minute, so loading this save leads to a daily and a
	// weekly draw.
	await start({
		now: at(11, 8, 1),
		save: {
			"user-pass-quest": { 1: [1, 3], 11: [1, 3] },
			"user-pass-weekquest-reset-time": new Date(at(11, 8)).toISOString(),
			"quest-daily-reset-time-key": new Date(at(11, 8)).toISOString(),
		},
	});
	expect([isComplete(), ids(true), pass.resetWeeklyQuestTime]).toEqual([Array(5).fill(false), [11, 12], at(18, 8)]);
});

it("counts for everybody, and pays who has the pass", async () => {
	let exp = 0;
	const owned = { passActive: false, premiumActive: false, level: 1, addExp: (amount: number) => void (exp += amount) };
	await start({ save: { "user-pass-quest": { 1: [1, 3], 11: [1, 3], 12: [1, 3] } }, pass: owned });
	captureLog();
	// The count is taken before the three claims, so it tells what was claimable at that point.
	const claims = () => [pass.getReceiveEnableCount(), ...[1, 11, 12].map((id) => pass.receive(id))];
	expect(claims()).toEqual([0, false, false, false]);
	owned.passActive = true;
	// Quest 12 has `receiveDep` and stays closed until the premium pass is active.
	expect(claims()).toEqual([2, true, true, false]);
	owned.premiumActive = true;
	expect(claims()).toEqual([1, false, false, true]);
	// Quest 1 paid 10 experience straight to the pass, so none lies among the items. Quests 11 and
	// 12 paid 10 diamonds each.
	expect([exp, UserData.Instance.diams, UserData.Instance.getItem(ASSET_TYPE.PassExp)]).toEqual([10, "20", "0"]);
});
