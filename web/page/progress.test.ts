/*
 * Runs the easing of the loading bar on a fake clock, against a stubbed host that records each
 * value it is told.
 */
import { beforeEach, expect, test, vi } from "vitest";

let sent: number[] = [];
let tweenTo: (target: number) => void;

beforeEach(async () => {
	sent = [];
	vi.useFakeTimers();
	vi.stubGlobal("VxSdk", { setLoadingProgress: (percent: number) => sent.push(Number(percent.toFixed(6))) });
	vi.resetModules();
	// The module keeps progress and timer between calls, so a fresh copy is loaded.
	({ tweenTo } = await import("./progress"));
});

test("the bar reaches its target in twenty even steps and stays there", () => {
	tweenTo(5);
	vi.advanceTimersByTime(5000);
	expect(sent).toHaveLength(20);
	expect(sent.slice(0, 2)).toEqual([0.25, 0.5]);
	expect(sent.at(-1)).toBe(5);
});

test("a new target starts from the value reached so far", () => {
	tweenTo(5);
	vi.advanceTimersByTime(1000);
	tweenTo(10);
	vi.advanceTimersByTime(100);
	// The bar stood at 2.5, so a step is now (10 - 2.5) / 20 = 0.375.
	expect(sent.slice(-2)).toEqual([2.5, 2.875]);
	vi.advanceTimersByTime(1900);
	expect(sent.at(-1)).toBe(10);
});

test("without a host the bar is nobody's business", () => {
	vi.stubGlobal("VxSdk", undefined);
	tweenTo(5);
	expect(() => vi.advanceTimersByTime(2000)).not.toThrow();
});
