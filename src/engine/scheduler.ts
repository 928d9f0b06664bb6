import type { Component } from "./component";
import { frame } from "./frame";
import { isGone, Lease, leasesOf } from "./ownership";
import { reportError } from "./services";

type TimerFunction = (elapsed: number) => void;

/** Sums of frame times miss round numbers by a hair; a timer must not wait one more frame for that. */
const hair = 1e-6;

const timers: Timer[] = [];

/** How late the timer is that fires right now: a timer made inside its callback starts that much earlier. */
let lateness = 0;

class Timer extends Lease {
	isLive = true;
	elapsed = 0;
	readonly repeats: boolean;
	readonly madeInFrame = frame.number;

	constructor(
		override readonly owner: Component,
		readonly fn: TimerFunction,
		readonly interval: number,
		public firingsLeft: number,
		public remaining: number,
	) {
		super(owner);
		this.repeats = firingsLeft > 1;
	}

	end(): void {
		this.isLive = false;
		this.release();
	}

	advance(dt: number): void {
		const waitsForAnyFrame = this.remaining <= 0;
		this.remaining -= dt;
		this.elapsed += dt;
		if (this.remaining > hair) return;
		const elapsed = this.elapsed;
		lateness = waitsForAnyFrame ? 0 : -this.remaining;
		this.elapsed = 0;
		// One firing per frame at most: what a slow frame missed altogether is dropped, a part of an interval is kept.
		this.remaining = Math.max(0, this.interval - lateness);
		if (--this.firingsLeft <= 0) this.end();
		try {
			this.fn.call(this.owner, elapsed);
		} catch (error) {
			reportError(error, "Timer");
		} finally {
			lateness = 0;
		}
	}
}

export function schedule(owner: Component, fn: TimerFunction, interval: number, count: number, delay: number): void {
	if (isGone(owner) || count <= 0) return;
	for (const lease of leasesOf(owner)) {
		if (lease instanceof Timer && lease.fn === fn && lease.repeats) lease.end();
	}
	timers.push(new Timer(owner, fn, interval, count, delay - lateness));
}

export function unschedule(owner: Component, fn: TimerFunction): void {
	for (const lease of leasesOf(owner)) {
		if (lease instanceof Timer && lease.fn === fn) lease.end();
	}
}

export function unscheduleAll(owner: Component): void {
	for (const lease of leasesOf(owner)) {
		if (lease instanceof Timer) lease.end();
	}
}

/** Lets time pass for the timers whose components are enabled, in the order in which they were made. */
export function advanceTimers(dt: number): void {
	const count = timers.length;
	for (let i = 0; i < count; i++) {
		const timer = timers[i]!;
		if (timer.isLive && timer.owner._isRunning && timer.madeInFrame !== frame.number) timer.advance(dt);
	}
	let kept = 0;
	for (const timer of timers) if (timer.isLive) timers[kept++] = timer;
	timers.length = kept;
}

/** Also of components that were taken out of the scene, and only forgotten. */
export function endAllTimers(): void {
	for (const timer of timers) if (timer.isLive) timer.end();
}

export function timerCount(): number {
	return timers.reduce((count, timer) => count + (timer.isLive ? 1 : 0), 0);
}
