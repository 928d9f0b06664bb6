/*
 * Advances tweens by handing time from step to step. `begin` must come before each run, and
 * `advance` then uses up what it needs and answers either `running` or the time left over, which
 * the next step gets in the same frame. Timed steps turn their elapsed seconds into a progress
 * that their subclasses apply to the target; others act at once and pass all the time on.
 * Sequences, parallels and repeats hold further steps and stop as soon as the play is no longer
 * live.
 */
import { type Easing, easings } from "./easing";
import { frame } from "./frame";
import type { Vec2 } from "./geometry";

/** `advance` answers this while a step is not finished; a finished one answers the time it left over. */
export const running = -1;

/** What the steps of a playing tween know about it. A step may end it, and then none goes on. */
export interface TweenPlay {
	/**
	 * Containers ask this after each inner `advance`, because a called function may have ended the
	 * tween.
	 */
	readonly isLive: boolean;
}

/** One part of a tween. Its plan is fixed; `begin` readies it for another run. */
export interface TweenStep {
	begin(): void;
	/** `isEndless`: it runs inside a loop without end. */
	advance(dt: number, play: TweenPlay, isEndless: boolean): number;
}

/** Numbers and "#RRGGBB" colours by the names of the target's properties. */
export type TweenValues<T> = {
	[K in keyof T]?: T[K] extends number ? number : T[K] extends string ? string : never;
} & {
	position?: Vec2;
};

abstract class TimedStep implements TweenStep {
	private elapsed = 0;

	constructor(
		protected readonly target: any,
		private readonly seconds: number,
		easing: Easing = "linear",
	) {
		this.ease = easings[easing];
	}

	private readonly ease: (t: number) => number;

	begin(): void {
		this.elapsed = 0;
		this.prepare();
	}

	/**
	 * A step of 1 second that stands at 0.98 and gets 0.05 applies progress 1 and answers about
	 * 0.03. A step of 0 seconds is done at once, so the division by `seconds` never meets it.
	 */
	advance(dt: number): number {
		this.elapsed += dt;
		const left = this.elapsed - this.seconds;
		// Sums of frame times miss round numbers by a hair.
		const isDone = left >= -1e-6;
		this.apply(isDone ? 1 : this.ease(this.elapsed / this.seconds), isDone);
		// Within the tolerance `left` may be slightly negative, and leftovers must not be:
		// negative numbers are kept for `running`.
		return isDone ? Math.max(0, left) : running;
	}

	protected prepare(): void {}
	protected apply(_progress: number, _isDone: boolean): void {}
}

export class WaitStep extends TimedStep {}

/** Moves properties to values, or by them. */
export class MoveStep extends TimedStep {
	private readonly tracks: Track[];

	constructor(target: object, seconds: number, values: object, isRelative: boolean, easing?: Easing) {
		super(target, seconds, easing);
		const { position, ...others } = values as { position?: Vec2 };
		// `position` is spread last and becomes plain tracks for its members, which win over
		// others of the same name. Colours have no relative form, so `isRelative` reaches only
		// numbers.
		this.tracks = Object.entries({ ...others, ...position }).map(([key, value]) =>
			typeof value === "string" ? new ColourTrack(key, value) : new NumberTrack(key, value as number, isRelative),
		);
	}

	/**
	 * Start values are read at each run, not when the step is made. That is why a relative move by
	 * 10, repeated three times, ends 30 further on.
	 */
	protected override prepare(): void {
		for (const track of this.tracks) track.begin(this.target);
	}

	protected override apply(progress: number): void {
		for (const track of this.tracks) track.apply(this.target, progress);
	}
}

interface Track {
	begin(target: any): void;
	apply(target: any, progress: number): void;
}

class NumberTrack implements Track {
	private from = 0;
	private to = 0;

	constructor(
		private readonly key: string,
		private readonly value: number,
		private readonly isRelative: boolean,
	) {}

	begin(target: any): void {
		this.from = target[this.key];
		this.to = this.isRelative ? this.from + this.value : this.value;
	}

	apply(target: any, progress: number): void {
		// The end value is written as it is, free of rounding. An easing that leaves the range
		// from 0 to 1 carries the property past its ends.
		target[this.key] = progress === 1 ? this.to : this.from + (this.to - this.from) * progress;
	}
}

class ColourTrack implements Track {
	private from = 0;
	private readonly to: number;

	constructor(
		private readonly key: string,
		private readonly value: string,
	) {
		this.to = parseColour(value);
	}

	begin(target: any): void {
		this.from = parseColour(target[this.key]);
	}

	apply(target: any, progress: number): void {
		// The last write is the given text itself, not one put together from numbers.
		target[this.key] = progress === 1 ? this.value : mixColours(this.from, this.to, progress);
	}
}

function parseColour(text: string): number {
	// Text that is no hexadecimal number counts as 0, which is black.
	return Number.parseInt(text.replace("#", "").slice(0, 6), 16) || 0;
}

/**
 * Mixes each channel on its own. From #000000 to #FF8000 at 0.5, the parts are 128, 64 and 0,
 * which gives "#804000".
 */
function mixColours(from: number, to: number, progress: number): string {
	let mixed = 0;
	for (let shift = 16; shift >= 0; shift -= 8) {
		const start = (from >> shift) & 255;
		const part = Math.round(start + (((to >> shift) & 255) - start) * progress);
		// An easing that overshoots could push a part out of its 8 bits and into the neighbouring
		// channel.
		mixed |= Math.max(0, Math.min(255, part)) << shift;
	}
	return `#${mixed.toString(16).padStart(6, "0").toUpperCase()}`;
}

