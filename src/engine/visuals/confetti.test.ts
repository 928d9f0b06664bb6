/*
 * Counts the quads that a Confetti draws before its throw, in flight, after its life and after a
 * second showing.
 */
import { expect, it } from "vitest";
import { Node } from "../node";
import { startTestEngine } from "../testing";
import { Confetti } from "./confetti";
import { Picture } from "./picture";

it("flies once each time it appears, and then costs nothing", async () => {
	const game = startTestEngine();
	const node = new Node("confetti");
	const confetti = node.addComponent(Confetti);
	confetti.delay = 0.5;
	game.canvas.addChild(node);
	const papers = () => {
		const picture = new Picture();
		confetti.draw(picture);
		return picture.lists[0]?.quadCount ?? 0;
	};
	const seen = [papers()];
	// With a delay of 0.5 the confetti's time reaches about -0.1, 0.2 and 3.2, the last beyond its
	// life of 2.6.
	for (const seconds of [0.4, 0.3, 3]) {
		await game.run(seconds);
		seen.push(papers());
	}
	node.active = false;
	node.active = true;
	await game.run(0.7);
	expect([...seen, papers()]).toEqual([0, 0, confetti.count, 0, confetti.count]);
});
