import { Component } from "../component";
import { component } from "../registry";
import { hearsTouches, isStillOn, type TouchEvent2D } from "../touch";
import { Button } from "./button";

/**
 * Knows how long a finger stays on its node, which emits "hold-start" and "hold-end". A hold also ends when the finger leaves
 * the node, and coming back doesn't resume it. A `Button` on the same node must be open, or just too dear: then whoever
 * hears the hold says what is missing.
 */
@component("HoldButton")
export class HoldButton extends Component {
	private finger: number | null = null;

	get isHeld(): boolean {
		return this.finger !== null;
	}

	/** Ends the hold, though the finger may still be there. */
	letGo(): void {
		if (this.finger === null) return;
		this.finger = null;
		this.node.emit("hold-end", this);
	}

	override onEnable(): void {
		this.finger = null;
		this.node.on("touch-start", this.onTouchStart, this);
		this.node.on("touch-move", this.onTouchMove, this);
		this.node.on("touch-end", this.onTouchLeave, this);
		this.node.on("touch-cancel", this.onTouchLeave, this);
	}

	override onDisable(): void {
		this.node.targetOff(this);
		this.letGo();
	}

	/** A resting finger sends no news of a button that was locked, or of a view that closes. */
	override update(): void {
		if (this.finger !== null && !this.isPressable) this.letGo();
	}

	private get isPressable(): boolean {
		const button = this.getComponent(Button);
		return (!button || button.interactable || button.isOnly("dear")) && hearsTouches(this.node);
	}

	private onTouchStart(event: TouchEvent2D): void {
		if (this.finger !== null || !this.isPressable || this.getComponent(Button)?.answers(event) === false) return;
		this.finger = event.id;
		this.node.emit("hold-start", this);
	}

	private onTouchMove(event: TouchEvent2D): void {
		if (event.id === this.finger && !isStillOn(this.node, event)) this.letGo();
	}

	private onTouchLeave(event: TouchEvent2D): void {
		if (event.id === this.finger) this.letGo();
	}
}
