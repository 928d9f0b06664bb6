/*
 * Checks that a list made over several frames survives its view being closed halfway. The
 * component makes two of five entries as it loads; the view then goes into a pool, where time
 * passes without effect, and comes back for the rest.
 */
import { expect, it } from "vitest";
import { startTestGame } from "../core/testing";
import { Component, component, Node, NodePool } from "../engine";
import { makeOverFrames } from "./overFrames";

@component("LongList")
class LongList extends Component {
	readonly made: number[] = [];

	override onLoad(): void {
		makeOverFrames(this, [1, 2, 3, 4, 5], 2, (entry) => this.made.push(entry));
	}
}

it("makes a list in parts, and the rest of it when its view opens again", async () => {
	const game = await startTestGame();
	const view = new Node("view");
	const { made } = view.addComponent(LongList);
	game.canvas.addChild(view);
	// Adding the view has run `onLoad`, which makes the first two entries at once.
	expect(made).toEqual([1, 2]);
	const pool = new NodePool();
	pool.put(view);
	await game.run(1);
	expect(made).toEqual([1, 2]);
	game.canvas.addChild(pool.get()!);
	await game.run(1);
	// Two more rounds were left, with 3 and 4 and then 5 alone.
	expect(made).toEqual([1, 2, 3, 4, 5]);
});
