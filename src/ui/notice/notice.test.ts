import { expect, it } from "vitest";
import { startTestGame } from "../../core/testing";
import { type Label, Node } from "../../engine";
import { bundlesOf } from "../testing";
import { GlobalNotify } from "./GlobalNotify";
import noticePrefab from "./GlobalNotify.prefab";

it("plays several texts at once, long ones longer, and takes its banners back", async () => {
	const game = await startTestGame({ bundles: bundlesOf([noticePrefab]) });
	GlobalNotify.open("nobody hears this yet");
	const notify = game.app.addComponent(GlobalNotify);
	await new Promise<void>((done) => notify.load(done));
	const layer = new Node("priority0");
	const main = new Node("game");
	main.addChild(layer);
	game.canvas.addChild(main);

	GlobalNotify.open("Short");
	GlobalNotify.open("A long text that does not fit into the banner, however small its letters may be written on it");
	await game.run(1);
	expect(layer.children.map((node) => (node.getComponentInChildren("Label") as Label).string[0])).toEqual(["S", "A"]);
	await game.run(2.5);
	expect(layer.children).toHaveLength(1);
	await game.run(20);
	expect(layer.children).toHaveLength(0);
	expect(notify.pool.size).toBe(2);
});
