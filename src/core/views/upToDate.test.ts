/*
 * Checks when upToDate calls a view's show function: on enabling, and in later frames once
 * something that show has read is different. The view's show is a mock, so the tests count its
 * calls and swap what it reads while the game runs.
 */
import { expect, it, vi } from "vitest";
import { Component, component, Node } from "../../engine";
import { form, gameDayStart, isDayOver, Kept, Tools, upToDate } from "..";
import { captureLog, startTestGame } from "../testing";

const coins = new Kept("coins", form.number());
const level = new Kept("level", form.number());

@component("UpToDateView")
class UpToDateView extends Component {
	/**
	 * Reading coins is all it does, and that read is what ties the view to coins; level is never
	 * read.
	 */
	readonly show = vi.fn(() => void coins.value);

	override onEnable(): void {
		upToDate(this, this.show);
	}
}

it("a view shows what is kept, anew when that changes, and not for anything else", async () => {
	const game = await startTestGame();
	const view = game.canvas.addComponent(UpToDateView);
	const shown = async (change: () => void) => {
		change();
		// Cleared after the change, so only calls from the following frames count, not the first
		// show on enabling.
		view.show.mockClear();
		await game.run(0.1);
		return view.show.mock.calls.length;
	};
	expect(await shown(() => (level.value = 2))).toBe(0);
	expect(await shown(() => (coins.value = 5))).toBe(1);
	expect(await shown(() => (coins.value = 5))).toBe(0);
	// Takes effect at the next show: the change to 6 still triggers it through coins, and from
	// then on only the day is read.
	view.show.mockImplementation(() => void isDayOver(gameDayStart()));
	expect(await shown(() => (coins.value = 6))).toBe(1);
	expect(await shown(() => (coins.value = 7))).toBe(0); // it reads something else by now
	// Adds 72,000,000 to runningTime; show runs again though no kept value was written.
	expect(await shown(() => (Tools.runningTime += 20 * 3_600_000))).toBe(1);
});

it("a view that was away shows what is right at once, and rests until then", async () => {
	const game = await startTestGame();
	const node = new Node();
	game.canvas.addChild(node);
	const { show } = node.addComponent(UpToDateView);
	node.active = false;
	coins.value = 1;
	await game.run(0.1);
	expect(show).toHaveBeenCalledTimes(1);
	node.active = true;
	// Counted without a frame in between: enabling shows the view synchronously.
	expect(show).toHaveBeenCalledTimes(2);
	coins.value = 2;
	await game.run(0.1);
	expect(show).toHaveBeenCalledTimes(3);
});

it("what can't be shown is tried again when something has changed, and may change or close itself", async () => {
	const game = await startTestGame({ toleratesErrors: true });
	const errors = captureLog();
	const node = new Node();
	game.canvas.addChild(node);
	// Inactive before the component is added, so show can't run until its throwing version is in
	// place.
	node.active = false;
	const { show } = node.addComponent(UpToDateView);
	show.mockImplementation(() => {
		if (coins.value < 2) throw new Error("too few");
		// Writes what it has just read, so each show calls for another: 2 climbs to 5 within one
		// run, and at 5 the node switches itself off.
		if (coins.value < 5) coins.value++;
		else if (coins.value === 5) node.active = false;
	});
	node.active = true;
	await game.run(0.1);
	expect([errors.length, show.mock.calls.length]).toEqual([1, 1]);
	coins.value = 2;
	await game.run(0.1);
	expect([errors.length, coins.value, node.active]).toEqual([1, 5, false]);
	// At 6 show neither throws, writes nor closes, so the view stays open and the change to 7 must
	// bring exactly one call.
	coins.value = 6;
	node.active = true;
	show.mockClear();
	coins.value = 7;
	await game.run(0.1);
	expect(show).toHaveBeenCalledOnce();
});
