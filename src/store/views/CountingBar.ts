import { Component, component, type Easing, type Label, ProgressBar, stopTweens, tween } from "../../engine";

/** A bar with "7/20" on it. When it moves, the number counts along. */
@component("CountingBar")
export class CountingBar extends Component {
	text!: Label;

	max = 1;
	private shown = 0;

	get value(): number {
		return this.shown;
	}

	set value(value: number) {
		this.shown = value;
		this.getComponent(ProgressBar)!.progress = Math.min(1, value / this.max);
		this.text.string = `${Math.ceil(value)}/${this.max}`;
	}

	/** Shows a value at once. */
	show(value: number, max: number): void {
		stopTweens(this);
		this.max = max;
		this.value = value;
	}

	/** Shows a full bar that says this. */
	fill(text: string): void {
		this.show(1, 1);
		this.text.string = text;
	}

	/** Moves from one value to another; settles when it has arrived. */
	move(from: number, to: number, max: number, seconds: number, easing?: Easing): Promise<void> {
		this.show(from, max);
		return tween<CountingBar>(this).to(seconds, { value: to }, { easing }).start();
	}
}
