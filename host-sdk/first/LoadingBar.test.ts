/*
 * Drives the loading bar through `VxSdk` against a fake `document` whose elements record the
 * progress set on them, with fake timers for the fade.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { loadSdk } from "./testing";

/** The elements on the page, each with the progress it shows. */
let drawn: { id: string; done: number }[];

beforeEach(() => {
	vi.useFakeTimers();
	drawn = [];
	const createElement = () => {
		const element = {
			id: "",
			done: -1,
			style: { setProperty: (_name: string, value: string) => (element.done = Number(value)) },
			setAttribute() {},
			remove: () => drawn.splice(drawn.indexOf(element), 1),
		};
		return element;
	};
	vi.stubGlobal("document", { createElement, body: { append: (element: (typeof drawn)[0]) => drawn.push(element) } });
});

test("never steps back, whatever order the page reports in", async () => {
	const { VxSdk } = await loadSdk();
	// 42 and 74 lie below the value already shown, NaN fails the comparison, and 130 is capped at
	// 100.
	const shown = [5, 50, 42, Number.NaN, 75, 74, 130].map((percent) => {
		VxSdk.setLoadingProgress(percent);
		return drawn[0].done;
	});
	expect(shown).toEqual([0.05, 0.5, 0.5, 0.5, 0.75, 0.75, 1]);
	expect(drawn).toHaveLength(1);
});

test("goes when the game starts and does not come back with a late report", async () => {
	const { VxSdk } = await loadSdk();
	VxSdk.setLoadingProgress(100);
	expect(await VxSdk.startGameAsync()).toBe(true);
	VxSdk.setLoadingProgress(50);
	// The element leaves the list only when the fade's 250 ms timer fires.
	vi.runAllTimers();
	expect(drawn).toEqual([]);
});
