/*
 * Steps the frame loop by hand and checks in which frames timers, tweens and draw hooks act. Each
 * test starts from a fresh engine whose time stands still until frames run. A bare component on
 * the canvas owns most of the timers, and `fired` gathers what their shared callback hears.
 * Stepping is synchronous, so tests that look at promises must also await something before they
 * compare.
 */
import { beforeEach, describe, expect, test } from "vitest";
import { Component, loop, Node, services, sleep, stopTweens, tween, tweenNumber, wait } from "./index";
import { frameDelta } from "./loop";
import { startTestEngine, type TestEngine } from "./testing";

class Clock extends Component {}

let engine: TestEngine;
let clock: Clock;
let fired: number[] = [];

beforeEach(() => {
	engine = startTestEngine();
	// The canvas belongs to the running scene, so this component is running; timers of an owner
	// that isn't would stand still.
	clock = engine.canvas.addComponent(Clock);
	fired = [];
});

function steps(count: number, dt: number): void {
	for (let i = 0; i < count; i++) loop.step(dt);
}

/** Runs frames and answers the numbers of those in which `fired` grew. */
function firingFrames(count: number, dt: number): number[] {
	// A frame in which two firings came is listed twice, so a double firing can't hide.
	const frames: number[] = [];
	for (let frame = 1; frame <= count; frame++) {
		const before = fired.length;
		loop.step(dt);
		for (let i = before; i < fired.length; i++) frames.push(frame);
	}
	return frames;
}

/**
 * Rounding lets sums such as 0.1 + 0.1 + 0.1 be compared exactly.
 */
const fire = (elapsed: number) => void fired.push(Number(elapsed.toFixed(4)));

describe("frames", () => {
	// A gap of 90 ms counts as it is; one of 150 ms, none at all or a clock that went backwards
	// counts as one ordinary frame.
	test.each([
		[1090, 1000, 0.09],
		[1150, 1000, 1 / 60],
		[1000, 1000, 1 / 60],
		[900, 1000, 1 / 60],
	])("from %d back to %d ms is one of %d s", (now, last, expected) => {
		expect(frameDelta(now, last)).toBeCloseTo(expected, 10);
	});

	test.each([
		[60, 60, 60],
		[90, 60, 60],
		[120, 60, 60],
		[144, 60, 60],
		[60, 30, 30],
		[50, 60, 50],
	])("a screen of %d Hz at a frame rate of %d shows %d frames a second", (screen, rate, expected) => {
		loop.frameRate = rate;
		clock.schedule(fire);
		const start = 1e6 * screen;
		// Two seconds of screen refreshes, hence the halving of the count below.
		for (let i = 0; i < screen * 2; i++) loop.tick(start + (i * 1000) / screen);
		expect(fired.length / 2).toBeGreaterThan(expected - 2);
		expect(fired.length / 2).toBeLessThan(expected + 2);
	});

	test("one resume ends any number of pauses, but not the page's sleep; wait runs on", async () => {
		clock.schedule(fire);
		loop.pause();
		loop.pause();
		let waited = false;
		void wait(0.5).then(() => {
			waited = true;
		});
		// Page timers follow the simulated clock even while the loop is paused, so the 0.5 s wait
		// ends within these 0.6 s though no timer fires.
		await engine.run(0.6);
		expect([fired.length, waited]).toEqual([0, true]);
		loop.resume();
		engine.hide();
		loop.resume();
		steps(1, 0.1);
		expect(fired).toHaveLength(0);
		engine.show();
		steps(1, 0.1);
		expect(fired).toHaveLength(1);
	});

	test("one-shots around the drawing run once, can be cancelled, and go with their owner", () => {
		const order: string[] = [];
		loop.afterDraw(() => {
			order.push("after");
			loop.afterDraw(() => order.push("next"));
		});
		loop.beforeDraw(() => order.push("before"));
		// The call at the end invokes the returned canceller at once.
		loop.afterDraw(() => order.push("cancelled"))();
		const owner = new Node();
		loop.afterDraw(() => order.push("orphan"), owner);
		owner.destroy();
		steps(1, 0.1);
		expect(order).toEqual(["before", "after"]);
		// The hook added during drawing had to wait for this frame; the second step shows that
		// nothing runs twice.
		steps(2, 0.1);
		expect(order).toEqual(["before", "after", "next"]);
	});
});

