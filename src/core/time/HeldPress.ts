const FIRST_PAUSE = 0.5;
const INTERVAL = 0.1;
const SHORTEST_INTERVAL = 0.05;
const QUICKENING = 0.9;

/** Repeats something while a finger stays on a button, faster and faster. Who has the button passes on touches and frames. */
export class HeldPress {
	private isHeld = false;
	private secondsLeft = 0;
	private interval = INTERVAL;
	private attemptsAtFullSpeed = 0;

	/** `shortestInterval` is how fast it gets, in seconds. */
	constructor(
		private readonly attempt: (attemptsAtFullSpeed: number) => void,
		private readonly shortestInterval = SHORTEST_INTERVAL,
	) {}

	begin(): void {
		this.isHeld = true;
		this.secondsLeft = FIRST_PAUSE;
		this.interval = INTERVAL;
		this.attemptsAtFullSpeed = 0;
		this.attempt(0);
	}

	/** At most one attempt in a frame; what is left of its time counts for the next. */
	update(dt: number): void {
		if (!this.isHeld) return;
		this.secondsLeft -= dt;
		if (this.secondsLeft > 0) return;
		this.attempt(this.attemptsAtFullSpeed);
		this.secondsLeft += this.interval;
		if (this.interval > this.shortestInterval) this.interval *= QUICKENING;
		else this.attemptsAtFullSpeed++;
	}

	end(): void {
		this.isHeld = false;
	}
}
