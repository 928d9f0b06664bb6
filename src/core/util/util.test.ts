/*
 * Checks the event target's order, removal and error handling, the weighted draws of `Utils`, and
 * `Singleton`. Listeners made by `hear` write into `heard`, so that one list shows who was called
 * and in what order. The draws become predictable by replacing `services.random`.
 */
import { beforeEach, describe, expect, it } from "vitest";
import { services } from "../../engine";
import { startTestEngine } from "../../engine/testing";
import { captureLog } from "../testing";
import { CustomEventTarget } from "./CustomEventTarget";
import { Singleton } from "./Singleton";
import { Utils } from "./Utils";

beforeEach(() => {
	// `emit` throws a listener's error on when `services.fatalErrors` is set; the test with a
	// broken listener needs it logged instead.
	startTestEngine({ toleratesErrors: true });
	captureLog();
});

describe("an event target", () => {
	let target: CustomEventTarget;
	let heard: unknown[];
	// Each call makes a new function, so two listeners with the same word are still different
	// callbacks to `off`.
	const hear = (what: unknown) => () => void heard.push(what);

	beforeEach(() => {
		target = new CustomEventTarget();
		heard = [];
	});

	it("calls lower priorities first, equal ones in order, each with its target and the arguments", () => {
		const owner = { name: "owner" };
		for (const [index, priority] of [5, 0, 0, -1].entries())
			target.on("step", hear(`${priority}#${index}`), {}, priority);
		target.on(
			"step",
			function (this: unknown, ...args) {
				// Written as a function and not as an arrow, since `this` has to be the target
				// that `emit` passes.
				heard.push(this, ...args);
			},
			owner,
			9,
		);
		target.emit("step", "a", 2);
		expect(heard).toEqual(["-1#3", "0#1", "0#2", "5#0", owner, "a", 2]);
	});

	it("leaves out what is removed while an event is delivered, and keeps what is added for the next", () => {
		const [a, b, c] = [{}, {}, {}];
		const added = hear("added");
		target.on(
			"step",
			() => {
				target.targetOff(a);
				target.targetOff(b);
				target.on("step", added, c);
			},
			a,
		);
		target.on("step", hear("removed"), b);
		target.on("step", hear("kept"), c);
		target.emit("step");
		// The delivery walks the list as it was at the start, so "added" isn't in it, and it looks
		// each entry up in the current list, so "removed" is passed over. The first listener took
		// itself off as well and won't add a second "added" next time.
		expect(heard).toEqual(["kept"]);
		target.emit("step");
		expect(heard).toEqual(["kept", "kept", "added"]);
	});

	it("counts a listener registered twice twice, and removes both at once", () => {
		const listener = hear("twice");
		target.on("step", listener, target);
		target.on("step", listener, target);
		target.emit("step");
		target.off("step", listener, target);
		target.emit("step");
		expect(heard).toEqual(["twice", "twice"]);
	});

	it("forgets a target everywhere", () => {
		const owner = {};
		const other = new CustomEventTarget();
		target.onMutil(["a", "b"], hear("first"), owner);
		other.on("a", hear("second"), owner);
		// Listening to two events of one bus notes that bus once; the order is that of the first
		// registration.
		expect(CustomEventTarget.findTargetInfo(owner)?.eventTargets).toEqual([target, other]);
		CustomEventTarget.removeTargetAllEventTargets(owner);
		// The second call finds no record of the owner and returns without doing anything.
		CustomEventTarget.removeTargetAllEventTargets(owner);
		for (const name of ["a", "b"]) for (const bus of [target, other]) bus.emit(name);
		expect(heard).toEqual([]);
		expect(CustomEventTarget.findTargetInfo(owner)).toBeUndefined();
	});

	it("goes on after a listener that throws", () => {
		target.on("step", () => {
			throw new Error("broken");
		});
		target.on("step", hear("next"));
		target.emit("step");
		expect(heard).toEqual(["next"]);
	});
});

describe("chance", () => {
	const draw = (value: number) => {
		services.random = () => value;
	};

	// The weights add up to 10, so 0.25 draws 2.5, which passes 1 but not 1 + 2: index 1. With a
	// total of 20, 0.9 draws 18, beyond all weights, and the last index takes it. A weight of 0
	// isn't drawn even at 0, as the comparison is strict, and an empty list gives -1.
	it.each([
		[[1, 2, 7], undefined, 0.05, 0],
		[[1, 2, 7], undefined, 0.25, 1],
		[[1, 2, 7], undefined, 0.35, 2],
		[[1, 2, 7], 20, 0.9, 2],
		[[0, 5], undefined, 0, 1],
		[[], undefined, 0.5, -1],
	])("draws from weights %j, total %s, at %s the index %s", (weights, total, random, expected) => {
		draw(random);
		expect(Utils.getRandIndex(weights, total)).toBe(expected);
	});

	it("stays within its bounds", () => {
		for (const random of [0, 0.5, 0.9999999]) {
			draw(random);
			expect([0, 1, 2]).toContain(Utils.randomRange(0, 3));
			expect(Utils.randomRange(2, 3)).toBe(2);
			expect(Utils.randomInt(100)).toBeLessThan(100);
		}
		draw(0.5);
		// Half of 10 is 5, which lies past the first weight of 1 and within the second.
		expect(Utils.getElementByWeight([{ rate: 1 }, { rate: 9 }], ({ rate }) => rate)).toEqual({ rate: 9 });
	});
});

it("makes one instance of a class, and tries again after a failure", () => {
	let attempts = 0;
	@Singleton
	class Reader {
		constructor() {
			if (++attempts === 1) throw new Error("not yet");
		}
	}
	// The constructor throws before anything is assigned, so the next `get` tries again; the one
	// after that returns what is there, which makes two attempts in all.
	expect(() => Singleton.get(Reader)).toThrow("not yet");
	expect(Singleton.get(Reader)).toBe(Singleton.get(Reader));
	expect(attempts).toBe(2);
});
