/*
 * Feeds frame times to a ClipClock, mostly for a clip of half a second, and checks how often it
 * reports an end and where its time then stands. The last cases change the clock from inside the
 * completion listener.
 */
import { expect, test } from "vitest";
import { ClipClock } from "./clip-clock";

function play(clock: ClipClock, frames: number[], length: number, onEnd: () => void = () => {}): number {
	let ends = 0;
	for (const dt of frames) {
		clock.advance(dt, length, () => {
			ends++;
			onEnd();
		});
	}
	return ends;
}

test.each([
	{
		name: "a single run ends once and stays at its last pose",
		loop: false,
		frames: Array(60).fill(0.1),
		ends: 1,
		time: 0.5,
	},
	{ name: "a loop ends at the end of every loop", loop: true, frames: Array(16).fill(0.1), ends: 3, time: 0.1 },
	{ name: "a frame longer than two loops ends both", loop: true, frames: [1.2], ends: 2, time: 0.2 },
	{
		name: "sums of frame times that miss the end by a hair reach it",
		loop: false,
		frames: Array(5).fill(0.1),
		ends: 1,
		time: 0.5,
	},
])("$name", ({ loop, frames, ends, time }) => {
	const clock = new ClipClock();
	clock.start(loop);
	expect(play(clock, frames, 0.5)).toBe(ends);
	expect(clock.time).toBeCloseTo(time);
});

test("the time scale stays for later clips", () => {
	const clock = new ClipClock();
	clock.timeScale = 2;
	clock.start(false);
	expect(play(clock, [0.25], 0.5)).toBe(1);
	clock.start(false);
	// At double speed these frames come to 0.48, still short of 0.5; the 0.01 after them adds the
	// missing 0.02.
	expect(play(clock, [0.2, 0.04], 0.5)).toBe(0);
	expect(play(clock, [0.01], 0.5)).toBe(1);
});

test("a clip without length ends in the next frame, also when it is slowed down to nothing", () => {
	const clock = new ClipClock();
	clock.timeScale = 0;
	clock.start(true);
	// Each frame reports a single end: a looping clip of no length would otherwise never leave the
	// clock's loop.
	expect(play(clock, [1 / 60, 1 / 60], 0)).toBe(2);
});

test("a clip begun by a completion listener starts at its beginning and is not ended by the old one", () => {
	const clock = new ClipClock();
	clock.start(true);
	// Five seconds would hold ten ends, but the restart in the first one drops the rest.
	expect(play(clock, [5], 0.5, () => clock.start(false))).toBe(1);
	expect(clock.time).toBe(0);
	expect(clock.running).toBe(true);
});

test("pausing inside a completion listener keeps the rest of the frame", () => {
	const clock = new ClipClock();
	clock.start(true);
	const ends = play(clock, [1.2], 0.5, () => {
		clock.paused = true;
	});
	// The first end leaves 0.7 on the clock, so after the pause even a frame of 0 finds the second
	// end.
	expect(ends).toBe(1);
	clock.paused = false;
	expect(play(clock, [0], 0.5)).toBe(1);
});