describe("timers", () => {
	// With an interval of 0.25 and frames of 0.1, the first firing comes at 0.3, which is 0.05
	// late. The next wait is therefore 0.2 and ends in frame 5, and the full 0.25 after that ends
	// in frame 8.
	test.each<[string, [number, number?, number?], number, number[]]>([
		["every frame", [0], 0.1, [1, 2, 3, 4, 5, 6, 7, 8]],
		["an interval, carrying the overshoot", [0.25], 0.1, [3, 5, 8]],
		["a delay and a number of firings", [0.2, 3, 0.1], 0.1, [1, 3, 5]],
		["a firing per frame at most, and no catching up later", [0.03], 0.1, [1, 2, 3, 4, 5, 6, 7, 8]],
	])("%s", (_, [interval, count, delay], dt, expected) => {
		clock.schedule(fire, interval, count, delay);
		expect(firingFrames(8, dt)).toEqual(expected);
	});

	test("the function hears the time since its last call", () => {
		clock.schedule(fire, 0.25);
		steps(8, 0.1);
		// The time heard is counted from the actual last firing, so overshoot shortens the next
		// wait but isn't reported twice.
		expect(fired).toEqual([0.3, 0.2, 0.3]);
	});

	test("none fires in the frame that made it", () => {
		class Maker extends Component {
			override start(): void {
				this.scheduleOnce(fire);
			}
		}
		// `start` runs within frame 1, and a timer skips the frame whose number it was made in.
		engine.canvas.addComponent(Maker);
		expect(firingFrames(3, 0.1)).toEqual([2]);
	});

	test("overshoot carries on into a timer made inside a timer", () => {
		const next = (): void => {
			fired.push(0);
			if (fired.length < 11) clock.scheduleOnce(next, 0.018);
		};
		clock.scheduleOnce(next, 0);
		// Ten waits of 0.018 s last 10.8 frames, so the eleventh firing falls in frame 12. Without
		// the carried lateness each wait would take two whole frames, and it would come only in
		// frame 21.
		const frames = firingFrames(20, 1 / 60);
		// 0.18 s after the first, which comes with the first frame
		expect(frames[10]).toBe(Math.ceil(1 + 0.18 * 60));
	});

	test("scheduling a function that repeats already gives it new times instead of a second timer", () => {
		clock.schedule(fire, 0.1);
		clock.schedule(fire, 0.2);
		// Had the first timer lived on, frames 1 and 3 would be listed too.
		expect(firingFrames(4, 0.1)).toEqual([2, 4]);
		clock.unschedule(fire);
		expect(firingFrames(4, 0.1)).toEqual([]);
	});

	test("they wait while the component is off; a sleeper whose timers are cancelled never wakes", async () => {
		let woken = 0;
		const wake = () => woken++;
		void sleep(clock, 0.3).then(wake);
		await engine.run(0.2, 0.1);
		// 0.1 s of the sleep is left here, and the second that passes while the canvas is off
		// takes nothing from it.
		engine.canvas.active = false;
		await engine.run(1, 0.1);
		expect(woken).toBe(0);
		engine.canvas.active = true;
		await engine.run(0.1, 0.1);
		expect(woken).toBe(1);
		void sleep(clock, 0.1).then(wake);
		clock.unscheduleAll();
		await engine.run(1, 0.1);
		expect(woken).toBe(1);
	});
});

