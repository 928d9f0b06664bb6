/*
 * Checks that work chained to a fade runs once the fade has ended, and doesn't run when the node
 * was destroyed on the way.
 */
import { expect, it, vi } from "vitest";
import { Node } from "../../engine";
import { startTestEngine } from "../../engine/testing";
import { Cover } from "./Cover";

it("lets the field be rebuilt once it is covered, unless the field goes first", async () => {
	const { canvas, run } = startTestEngine();
	const cover = (seconds: number) => {
		const black = new Node();
		black.opacity = 0;
		canvas.addChild(black);
		const rebuild = vi.fn();
		void new Cover(black).fade(255).then(rebuild);
		return run(seconds).then(() => ({ black, rebuild }));
	};
	const lasting = await cover(0.5);
	expect(lasting.rebuild).toHaveBeenCalled();
	// Half of the 0.2 second fade, so the sheet goes while its tween still runs.
	const gone = await cover(0.1);
	gone.black.destroy();
	await run(0.5);
	expect(gone.rebuild).not.toHaveBeenCalled();
});
