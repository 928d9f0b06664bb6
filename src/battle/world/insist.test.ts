/*
 * Drives `insist` with loads whose outcome each test controls. The first test collects the
 * player's pending answers, so a retry starts only when one of them is called. The second gives
 * four runs one shared callback and expects that none of them reaches it.
 */
import { expect, it, vi } from "vitest";
import { captureLog } from "../../core/testing";
import { Component, Node } from "../../engine";
import { startTestEngine } from "../../engine/testing";
import { Alert, AlertView } from "../../ui";
import { insist } from "./insist";

class Owner extends Component {}

it("loads again whenever the player says so", async () => {
	const { canvas, run } = startTestEngine();
	const log = captureLog();
	const questions: (() => void)[] = [];
	// Keeps what `confirm` is given instead of showing anything; calling it ends the wait inside
	// `insist`.
	vi.spyOn(Alert, "open").mockImplementation(() => {
		const alert = new AlertView();
		alert.confirm = (answer) => void questions.push(answer!);
		return alert;
	});
	const owner = canvas.addComponent(Owner);
	const load = vi.fn().mockRejectedValue(new Error("offline"));
	const done = vi.fn();
	void insist(owner, load).then(done);
	await run(1);
	expect([load.mock.calls.length, questions.length]).toEqual([1, 1]);
	questions.pop()!();
	await run(1);
	// Still one open question: the first was popped, and the second failure asked anew.
	expect([load.mock.calls.length, questions.length]).toEqual([2, 1]);
	load.mockResolvedValue(undefined);
	questions.pop()!();
	await run(1);
	expect(done).toHaveBeenCalled();
	expect(log).toHaveLength(2);
});

it("leads nowhere, and asks nobody, when its owner has gone meanwhile or its scene is being left", async () => {
	const { canvas, run } = startTestEngine();
	const log = captureLog();
	const done = vi.fn();
	for (const leave of [
		(node: Node) => node.destroy(),
		(node: Node) => {
			node.active = false;
		},
	]) {
		for (const isLoaded of [true, false]) {
			const node = new Node();
			canvas.addChild(node);
			const load = async () => {
				// Leaves before settling, so that success and failure alike find the owner gone.
				leave(node);
				if (!isLoaded) throw new Error("the managers are gone");
			};
			void insist(node.addComponent(Owner), load).then(done);
		}
	}
	await run(0.1);
	expect([done.mock.calls, log]).toEqual([[], []]);
});
