/*
 * Checks MgrRoulette without its view: the spins left, the free one, the pause between two, the
 * change of day and the payout that is owed. Only the second row of the table can win, so results
 * are fixed: spin() answers that row's id, 12, while sendReward() takes its index, 1. The clock
 * starts ten minutes before midnight, so a run of little over 600 seconds reaches the next day.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { ASSET_TYPE, LocalStorage, redDotCounts } from "../../core";
import type { TestGame } from "../../core/testing";
import { UserData } from "../../player";
import { hear } from "../../player/testing";
import "../counts";
import { startTestEvents } from "../testing";
import { MgrRoulette } from "./MgrRoulette";

const { Diamond, Fork } = ASSET_TYPE;
const MINUTE = 60;
/** Ten minutes before midnight. */
const EVENING = new Date(2024, 2, 5, 23, 50).getTime();
const roulette = [
	{ id: 11, widget: 0, asset: Fork, count: 1 },
	{ id: 12, widget: 5, asset: Diamond, count: 50 },
];

let game: TestGame;
let wheel: MgrRoulette;

async function start(save: Readonly<Record<string, unknown>> = {}): Promise<void> {
	game = await startTestEvents([MgrRoulette], { now: EVENING, save, tables: { roulette } });
	wheel = MgrRoulette.Instance;
}
/**
 * In this order: spins that can be made now, free ones, ones that take a video.
 */
const badges = () => [
	redDotCounts.calcRouletteCount?.(),
	redDotCounts.calceRouletteFreeCount?.(),
	redDotCounts.calceRouletteAdCount?.(),
];

// The arrow keeps the context that vitest hands to hooks from being taken for a save.
beforeEach(() => start());

it("the first spin of a day is free, and between two there is a moment to breathe", async () => {
	const told = hear("roulette-count-change", "roulette-send-reward");
	expect([wheel.freeSpinEnable(), wheel.spinEnable(), ...badges()]).toEqual([true, true, 5, 1, 0]);
	expect(wheel.spin()).toBe(12);
	wheel.sendReward(1);
	expect([UserData.Instance.diams, told.length, wheel.getLastSpinCount()]).toEqual(["50", 2, 4]);
	await game.run(2.4);
	// Of the 5 seconds 2.6 remain, told as 3. Until they are over, all three badges are 0.
	expect([wheel.getCdTime(), wheel.spinEnable(), ...badges()]).toEqual([3, false, 0, 0, 0]);
	await game.run(2.7);
	expect([wheel.getCdTime(), wheel.spinEnable(), wheel.freeSpinEnable(), ...badges()]).toEqual([
		0,
		true,
		false,
		4,
		0,
		4,
	]);
});

describe("a new day", () => {
	// One second before the start, so it becomes yesterday only at midnight. The stored count is
	// of spins used: 5 leave none.
	const yesterday = { "user-last-spin-time": new Date(EVENING - 1000).toISOString(), "user-last-spin-count": 5 };

	it("brings new spins", async () => {
		await start(yesterday);
		expect(wheel.spinEnable()).toBe(false);
		await game.run(11 * MINUTE, 0.1);
		expect([wheel.spinEnable(), wheel.getLastSpinCount(), LocalStorage.getItem("user-last-spin-count")]).toEqual([
			true,
			5,
			0,
		]);
	});

	it("doesn't inherit the count of the last one, however early its first spin comes", async () => {
		await start({ ...yesterday, "user-last-spin-count": 4 });
		await game.run(10 * MINUTE + 0.1, 0.1);
		expect([wheel.freeSpinEnable(), wheel.getLastSpinCount()]).toEqual([true, 5]);
		// Were the old 4 carried over, no spin would be left after this one.
		wheel.sendReward(1);
		expect(wheel.getLastSpinCount()).toBe(4);
	});
});

it("a wheel that nobody sees come to rest pays all the same, once", () => {
	wheel.spin();
	game.hide();
	game.show();
	game.hide();
	// Two trips to the background pay 50, not 100, and use up one spin.
	expect([UserData.Instance.diams, wheel.isOwed, wheel.getLastSpinCount()]).toEqual(["50", false, 4]);
});

it("a last spin in the future, by a clock that was wrong, doesn't block the next one for long", async () => {
	// 1e9 milliseconds ahead is over 11 days, yet the wait is held to the usual 5 seconds.
	await start({ "user-last-spin-time": new Date(EVENING + 1e9).toISOString() });
	expect(wheel.getCdTime()).toBe(5);
});
