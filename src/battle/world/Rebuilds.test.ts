/*
 * Queues three rebuilds, the middle one failing, and compares the recorded order of their steps
 * and of the idle callback.
 */
import { expect, it } from "vitest";
import { Rebuilds } from "./Rebuilds";

it("lets one rebuild after another have its turn, also after one that failed", async () => {
	const order: string[] = [];
	const rebuilds = new Rebuilds(() => order.push("idle"));
	const steps = (name: string) => async () => {
		order.push(`${name} begins`);
		await Promise.resolve();
		order.push(`${name} ends`);
		if (name === "b") throw new Error("no such scene");
	};
	void rebuilds.run(steps("a"));
	const failing = rebuilds.run(steps("b"));
	void rebuilds.run(steps("c"));
	// The first rebuild starts synchronously within run and pauses at its await, so the other two
	// are still waiting here.
	expect(order).toEqual(["a begins"]);
	expect(rebuilds.isAwaited).toBe(true);
	await expect(failing).rejects.toThrow("no such scene");
	await rebuilds.idle();
	expect(order).toEqual(["a begins", "a ends", "b begins", "b ends", "c begins", "c ends", "idle"]);
	expect(rebuilds.isBusy).toBe(false);
});
