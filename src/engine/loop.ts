import { frame } from "./frame";
import { removeDestroyed } from "./lifecycle";
import { OneShots } from "./one-shots";
import { currentRenderer } from "./renderer";
import { advanceTimers } from "./scheduler";
import { reportError } from "./services";
import { advanceTweens } from "./tween";
import { startNewcomers, UpdateList } from "./updates";

const standardFrame = 1 / 60;
const longestFrame = 0.1;
/** How much too early, in milliseconds, a screen may ask for a frame and still get it. */
const tolerance = 2;

const updates = new UpdateList("update");
const animations = new UpdateList("animate");
const lateUpdates = new UpdateList("lateUpdate");
const lists = [updates, animations, lateUpdates];
const beforeDraw = new OneShots("Before draw");
const afterDraw = new OneShots("After draw");

/** Frames of `run` after which what comes from outside, files above all, has its turn. Each turn costs as much as a small frame. */
const TURN = 8;
// Taken at once, so that tests which replace the timers don't stop `run`.
const isInNode = typeof document === "undefined"; // foreign scripts may give a page all that Node has
const nextTask: (fn: () => void) => void = isInNode ? setImmediate : tasksOfPage();
/** Waits only for promises, but for all of them. */
const nextTick: (fn: () => void) => void = isInNode ? process.nextTick : nextTask;

/** Messages come at once, while a page's timers take four milliseconds each. */
function tasksOfPage(): (fn: () => void) => void {
	const { port1, port2 } = new MessageChannel();
	const waiting: (() => void)[] = [];
	port1.onmessage = () => waiting.shift()!();
	return (fn) => {
		waiting.push(fn);
		port2.postMessage(null);
	};
}

/** The seconds between two frames, both in milliseconds. A stall, or a clock set back, counts as one ordinary frame. */
export function frameDelta(now: number, last: number): number {
	const dt = now > last ? (now - last) / 1000 : 0;
	return dt <= 0 || dt > longestFrame ? standardFrame : dt;
}

class FrameLoop {
	/** Frames per second that faster screens are held to: 60 or 30. */
	frameRate = 60;
	/** Told how much time each step simulates, even while paused; tests move their clock with it. */
	onStep: ((dt: number) => void) | null = null;

	private isPaused = false;
	private isAsleep = false;
	private isStepping = false;
	/** `run` has frames to come that nobody sees. */
	private isAhead = false;
	private lastTime = 0;
	private dueTime = 0;

	get paused(): boolean {
		return this.isPaused;
	}

	/** Stops all phases; one `resume` ends any number of pauses. */
	pause(): void {
		this.isPaused = true;
	}

	resume(): void {
		this.isPaused = false;
	}

	/** @internal Runs again as at first, without what was to be done around the next drawing. */
	reset(): void {
		this.isPaused = false;
		this.frameRate = 60;
		beforeDraw.clear();
		afterDraw.clear();
	}

	/** @internal Frames stop while the page is hidden, whatever pauses and resumes come meanwhile. */
	sleep(isAsleep: boolean): void {
		this.isAsleep = isAsleep;
	}

	/** For the page's frame callback: steps by the time since the last frame, or not at all when the screen is too fast. */
	tick(time: number): void {
		if (this.isAhead) return;
		const period = 1000 / this.frameRate;
		const isTimeSetBack = time < this.dueTime - 2 * period;
		if (time < this.dueTime - tolerance && !isTimeSetBack) return;
		this.dueTime = isTimeSetBack ? time + period : Math.max(this.dueTime + period, time);
		const dt = frameDelta(time, this.lastTime);
		this.lastTime = time;
		this.step(dt);
	}

	/** One whole frame, all phases. */
	step(dt: number): void {
		if (this.isStepping) return;
		this.onStep?.(dt);
		if (this.isPaused || this.isAsleep) return;
		this.isStepping = true;
		frame.number++;
		try {
			startNewcomers(lists);
			updates.run(dt);
			advanceTimers(dt);
			advanceTweens(dt);
			animations.run(dt);
			lateUpdates.run(dt);
			removeDestroyed();
			beforeDraw.run();
			this.draw();
			afterDraw.run();
		} finally {
			this.isStepping = false;
		}
	}

	/** Steps through `seconds` frame by frame without waiting for them; promises settle between frames. Only the last is drawn. */
	async run(seconds: number, frameTime = standardFrame): Promise<void> {
		const frames = Math.round(seconds / frameTime);
		for (let i = 0; i < frames; i++) {
			this.isAhead = i < frames - 1;
			this.step(frameTime);
			await new Promise<void>(i % TURN === 0 ? nextTask : nextTick);
		}
	}

	/** Calls `fn` once before the next drawing, however often that is asked for. Returns what cancels it; it is dropped with its owner. */
	beforeDraw(fn: () => void, owner?: object): () => void {
		return beforeDraw.add(fn, owner);
	}

	/** Calls `fn` once after the next drawing, however often that is asked for. Returns what cancels it; it is dropped with its owner. */
	afterDraw(fn: () => void, owner?: object): () => void {
		return afterDraw.add(fn, owner);
	}

	private draw(): void {
		if (this.isAhead) return;
		try {
			currentRenderer()?.draw();
		} catch (error) {
			reportError(error, "Drawing");
		}
	}
}

export const loop = new FrameLoop();
