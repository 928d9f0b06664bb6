import { beforeEach, describe, expect, it } from "vitest";
import { captureLog, startTestGame, type TestGame } from "../../core/testing";
import { touch } from "../../engine";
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

beforeEach(async () => {
	game = await startTestGame({ bundles: bundlesOf([toastPrefab]) });
	const toast = game.app.addComponent(Toast);
	await new Promise<void>((done) => toast.load(done));
});

describe("toasts", () => {
	it("live 2.72 seconds", async () => {
		Toast.tip("Saved");
		await game.run(2.7);
		expect(texts()).toEqual(["Saved"]);
		await game.run(0.1);
		expect(texts()).toEqual([]);
	});

	it("stand above each other, two at most, and say nothing twice in a row", async () => {
		for (const text of ["A", "B", "B", "A"]) Toast.warn(text);
		expect(Toast.error("A")).toBeUndefined();
		await game.run(0.3);
		expect(texts()).toEqual(["A", "B"]);
	});

	it.each([
		["above the finger that asked", -200, 1],
		["below one near the upper edge", 600, -1],
	])("stand %s, inside the screen", async (_, y, side) => {
		touch.begin(1, 370, y);
		Toast.warn("Not enough coins!");
		await game.run(0.3);
		const box = game.app.children[0]!.getBoundingBoxToWorld();
		expect(Math.sign(box.y + box.height / 2 - y)).toBe(side);
		expect(box.y > y || box.y + box.height < y).toBe(true);
		expect(box.x + box.width).toBeLessThanOrEqual(375);
		touch.end(1);
	});

	it("say the same again once one has gone", async () => {
		Toast.tip("A");
		await game.run(0.2);
		Toast.closeAll();
		expect(game.app.children).toEqual([]);
		Toast.tip("A");
		await game.run(0.2);
		expect(texts()).toEqual(["A"]);
	});
});

it("without its prefab the game goes on in silence", async () => {
	game = await startTestGame({ bundles: { resources: {} } });
	const log = captureLog();
	const toast = game.app.addComponent(Toast);
	await new Promise<void>((done) => toast.load(done));
	expect(log.join()).toContain("load ToastView error");
	expect(Toast.tip("Anyone?")).toBeUndefined();
});
