import { Component, component, type Easing, easings, type Label, ProgressBar } from "../../engine";

/** A stretch of the bar's way. */
export interface Leg {
	readonly from: number;
	readonly to: number;
	readonly max: number;
	readonly seconds: number;
	readonly easing?: Easing;
	/** Stands on the bar in place of the number. */
	readonly text?: string;
	/** What has come true when the bar is there, such as a new level. */
	readonly reached?: () => void;
}

/** A bar with "7/20" on it. When it moves, the number counts along. */
@component("CountingBar")
export class CountingBar extends Component {
	text!: Label;

	max = 1;
	private shown = 0;
	/** What lies ahead; the first is under way. */
	private way: Leg[] = [];
	private elapsed = 0;

	get value(): number {
		return this.shown;
	}

	set value(value: number) {
		this.shown = value;
		this.getComponent(ProgressBar)!.progress = Math.min(1, value / this.max);
		this.text.string = `${Math.ceil(value)}/${this.max}`;
	}

	/** Shows a value at once, and forgets what lay ahead. */
	show(value: number, max: number): void {
		this.way = [];
		this.max = max;
		this.value = value;
	}

	/** Shows a full bar that says this. */
	fill(text: string): void {
		this.show(1, 1);
		this.text.string = text;
	}

	/** Moves on, one leg after another. A way that was under way counts as gone: all that it would have reached is true now. */
	follow(way: readonly Leg[]): void {
		const skipped = this.way;
		this.way = [];
		for (const { reached } of skipped) reached?.();
		this.way = [...way];
		this.elapsed = 0;
		if (way[0]) this.draw(way[0], 0);
	}

	override update(dt: number): void {
		this.elapsed += dt;
		let leg = this.way[0];
		while (leg && this.elapsed >= leg.seconds) {
			this.elapsed -= leg.seconds;
			this.draw(leg, 1);
			this.way.shift();
			leg.reached?.();
			leg = this.way[0];
		}
		if (leg) this.draw(leg, this.elapsed / leg.seconds);
	}

	private draw({ from, to, max, easing = "linear", text }: Leg, share: number): void {
		this.max = max;
		this.value = from + (to - from) * easings[easing](share);
		if (text) this.text.string = text;
	}
}