describe("tweens", () => {
	test("left-over time passes to the next step, and the promise settles at the end", async () => {
		const node = new Node();
		engine.canvas.addChild(node);
		let done = false;
		tween(node)
			.to(0.25, { x: 10 })
			.by(0.25, { x: 10, opacity: -55 })
			.start()
			.then(() => {
				done = true;
			});
		steps(3, 0.1);
		// The first step uses 0.25 of the 0.3 s; the remaining 0.05 is a fifth of the second step,
		// so x is 10 + 2.
		expect(node.x).toBeCloseTo(12);
		steps(2, 0.1);
		expect([node.x, node.opacity]).toEqual([20, 200]);
		// The promise's callback runs only once the test yields.
		await null;
		expect(done).toBe(true);
	});

	test("sequence, parallel and repeat; sub-tweens act on their own targets", () => {
		const [a, b] = [{ x: 0 }, { x: 0, color: "#000000" }];
		tween(a)
			.parallel(tween(a).to(0.1, { x: 1 }), tween(b).to(0.3, { x: 9, color: "#FF8000" }))
			.repeat(2, tween(a).by(0.1, { x: 1 }))
			.start();
		steps(1, 0.15);
		// The shorter branch is done and waits for the longer, which is halfway: FF halves to 80
		// and 80 to 40.
		expect([a.x, b.color]).toEqual([1, "#804000"]);
		steps(1, 0.15);
		expect(b).toEqual({ x: 9, color: "#FF8000" });
		steps(2, 0.1);
		expect(a.x).toBe(3);
	});

	test("an endless loop runs each call at most once per frame", () => {
		let calls = 0;
		tween({}, clock)
			.wait(0.001)
			.call(() => calls++)
			.forever()
			.start();
		// Each frame has room for some sixteen rounds of 0.001 s, yet only one call is made.
		steps(62, 1 / 60);
		expect(calls).toBe(62);
	});

	test("an endless loop of no length lets the frame go on", () => {
		const target = { x: 0 };
		tween(target).set({ x: 1 }).forever().start();
		// Getting past this line is the main check: a loop that repeated until its time was used
		// up would never return.
		steps(2, 0.1);
		expect(target.x).toBe(1);
		stopTweens(target);
	});

	test("a stopped tween calls nothing more, even from inside a call, and says that it was stopped", async () => {
		const calls: string[] = [];
		const running = tween({}, clock)
			.call(() => {
				calls.push("first");
				running.stop();
			})
			.call(() => calls.push("second"));
		const node = new Node();
		engine.canvas.addChild(node);
		const ends = [running.start(), tween(node).wait(9).start(), tween({}, clock).wait(0.1).start()];
		steps(3, 0.1);
		node.destroy();
		// Starting on a node that is already destroyed settles with false too, like being stopped.
		ends.push(tween(node).wait(9).start());
		steps(1, 0.1);
		expect([calls, await Promise.all(ends)]).toEqual([["first"], [false, false, true, false]]);
	});

	test("blinking ends opaque; a curve passes its middle and ends at its end; a number reports its last value", () => {
		const node = new Node();
		engine.canvas.addChild(node);
		tween(node).blink(2, 0.4).start();
		const curve = [
			{ x: 0, y: 8 },
			{ x: 8, y: 8 },
			{ x: 8, y: 0 },
		] as [any, any, any];
		tween(node).bezier(0.4, curve).start();
		const values: number[] = [];
		tweenNumber(clock, 0, 10, 0.4, (value) => values.push(value));
		const seen = new Set<number>();
		for (let i = 0; i < 4; i++) {
			loop.step(0.1);
			seen.add(node.opacity);
			// Halfway along the cubic curve from (0, 0), x is (3 · 8 + 8) / 8 = 4 and y is (3 · 8
			// + 3 · 8) / 8 = 6.
			if (i === 1) expect([node.x, node.y]).toEqual([4, 6]);
		}
		expect(seen).toEqual(new Set([0, 255]));
		expect([node.opacity, node.x, node.y, values.at(-1)]).toEqual([255, 8, 0, 10]);
	});

	test("a tween waits while its owner is off and ends with it", () => {
		const target = { x: 0 };
		tween(target, clock).to(1, { x: 1 }).start();
		steps(5, 0.1);
		clock.enabled = false;
		// Half of the tween was done before, and this half second must add nothing.
		steps(5, 0.1);
		expect(target.x).toBeCloseTo(0.5);
		clock.destroy();
		expect(engine.counters().tweens).toBe(0);
	});
});

test("the same seed gives the same chance", () => {
	startTestEngine({ seed: 5 });
	const first = [services.random(), services.random()];
	// Starting again with the seed rewinds the generator, so the same two numbers must come out.
	startTestEngine({ seed: 5 });
	expect([services.random(), services.random()]).toEqual(first);
});
