import { isGone, Lease } from "./ownership";
import { reportError } from "./services";

class OneShot extends Lease {
	isLive = true;

	constructor(
		readonly fn: () => void,
		owner: object | undefined,
	) {
		super(owner);
	}

	end(): void {
		this.isLive = false;
		this.release();
	}
}

/** Functions to be called once at a certain point of the frame. What is added while they run waits for the next frame. */
export class OneShots {
	private waiting: OneShot[] = [];
	private running: OneShot[] = [];

	constructor(private readonly name: string) {}

	/** Returns what cancels it. It is dropped with its owner, who may ask for the same as often as he likes. */
	add(fn: () => void, owner?: object): () => void {
		let shot = this.waiting.find((other) => other.isLive && other.fn === fn && other.owner === owner);
		if (!shot) {
			shot = new OneShot(fn, owner);
			if (isGone(owner)) shot.end();
			else this.waiting.push(shot);
		}
		return () => shot.end();
	}

	clear(): void {
		for (const shot of this.waiting) shot.end();
		this.waiting.length = 0;
	}

	run(): void {
		if (this.waiting.length === 0) return;
		[this.running, this.waiting] = [this.waiting, this.running];
		for (const shot of this.running) {
			if (!shot.isLive) continue;
			shot.end();
			try {
				shot.fn.call(shot.owner);
			} catch (error) {
				reportError(error, this.name);
			}
		}
		this.running.length = 0;
	}
}
