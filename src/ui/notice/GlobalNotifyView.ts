import { Stage } from "../../core";
import { Component, component, type Label, type Node, tween, view } from "../../engine";

const SLIDE_SECONDS = 0.25;
/** How long a text stays: so long at least, and a second more for so many letters. */
const READ_SECONDS = 2;
const LETTERS_PER_SECOND = 20;
/** From the upper edge of the screen to the banner: below the counters, and below a boss's health and time. */
const DISTANCE_FROM_TOP = 188;

/** Two lines between the buttons at both sides of the main screen, or one from side to side. */
const COMPACT = { width: 368, height: 78, icon: 58, iconScale: 0.8 };
const FLAT = { width: 690, height: 46, icon: 44, iconScale: 0.55 };

/** Plays one text: the banner slides in, stays until it is read, slides out and emits "remove". */
@component("GlobalNotifyView")
export class GlobalNotifyView extends Component {
	icon!: Node;
	label!: Label;

	/** `foot`: how high above the foot of the screen it lies, flat; below the counters by default. */
	play(text: string, foot?: number): void {
		this.lay(foot === undefined ? COMPACT : FLAT);
		this.label.string = text;
		const { height } = view.visibleSize;
		const y =
			foot === undefined
				? height / 2 - view.safeArea.top - DISTANCE_FROM_TOP - this.node.height / 2
				: foot + this.node.height / 2 - height / 2;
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

	private lay({ width, height, icon, iconScale }: typeof COMPACT): void {
		this.node.setContentSize(width, height);
		this.icon.scale = iconScale;
		this.icon.x = (icon - width) / 2 + 6;
		const text = this.label.node;
		text.setContentSize(width - icon - 34, height - 14);
		text.x = icon / 2 - 4;
		this.label.wrapWidth = text.width;
	}
}
