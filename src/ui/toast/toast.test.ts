/*
 * Tests how long toasts live, where they stand and which repeats are refused. Toasts are read as
 * children of the app node, and time is moved on with `game.run`. Each test gets a new game whose
 * Toast has finished loading, since the static calls depend on it.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { captureLog, startTestGame, type TestGame } from "../../core/testing";
import { touch, view } from "../../engine";
import { bundlesOf } from "../testing";
import { Toast } from "./Toast";
import toastPrefab from "./ToastView.prefab";

let game: TestGame;

/** The texts on the screen, from top to bottom. */
const texts = (): string[] =>
	game.app.children
		.toSorted((a, b) => b.y - a.y)
		.map((node) => node.getComponentInChildren("RichText") as unknown as { string: string })
		.map(({ string }) => string);

/**
 * In the order of the children, not sorted by height: the stacking test counts on the first one
 * being the lowest.
 */
const boxes = () => game.app.children.map((node) => node.getBoundingBoxToWorld());

beforeEach(async () => {
	game = await startTestGame({ bundles: bundlesOf([toastPrefab]) });
	const toast = game.app.addComponent(Toast);
	await new Promise<void>((done) => toast.load(done));
});

describe("toasts", () => {
	// The stay of 2.5 seconds in ToastView is only part of this life, as the strip also opens and
	// closes. The two checks place its end between 2.7 and 2.8 seconds.
	it("live 2.72 seconds", async () => {
		Toast.tip("Saved");
		await game.run(2.7);
		expect(texts()).toEqual(["Saved"]);
		await game.run(0.1);
		expect(texts()).toEqual([]);
	});

	it("stand on each other at the foot of the screen, and say nothing twice in a row", async () => {
		// Four calls make three toasts: the second "B" repeats the one before it, while the last
		// "A" has a "B" in between. The error is then refused because its text repeats that "A",
		// although it is of another kind.
		for (const text of ["A", "B", "B", "A"]) Toast.warn(text);
		expect(Toast.error("A")).toBeUndefined();
		// A strip has an empty text until it is open, so the texts can't be read at once.
		await game.run(0.3);
		expect(texts()).toEqual(["A", "B", "A"]);
		const [lowest, ...others] = boxes();
		expect(lowest!.y - game.canvas.getBoundingBoxToWorld().y).toBeLessThan(20);
		let top = lowest!.y + lowest!.height;
		for (const { y, height } of others) {
			expect(y).toBeGreaterThan(top);
			top = y + height;
		}
	});

	it("stay above the bar that a phone has at its foot", async () => {
		const bar = 68;
		view.resize(view.frameSize, { ...view.safeArea, bottom: bar });
		Toast.warn("A");
		await game.run(0.3);
		expect(boxes()[0]!.y - game.canvas.getBoundingBoxToWorld().y).toBeGreaterThan(bar);
	});

	it("keep away from the finger that asked", async () => {
		const { y: foot } = game.canvas.getBoundingBoxToWorld();
		const finger = foot + 90;
		touch.begin(1, 0, finger);
		for (const text of ["A", "B", "C"]) Toast.warn(text);
		await game.run(0.3);
		// Looks for boxes that reach into the band of 40 around the finger, which is 50 to 130
		// above the foot, and expects none.
		expect(boxes().filter(({ y, height }) => y < finger + 40 && y + height > finger - 40)).toEqual([]);
		touch.end(1);
	});

	it("stay where they are, and leave the newest ones in sight when many come", async () => {
		for (const text of "ABCDEF") Toast.tip(text);
		await game.run(0.3);
		const places = game.app.children.map(({ y }) => y);
		// The newest four, C to F, must stand at four different heights. All toasts together use
		// no more than four, so older ones that are left share a place with newer ones.
		expect(new Set(places.slice(-4)).size).toBe(4);
		expect(new Set(places).size).toBe(4);
	});

	it("say the same again once any of them has gone", async () => {
		Toast.tip("A");
		await game.run(1);
		Toast.tip("B");
		// The clock is now at 2.8 seconds: "A" from the start has gone, while "B" from second 1
		// still shows. That departure is what lets a second "B" in.
		await game.run(1.8);
		Toast.tip("B");
		await game.run(0.2);
		expect(texts()).toEqual(["B", "B"]);
		Toast.closeAll();
		expect(game.app.children).toEqual([]);
	});
});

it("without its prefab the game goes on in silence", async () => {
	// Starts a second game in place of the one from `beforeEach`, this time with nothing in the
	// bundle. Loading must still call back, or the promise below would never resolve.
	game = await startTestGame({ bundles: { resources: {} } });
	const log = captureLog();
	const toast = game.app.addComponent(Toast);
	await new Promise<void>((done) => toast.load(done));
	expect(log.join()).toContain("load ToastView error");
	expect(Toast.tip("Anyone?")).toBeUndefined();
});
