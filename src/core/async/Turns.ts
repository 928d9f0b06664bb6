/** Who changes what others change, too, waits here for a turn: two at once would tear a battlefield, or a mine. */
export class Turns {
	private last: Promise<unknown> = Promise.resolve();
	private open = 0;

	/** `onIdle` is called whenever the last one is through. */
	constructor(private readonly onIdle = () => {}) {}

	get isBusy(): boolean {
		return this.open > 0;
	}

	/** Another one waits for the one under way. */
	get isAwaited(): boolean {
		return this.open > 1;
	}

	/** Takes the steps at once, or when those before are through. Fails as they fail. */
	run<T>(steps: () => Promise<T>): Promise<T> {
		const turn = this.open++ === 0 ? steps() : this.last.then(steps);
		this.last = turn.then(this.leave, this.leave);
		return turn;
	}

	private readonly leave = () => {
		if (--this.open === 0) this.onIdle();
	};
}
