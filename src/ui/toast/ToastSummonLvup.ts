/*
 * Shows a step between two levels with an optional message, and keeps its own clock instead of a
 * timeline. Enabling resets the clock and fades the strip in; after two seconds it emits "remove"
 * for a listener to act on.
 */
import { Language } from "../../core";
import { Component, component, type RichText, tween } from "../../engine";

const FADE_SECONDS = 0.1;
const SHOW_SECONDS = 2;

/** Tells that a summon has reached a new level, and which quality it can now draw. */
@component("ToastSummonLvup")
export class ToastSummonLvup extends Component {
	messageLabel: RichText | null = null;
	preLvLabel: RichText | null = null;
	nextLvLabel: RichText | null = null;
	private seconds = 0;
	private closing = false;

	override onEnable(): void {
		this.seconds = 0;
		this.closing = false;
		this.node.opacity = 0;
		tween(this.node).to(FADE_SECONDS, { opacity: 255 }).start();
	}

	/**
	 * The frame that reaches the limit only sets `closing`; the next one emits "remove".
	 */
	override lateUpdate(dt: number): void {
		if (this.closing) {
			this.node.emit("remove", this);
			return;
		}
		this.seconds += dt;
		this.closing = this.seconds >= SHOW_SECONDS;
	}

	setLevel(previous: number, next: number, message?: string): void {
		if (this.preLvLabel) this.preLvLabel.string = `${Language.Instance.getLangByID("LevelUp")} ${previous}`;
		if (this.nextLvLabel) this.nextLvLabel.string = `${next}`;
		if (!this.messageLabel) return;
		this.messageLabel.string = message ?? "";
		// An empty message counts as none. The node is switched on again by a later call that has
		// a text.
		this.messageLabel.node.active = !!message;
	}
}
