import type { Node } from "../../engine";

const OPEN_SECONDS = 0.1;
const CLOSE_SECONDS = 0.12;

enum Phase {
	Idle,
	Open,
	Stay,
	Close,
}

/** What a strip does beside growing and shrinking. */
export interface StripContent {
	staySeconds: number;
	/** The strip is fully open. */
	show(): void;
	/** The strip is about to shut. */
	hide(): void;
	/** The strip has shut. */
	done(): void;
}

/** The life of a message strip: its height grows open, stays, and shrinks shut. */
export class StripTimeline {
	/** Height of the open strip; may change while it is open. */
	fullHeight: number;
	private phase = Phase.Idle;
	private seconds = 0;

	constructor(
		private readonly strip: Node,
		private readonly content: StripContent,
	) {
		this.fullHeight = strip.height;
	}

	start(): void {
		this.strip.height = 0;
		this.enter(Phase.Open);
	}

	update(dt: number): void {
		if (this.phase === Phase.Idle) return;
		this.seconds += dt;
		if (this.phase === Phase.Open) {
			this.strip.height = this.fullHeight * Math.min(1, this.seconds / OPEN_SECONDS);
			if (this.seconds < OPEN_SECONDS) return;
			this.enter(Phase.Stay);
			this.content.show();
		} else if (this.phase === Phase.Stay) {
			this.strip.height = this.fullHeight;
			if (this.seconds < this.content.staySeconds) return;
			this.enter(Phase.Close);
			this.content.hide();
		} else {
			this.strip.height = this.fullHeight * Math.max(0, 1 - this.seconds / CLOSE_SECONDS);
			if (this.seconds < CLOSE_SECONDS) return;
			this.enter(Phase.Idle);
			this.content.done();
		}
	}

	private enter(phase: Phase): void {
		this.phase = phase;
		this.seconds = 0;
	}
}
