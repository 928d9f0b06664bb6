interface TimedCallback {
	readonly id: number;
	readonly callback: () => void;
	readonly receiver: unknown;
	readonly time: number;
	readonly repeats: boolean;
	elapsed: number;
}

/** One state of a machine, with callbacks that are timed by its owner. */
export abstract class IState {
	private timed: TimedCallback[] = [];
	private lastId = 0;

	constructor(readonly id: number) {}

	abstract onEnter(argument?: unknown): void;
	abstract onUpdate(dt: number): void;
	abstract onExit(): void;

	/** Has `callback` called every `interval` seconds; answers an id for `clearInterval`. */
	setInterval(interval: number, callback: () => void, receiver?: unknown): number {
		return this.add(interval, callback, receiver, true);
	}

	/** Has `callback` called once after `delay` seconds, which must be more than 0. */
	setTimeout(delay: number, callback: () => void, receiver?: unknown): number {
		return this.add(delay, callback, receiver, false);
	}

	clearInterval(id: number): void {
		this.timed = this.timed.filter((one) => one.id !== id);
	}

	clearTimeout(id: number): void {
		this.clearInterval(id);
	}

	clearIntervals(): void {
		this.timed = [];
	}

	/** Lets time pass for the callbacks. */
	invokeIntervals(dt: number): void {
		if (this.timed.length === 0) return;
		const finished = new Set<number>();
		for (const one of this.timed) {
			one.elapsed += dt;
			if (one.elapsed < one.time || (!one.repeats && one.time <= 0)) continue;
			one.elapsed = 0;
			if (!one.repeats) finished.add(one.id);
			one.callback.call(one.receiver);
		}
		if (finished.size > 0) this.timed = this.timed.filter(({ id }) => !finished.has(id));
	}

	private add(time: number, callback: () => void, receiver: unknown, repeats: boolean): number {
		this.timed.push({ id: ++this.lastId, callback, receiver, time, repeats, elapsed: 0 });
		return this.lastId;
	}
}
