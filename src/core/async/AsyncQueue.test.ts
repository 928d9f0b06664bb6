/*
 * Drives the queue by hand to pin down the order of tasks, the results they pass on and the calls
 * that must have no effect. Held tasks note their start and the result before them in `events`,
 * and `complete` adds its own entry there, so one list shows the whole course.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { captureLog } from "../testing";
import { AsyncQueue, type Continuation } from "./AsyncQueue";

let queue: AsyncQueue;
let events: unknown[];

beforeEach(() => {
	captureLog();
	queue = new AsyncQueue();
	events = [];
	queue.complete = (result) => events.push(["complete", result]);
});

/** A task that ends when the test says so. */
function held(name: string): Continuation {
	// Does nothing until the task has started; the function returned below looks it up at each
	// call, since the real continuation comes later.
	let next: Continuation = () => {};
	queue.push((end, _params, previous) => {
		events.push([name, previous]);
		next = end;
	});
	return (result) => next(result);
}

describe("tasks", () => {
	it("run one after another and hand on their results", () => {
		const first = held("first");
		queue.push((next, params, previous) => next(previous + params), 5);
		const last = held("last");
		queue.play();
		queue.play();
		expect([queue.isProcessing, queue.size]).toEqual([true, 2]);
		first(2);
		// This task is over and `last` is running, so the number no longer matches and 99 is lost.
		// The 7 below is 2 + 5.
		first(99);
		last(0);
		expect(events).toEqual([
			["first", null],
			["last", 7],
			["complete", 0],
		]);
		expect(queue.isStop).toBe(true);
		queue.play();
		expect(events.at(-1)).toEqual(["complete", null]);
	});

	it("of several steps end with the last of them", () => {
		const ends: Continuation[] = [];
		const step = (next: Continuation) => void ends.push(next);
		queue.pushMulti("params", step, step, step);
		queue.play();
		expect(queue.runningParams).toBe("params");
		// The steps share one continuation, so the list follows the order of the calls: 5, 0, 7. A
		// 0 is turned into null here, while a single step's 0 is kept.
		for (const [index, result] of [5, 0, 7].entries()) ends[2 - index](result);
		expect(events).toEqual([["complete", [5, null, 7]]]);
	});

	it("can be ended from outside, dropped, and numbered apart from other queues", () => {
		const first = held("first");
		const dropped = queue.push(() => events.push("dropped"));
		held("third");
		const other = new AsyncQueue().push(() => {});
		expect(other).not.toBe(dropped);
		queue.remove(other);
		queue.remove(dropped);
		queue.play();
		// Numbers run on by one, so this is `first`, which is running and therefore stays.
		queue.remove(dropped - 1);
		queue.step();
		first("late");
		expect(events).toEqual([
			["first", null],
			["third", null],
		]);
		queue.clear();
		queue.step();
		expect([queue.isStop, events.length]).toEqual([true, 2]);
	});
});

it("halts before the next task while it is disabled", () => {
	const first = held("first");
	held("second");
	queue.play();
	queue.enable = false;
	// The task ends, but `play` returns at once while disabled, so its result is dropped and
	// `second` later starts with null.
	first("lost");
	expect(events).toHaveLength(1);
	queue.enable = true;
	expect(events[1]).toEqual(["second", null]);
	// With nothing waiting, switching on again does not call `play`, so `complete` stays silent.
	queue.clear();
	queue.enable = false;
	queue.enable = true;
	expect(events).toHaveLength(2);
});

it("counts calls down to one callback", () => {
	let calls = 0;
	const count = AsyncQueue.excuteTimes(3, () => calls++);
	for (const expected of [0, 0, 1, 1]) {
		count();
		expect(calls).toBe(expected);
	}
});
