import { Stage } from "../../core";
import { Component, component, type Label, type Node, stopTweens, tween, view } from "../../engine";

const SLIDE_SECONDS = 0.25;
const SLIDE = 30;
/** How long a text stays: so long at least, and a second more for so many letters. */
const READ_SECONDS = 2;
const LETTERS_PER_SECOND = 20;
/** From the upper edge of the screen to the banner: below the counters, and below a boss's health and time. */
const DISTANCE_FROM_TOP = 188;
/** Between two banners. */
const GAP = 4;

/** Two lines between the buttons at both sides of the main screen, or one above them. */
const COMPACT = { width: 368, height: 78, icon: 58, iconScale: 0.8, margin: 7 };
const FLAT = { width: 540, height: 36, icon: 36, iconScale: 0.45, margin: 3 };

/** Plays one text: the banner slides in, stays until it is read, slides out and emits "remove". */
@component("GlobalNotifyView")
export class GlobalNotifyView extends Component {
	icon!: Node;
	label!: Label;
	private isLeaving = false;

	/**
	 * `row`: how many others it stands below. `floor`: how far below the upper edge of the screen the first one ends, flat; by
	 * default it begins below the counters.
	 */
	play(text: string, row = 0, floor?: number): void {
		this.lay(floor === undefined ? COMPACT : FLAT);
		this.label.string = text;
		const { height } = this.node;
		const top = (floor === undefined ? DISTANCE_FROM_TOP : floor - height) + row * (height + GAP);
		const y = view.visibleSize.height / 2 - view.safeArea.top - top - height / 2;
		const seconds = READ_SECONDS + text.length / LETTERS_PER_SECOND;
		Stage.Instance.showStrip(2 * SLIDE_SECONDS + seconds);
		this.isLeaving = false;
		tween(this.node)
			.set({ y: y - SLIDE, opacity: 0 })
			.to(SLIDE_SECONDS, { y, opacity: 255 }, { easing: "backOut" })
			.wait(seconds)
			.call(() => this.leave())
			.start();
	}

	/** It leaves its place to a boss who enters, and to another fight. */
	override update(): void {
		if (Stage.Instance.isChanging && !this.isLeaving) this.leave();
	}

	private leave(): void {
		this.isLeaving = true;
		stopTweens(this.node);
		tween(this.node)
			.to(SLIDE_SECONDS, { y: this.node.y - SLIDE, opacity: 0 }, { easing: "sineIn" })
			.call(() => this.node.emit("remove", this))
			.start();
	}

	private lay({ width, height, icon, iconScale, margin }: typeof COMPACT): void {
		this.node.setContentSize(width, height);
		this.icon.scale = iconScale;
		this.icon.x = (icon - width) / 2 + 6;
		const text = this.label.node;
		text.setContentSize(width - icon - 34, height - 2 * margin);
		text.x = icon / 2 - 4;
		this.label.wrapWidth = text.width;
	}
}
