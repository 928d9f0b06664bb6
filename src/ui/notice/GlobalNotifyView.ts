import { Stage } from "../../core";
import { Component, component, type Label, tween, view } from "../../engine";

const SLIDE_SECONDS = 0.25;
/** How long a text stays: so long at least, and a second more for so many letters. */
const READ_SECONDS = 2;
const LETTERS_PER_SECOND = 20;
/** From the upper edge of the screen to the banner: below the counters, and below a boss's health and time. */
const DISTANCE_FROM_TOP = 188;

/** Plays one text: the banner slides in, stays until it is read, slides out and emits "remove". */
@component("GlobalNotifyView")
export class GlobalNotifyView extends Component {
	label: Label | null = null;

	play(text: string): void {
		if (this.label) this.label.string = text;
		const y = view.visibleSize.height / 2 - view.safeArea.top - DISTANCE_FROM_TOP - this.node.height / 2;
		const away = { y: y - 30, opacity: 0 };
		const seconds = READ_SECONDS + text.length / LETTERS_PER_SECOND;
		Stage.Instance.showStrip(2 * SLIDE_SECONDS + seconds);
		tween(this.node)
			.set(away)
			.to(SLIDE_SECONDS, { y, opacity: 255 }, { easing: "backOut" })
			.wait(seconds)
			.to(SLIDE_SECONDS, away, { easing: "sineIn" })
			.call(() => this.node.emit("remove", this))
			.start();
	}
}