/** Follows a cubic curve from where the target is. */
export class CurveStep extends TimedStep {
	private fromX = 0;
	private fromY = 0;

	constructor(
		target: object,
		seconds: number,
		private readonly points: readonly [Vec2, Vec2, Vec2],
		easing?: Easing,
	) {
		super(target, seconds, easing);
	}

	protected override prepare(): void {
		this.fromX = this.target.x;
		this.fromY = this.target.y;
	}

	protected override apply(t: number): void {
		const target = this.target;
		const [a, b, end] = this.points;
		const x = cubic(this.fromX, a.x, b.x, end.x, t);
		const y = cubic(this.fromY, a.y, b.y, end.y, t);
		// A target with `setPosition` gets both coordinates in one call.
		if (target.setPosition) target.setPosition(x, y);
		else {
			target.x = x;
			target.y = y;
		}
	}
}

/**
 * A cubic Bézier in one dimension; the four weights add up to 1. From 0 to 10 with a = 0 and b =
 * 10, the middle is 3.75 + 1.25 = 5.
 */
function cubic(from: number, a: number, b: number, to: number, t: number): number {
	const rest = 1 - t;
	return rest ** 3 * from + 3 * rest * rest * t * a + 3 * rest * t * t * b + t ** 3 * to;
}

/** Flashes a number of times and ends opaque. */
export class BlinkStep extends TimedStep {
	constructor(
		target: object,
		private readonly times: number,
		seconds: number,
	) {
		super(target, seconds);
	}

	protected override apply(progress: number, isDone: boolean): void {
		// With `times` = 2 the target is hidden up to 0.25, shown up to 0.5, hidden up to 0.75 and
		// shown to the end. At progress 1 the remainder would be 0 again and hide it, hence
		// `isDone`.
		this.target.opacity = isDone || (progress * this.times) % 1 >= 0.5 ? 255 : 0;
	}
}

export class SetStep implements TweenStep {
	constructor(
		private readonly target: object,
		private readonly values: { position?: Vec2 },
	) {}

	begin(): void {}

	advance(dt: number): number {
		const { position, ...others } = this.values;
		Object.assign(this.target, others, position);
		return dt;
	}
}

export class CallStep implements TweenStep {
	private lastFrame = -1;

	constructor(private readonly fn: () => void) {}

	/**
	 * Leaves `lastFrame` alone: a loop begins this step anew each round, and clearing it would
	 * undo the limit of one call per frame.
	 */
	begin(): void {}

	advance(dt: number, _play: TweenPlay, isEndless: boolean): number {
		// In an endless loop a second call within one frame waits for the next one. This also ends
		// the loop's work for the current frame.
		if (isEndless && this.lastFrame === frame.number) return running;
		this.lastFrame = frame.number;
		this.fn();
		return dt;
	}
}

export class SequenceStep implements TweenStep {
	private at = 0;

	constructor(private readonly steps: readonly TweenStep[]) {}

	begin(): void {
		this.at = 0;
		this.steps[0]?.begin();
	}

	advance(dt: number, play: TweenPlay, isEndless: boolean): number {
		let left = dt;
		while (this.at < this.steps.length) {
			// After a wait of 0.1, a frame of 0.15 leaves 0.05, which the next step uses right
			// away.
			left = this.steps[this.at]!.advance(left, play, isEndless);
			if (left === running || !play.isLive) return running;
			this.at++;
			// Begun only when the one before has finished, so that it reads the values which that
			// one left behind.
			this.steps[this.at]?.begin();
		}
		return left;
	}
}

/** Runs steps side by side and ends with the longest. */
export class ParallelStep implements TweenStep {
	private readonly isDone: boolean[];
	private left = 0;

	constructor(private readonly steps: readonly TweenStep[]) {
		this.isDone = steps.map(() => false);
	}

	begin(): void {
		this.isDone.fill(false);
		for (const step of this.steps) step.begin();
	}

	advance(dt: number, play: TweenPlay, isEndless: boolean): number {
		this.left = dt;
		let isRunning = false;
		for (let i = 0; i < this.steps.length; i++) {
			if (this.isDone[i]) continue;
			const left = this.steps[i]!.advance(dt, play, isEndless);
			if (!play.isLive) return running;
			if (left === running) isRunning = true;
			else {
				this.isDone[i] = true;
				// Each step gets the full `dt`, so the one that finished last has the least left
				// over: of 0.08 and 0.03, 0.03 goes on.
				this.left = Math.min(this.left, left);
			}
		}
		return isRunning ? running : this.left;
	}
}

export class RepeatStep implements TweenStep {
	private done = 0;

	constructor(
		private readonly step: TweenStep,
		private readonly times: number,
	) {}

	begin(): void {
		this.done = 0;
		this.step.begin();
	}

	advance(dt: number, play: TweenPlay, isEndless: boolean): number {
		const isForever = this.times === Number.POSITIVE_INFINITY;
		let left = dt;
		// With `times` = 0 nothing is run, and all the time is passed on.
		while (this.done < this.times) {
			const before = left;
			// Steps at any depth below learn that they are in an endless loop, even if a finite
			// repeat lies between.
			left = this.step.advance(left, play, isEndless || isForever);
			if (left === running || !play.isLive) return running;
			this.done++;
			if (this.done < this.times) this.step.begin();
			// A round that takes no time would never let go of the frame.
			if (isForever && left === before) return running;
		}
		return left;
	}
}
