/*
 * Checks the rules of WeekMgr without showing a popup: one present a day, in order, offered once
 * in a run, and none when all are taken or the feature is locked. `start` plays a launch of the
 * game and answers whether the popup was queued. `restart` launches again some hours later with
 * the values that were kept.
 */
import { beforeEach, describe, expect, it, type MockInstance, vi } from "vitest";
import { ASSET_TYPE, LocalStorage, MgrUi, Tools, UNLOCKSYS_ID } from "../../core";
import { AnalyticsManager } from "../../platform";
import { UserData } from "../../player";
import { startTestEvents } from "../testing";
import { WeekMgr } from "./WeekMgr";

const { Diamond, Fork } = ASSET_TYPE;
const HOUR = 3600 * 1000;
/**
 * One minute before midnight, so that a small step in time reaches the next day.
 */
const LATE = new Date(2024, 2, 5, 23, 59).getTime();
const presents = (day: number) => ({ name: [Diamond, Fork], count: [100 * day, 1] });

let queue: MockInstance<MgrUi["addViewAsyncQueue"]>;

/** A start of the game: whether a present is offered then. */
async function start(now: number, save: Readonly<Record<string, unknown>> = {}): Promise<boolean> {
	const game = await startTestEvents([], {
		now,
		save: { "user-unlock-data": { [UNLOCKSYS_ID.Sign]: 1 }, ...save },
		tables: { sevenLogin: { 1: presents(1), 2: presents(2), 7: presents(7) } },
	});
	game.app.addComponent(MgrUi);
	// The queue is mocked, so a call to it counts as the offer and no view is built.
	queue = vi.spyOn(MgrUi.Instance, "addViewAsyncQueue").mockReturnValue();
	// Makes the singleton act as after a launch, with isInit and isOpened false again.
	Object.assign(WeekMgr.Instance, new WeekMgr());
	WeekMgr.Instance.OpenWeekDialog();
	return queue.mock.calls.length > 0;
}
const restart = (hours: number) => {
	const keys = ["weekReceiveDaysKay", "weekReceiveDate", "user-currency"];
	// Arguments are evaluated before the call, so the kept values are read from storage before
	// `start` sets up the next game.
	return start(
		Tools.GetNowTime() + hours * HOUR,
		Object.fromEntries(keys.map((key) => [key, LocalStorage.getItem(key)])),
	);
};

describe("the presents of seven mornings", () => {
	beforeEach(async () => expect(await start(LATE)).toBe(true));

	it("come one a day, in their order, and wait for a player who stays away", async () => {
		const week = WeekMgr.Instance;
		// Day 2 is refused because day 1 comes first, and then again because a present was already
		// taken today.
		expect([week.receive(2), week.receive(1), week.receive(2)]).toEqual([false, true, false]);
		// Writes the diamonds to storage, from where `restart` carries them over.
		UserData.Instance.save();
		// 0.01 hours are 36 seconds, which is still 23:59. The next 0.02 hours are 72 seconds and
		// end at 00:00:48 of the new day.
		expect(await restart(0.01)).toBe(false);
		expect(await restart(0.02)).toBe(true);
		expect(await restart(72)).toBe(true);
		// Received, Complete and NotComplete: three more days away have not moved the player past
		// day 2.
		expect([1, 2, 3].map((day) => week.GetReceiveState(day))).toEqual([2, 1, 0]);
		expect(week.receive(2)).toBe(true);
		expect(UserData.Instance.diams).toBe("300");
		expect(LocalStorage.getItem("weekReceiveDaysKay")).toBe(2);
	});

	it("are offered once in a run, and told of", () => {
		const report = vi.spyOn(AnalyticsManager.getInstance(), "reportSevenLoginReward");
		const done = vi.fn();
		// beforeEach has already used up the offer of this run, so this call queues nothing and
		// runs its callback at once.
		WeekMgr.Instance.OpenWeekDialog(done);
		WeekMgr.Instance.receive(1);
		expect([queue.mock.calls.length, done.mock.calls.length]).toEqual([1, 1]);
		expect(report).toHaveBeenCalledWith({ LoginReward: `${Diamond}|100;${Fork}|1`, SevenLogin_ID: 1 });
	});
});

// Each save is spread over the default one, so the empty unlock data takes away the unlocked Sign.
// A count of 7 has reached totalCount, whatever the date.
it.each([
	["after the seventh", { weekReceiveDaysKay: 7, weekReceiveDate: "1" }],
	["before they are open", { "user-unlock-data": {} }],
])("none comes %s", async (_when, save) => {
	expect(await start(LATE, save)).toBe(false);
});
