/*
 * Opens the page under several provider codes and checks what `page.VxTracker` counts and passes
 * on. Fake platforms record their calls, `items` shows the stored counter, and fake timers let a
 * break of one second pass without waiting.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { storageOf } from "../../common/testing";
import { openPage, startEngine } from "../testing";

const COUNT = "vx-event-count";

beforeEach(() => {
	vi.useFakeTimers();
});

test("steps and counts share one counter, which outlives the page", async () => {
	const { page, items } = await openPage("FAFA");
	page.VxTracker.notifyStep();
	expect(items[COUNT]).toBe("1");
	page.VxTracker.notifyNextCount();
	// A break only reads the counter, so it stays at 2.
	page.VxTracker.notifyBreak();
	expect(items[COUNT]).toBe("2");
});

test("where the platform's storage answers late, the page's counts", async () => {
	const { page, items } = await openPage("FACZ");
	page.VxTracker.notifyStep();
	expect(items[COUNT]).toBe("1");
});

test("the platform hears what it wants to know", async () => {
	const items = { [COUNT]: "4" };
	const GpPlatform = { sendValue: vi.fn(), sendCount: vi.fn(), storage: storageOf(items) };
	const { page } = await openPage("FAGP", { GpPlatform });
	// The stored 4 becomes 5 first; the count is then read again and sent, hence 5 and not 4.
	page.VxTracker.notifyNextCount();
	page.VxTracker.notifyValue("gold");
	expect(items[COUNT]).toBe("5");
	expect(GpPlatform.sendCount.mock.calls).toEqual([[5]]);
	expect(GpPlatform.sendValue.mock.calls).toEqual([["gold"]]);
});

test("start and first scene are told once, to a platform in either of its two places", async () => {
	const told: string[] = [];
	const platform = (place: string) => ({
		loadingStart: () => told.push(`${place} start`),
		loadingEnd: () => told.push(`${place} end`),
	});
	await openPage("FAXM", { VxHost: { XmPlatform: platform("host") }, XmPlatform: platform("global") });
	const { launchScene } = await startEngine();
	// The host's object comes first because `xmPlatforms` lists it before the global.
	expect(told).toEqual(["host start", "global start"]);
	launchScene();
	expect(told.slice(2)).toEqual(["host end", "global end"]);
});

test.each(["ends", "fails"])("the game stands still until a break %s", async (end) => {
	const PkPlatform = {
		start: async () => {},
		prepareBreak() {},
		startBreak: async (onStart: () => void) => {
			onStart();
			await new Promise((resolve) => setTimeout(resolve, 1000));
			if (end === "fails") throw new Error("no break");
		},
	};
	const { page } = await openPage("FAPK", { PkPlatform });
	const { calls } = await startEngine();
	page.VxTracker.notifyBreak();
	// An async function runs at once up to its first await, so the game is paused before
	// `notifyBreak` returns.
	expect(calls).toEqual(["pause", "music 0"]);
	// The async variant also lets promise callbacks run, which the `finally` that resumes the game
	// needs.
	await vi.advanceTimersByTimeAsync(1000);
	expect(calls.slice(2)).toEqual(["resume", "music 1"]);
});
