/** Sums of frame times miss round numbers by a hair; a clip must not end one frame later for that. */
const HAIR = 1e-6;

/** The time of a playing clip. It alone decides when the clip ends, whether or not anything is drawn. */
export class ClipClock {
	time = 0;
	/** Stays for all later clips. */
	timeScale = 1;
	paused = false;

	private isRunning = false;
	private isLooping = false;
	/** Tells whether a completion listener has begun another clip. */
	private startCount = 0;

	get running(): boolean {
		return this.isRunning;
	}

	start(loop: boolean): void {
		this.time = 0;
		this.isRunning = true;
		this.isLooping = loop;
		this.startCount++;
	}

	stop(): void {
		this.isRunning = false;
	}

	/** Calls `onEnd` at the end of every loop. A clip without length ends at once. */
	advance(dt: number, length: number, onEnd: () => void): void {
		if (!this.isRunning || this.paused) return;
		const started = this.startCount;
		this.time += dt * this.timeScale;
		while (this.isRunning && !this.paused && this.time >= length - HAIR) {
			if (this.isLooping) this.time = Math.max(0, this.time - length);
			else {
				this.time = length;
				this.isRunning = false;
			}
			onEnd();
			if (this.startCount !== started || length <= 0) return;
		}
	}
}
