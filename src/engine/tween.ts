import { Component } from "./component";
import type { Easing } from "./easing";
import { frame } from "./frame";
import type { Vec2 } from "./geometry";
import { Node } from "./node";
import { isGone, Lease } from "./ownership";
import { reportError } from "./services";
import {
	BlinkStep,
	CallStep,
	CurveStep,
	MoveStep,
	ParallelStep,
	RepeatStep,
	running,
	SequenceStep,
	SetStep,
	type TweenStep,
	type TweenValues,
	WaitStep,
} from "./tween-steps";

const runs: TweenRun[] = [];

/** A started tween. */
class TweenRun extends Lease {
	isLive = true;
	private readonly startedInFrame = frame.number;

	constructor(
		owner: object,
		readonly target: object,
		private readonly step: TweenStep,
		private readonly settle: (isDone: boolean) => void,
	) {
		super(owner);
		step.begin();
	}

	end(isDone = false): void {
		if (!this.isLive) return;
		this.isLive = false;
		this.release();
		this.settle(isDone);
	}

	advance(dt: number): void {
		if (!this.isLive || this.startedInFrame === frame.number || isSuspended(this.owner!)) return;
		try {
			if (this.step.advance(dt, this, false) === running || !this.isLive) return;
			this.end(true);
		} catch (error) {
			this.end();
			reportError(error, "Tween");
		}
	}
}

function isSuspended(owner: object): boolean {
	if (owner instanceof Node) return !owner.activeInHierarchy;
	return owner instanceof Component && !owner.enabledInHierarchy;
}

/**
 * A chain of steps that changes an object over time. It plays from `start` on, lives with the node or component that owns
 * it, and waits while that is not active.
 */
export class Tween<T extends object = any> {
	private steps: TweenStep[] = [];
	private run: TweenRun | null = null;

	constructor(
		private readonly target: T,
		private readonly owner: object,
	) {}

	to(seconds: number, values: TweenValues<T>, options?: { easing?: Easing }): this {
		return this.add(new MoveStep(this.target, seconds, values, false, options?.easing));
	}

	by(seconds: number, values: TweenValues<T>, options?: { easing?: Easing }): this {
		return this.add(new MoveStep(this.target, seconds, values, true, options?.easing));
	}

	set(values: Partial<T> & { position?: Vec2 }): this {
		return this.add(new SetStep(this.target, values));
	}

	wait(seconds: number): this {
		return this.add(new WaitStep(this.target, seconds));
	}

	call(fn: () => void): this {
		return this.add(new CallStep(fn));
	}

	/** Other tweens one after another, each on its own target. */
	sequence(...tweens: Tween[]): this {
		return this.add(new SequenceStep(tweens.map((tween) => tween.toStep())));
	}

	/** Other tweens side by side, each on its own target. */
	parallel(...tweens: Tween[]): this {
		return this.add(new ParallelStep(tweens.map((tween) => tween.toStep())));
	}

	/** Plays `tween`, or else all steps so far, `times` times in all. */
	repeat(times: number, tween?: Tween): this {
		if (tween) return this.add(new RepeatStep(tween.toStep(), times));
		this.steps = [new RepeatStep(this.toStep(), times)];
		return this;
	}

	/** Plays `tween`, or else all steps so far, for ever; each call in it at most once per frame. */
	forever(tween?: Tween): this {
		return this.repeat(Number.POSITIVE_INFINITY, tween);
	}

	/** Flashes `times` times and ends opaque. */
	blink(times: number, seconds: number): this {
		return this.add(new BlinkStep(this.target, times, seconds));
	}

	/** Follows a cubic curve, given by two control points and its end, from where the target then is. */
	bezier(seconds: number, points: [Vec2, Vec2, Vec2], options?: { easing?: Easing }): this {
		return this.add(new CurveStep(this.target, seconds, points, options?.easing));
	}

	/** Answers at the end whether it got there: false when it was stopped, or its owner destroyed. */
	start(): Promise<boolean> {
		this.stop();
		return new Promise((resolve) => {
			this.run = new TweenRun(this.owner, this.target, this.toStep(), resolve);
			if (isGone(this.owner)) this.run.end();
			else runs.push(this.run);
		});
	}

	/** Ends it where it is; it calls nothing more. */
	stop(): void {
		this.run?.end();
		this.run = null;
	}

	private add(step: TweenStep): this {
		this.steps.push(step);
		return this;
	}

	private toStep(): TweenStep {
		return this.steps.length === 1 ? this.steps[0]! : new SequenceStep(this.steps);
	}
}

/** Changes `target` over time; the tween lives with `owner`, by default the target itself. */
export function tween<T extends object>(target: T, owner: Component | Node | T = target): Tween<T> {
	return new Tween(target, owner);
}

/** Stops the tweens that change `target`, and the numbers that run for it. */
export function stopTweens(target: object): void {
	for (const run of runs) {
		if (run.target === target || (run.target instanceof PlainNumber && run.owner === target)) run.end();
	}
}

/** @internal */
export function stopAllTweens(): void {
	for (const run of runs) run.end();
}

class PlainNumber {
	constructor(
		private current: number,
		private readonly onUpdate: (value: number) => void,
	) {}

	get value(): number {
		return this.current;
	}

	set value(value: number) {
		this.current = value;
		this.onUpdate(value);
	}
}

/** Runs a number from one value to another for `owner`, and starts at once. */
export function tweenNumber(
	owner: Component | Node,
	from: number,
	to: number,
	seconds: number,
	onUpdate: (value: number) => void,
	easing?: Easing,
): Tween {
	const running = tween(new PlainNumber(from, onUpdate), owner).to(seconds, { value: to }, { easing });
	running.start();
	return running;
}

export function advanceTweens(dt: number): void {
	const count = runs.length;
	for (let i = 0; i < count; i++) runs[i]!.advance(dt);
	let kept = 0;
	for (const run of runs) if (run.isLive) runs[kept++] = run;
	runs.length = kept;
}

export function tweenCount(): number {
	return runs.reduce((count, run) => count + (run.isLive ? 1 : 0), 0);
}
