/*
 * Tests the notices in a running test game. The setup opens one text before the component exists,
 * loads the component by hand, and then builds the `game/priority0` nodes under the canvas, where
 * the banners appear. Each test opens texts, lets some seconds pass and reads what stands on that
 * layer. The size of the pool tells whether the banners came back.
 */
import { beforeEach, expect, it } from "vitest";
import { MgrUi, Stage } from "../../core";
import { startTestGame, type TestGame } from "../../core/testing";
import { type Label, Node } from "../../engine";
import { bundlesOf } from "../testing";
import { GlobalNotify } from "./GlobalNotify";
import noticePrefab from "./GlobalNotify.prefab";

let game: TestGame;
let notify: GlobalNotify;
let layer: Node;
/** The first letters of the texts on the screen. */
const seen = () => layer.children.map((node) => (node.getComponentInChildren("Label") as Label).string[0]);

beforeEach(async () => {
	game = await startTestGame({ bundles: bundlesOf([noticePrefab]) });
	game.app.addComponent(MgrUi);
	// No component exists yet, so this text is lost: its "n" turns up in none of the letters
	// expected below.
	GlobalNotify.open("nobody hears this yet");
	notify = game.app.addComponent(GlobalNotify);
	// `load` reports its end through a callback; the promise makes the setup wait for it.
	await new Promise<void>((done) => notify.load(done));
	layer = new Node("priority0");
	const main = new Node("game");
	main.addChild(layer);
	game.canvas.addChild(main);
});

it("plays texts that come together below each other, long ones longer, and takes its banners back", async () => {
	GlobalNotify.open("Short");
	GlobalNotify.open("A long text that does not fit into the banner, however small its letters may be written on it");
	await game.run(1);
	expect(seen()).toEqual(["S", "A"]);
	const [upper, lower] = layer.children.map((node) => node.getBoundingBoxToWorld());
	// The top edge of the lower banner has to be below the bottom edge of the upper one.
	expect(lower.y + lower.height).toBeLessThan(upper.y);
	// 3.5 seconds have passed after this: the short text is gone, the long one still stands.
	await game.run(2.5);
	expect(seen()).toEqual(["A"]);
	GlobalNotify.open("Next");
	await game.run(1);
	// "Next" waits for the long text to go, though the short one has already left.
	expect(seen()).toEqual(["A"]);
	await game.run(5);
	expect(seen()).toEqual(["N"]);
	await game.run(20);
	// Three texts, but two banners: the third text was shown on one that had come back.
	expect([seen(), notify.pool.size]).toEqual([[], 2]);
});

it("leaves the screen to a boss as soon as he enters", async () => {
	GlobalNotify.open("This is read for some seconds");
	await game.run(1);
	// A promise that never settles, so the stage is still waiting when the test ends.
	Stage.Instance.waitFor(new Promise(() => {}));
	await game.run(0.1);
	const [{ opacity }] = layer.children;
	expect(opacity).toBeGreaterThan(0); // it fades
	expect(opacity).toBeLessThan(255);
	await game.run(0.3);
	expect([seen(), notify.pool.size]).toEqual([[], 1]);
});
