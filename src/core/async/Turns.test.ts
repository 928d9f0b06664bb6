/*
 * Checks that turns run strictly in order, that a failure reaches its own caller without blocking
 * the next turn, and that `onIdle` comes once, after the last.
 */
import { expect, it } from "vitest";
import { Turns } from "./Turns";

it("lets one after another have his turn, also after one that failed", async () => {
	const order: string[] = [];
	const turns = new Turns(() => order.push("idle"));
	const steps = (name: string) => async () => {
		order.push(`${name} begins`);
		await Promise.resolve();
		order.push(`${name} ends`);
		if (name === "b") throw new Error("no such scene");
	};
	void turns.run(steps("a"));
	const failing = turns.run(steps("b"));
	const last = turns.run(steps("c"));
	// Nobody was before `a`, so its steps began inside `run` itself.
	expect(order).toEqual(["a begins"]);
	expect(turns.isAwaited).toBe(true);
	await expect(failing).rejects.toThrow("no such scene");
	await last;
	expect(order).toEqual(["a begins", "a ends", "b begins", "b ends", "c begins", "c ends", "idle"]);
	expect(turns.isBusy).toBe(false);
});
