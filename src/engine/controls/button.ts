import type { SpriteFrame } from "../assets/asset";
import { Component } from "../component";
import type { Node } from "../node";
import { component } from "../registry";
import { isStillOn, type TouchEvent2D } from "../touch";
import { PressedFace, type PressLook, Squeeze } from "./press-look";

/** Why a button is shut: something is under way, the player can't pay, there is nothing to get (any more), it isn't open yet. */
export type ShutReason = "busy" | "dear" | "over" | "locked";

/**
 * Makes its node a thing to tap: the node emits "click", with the button, after all its listeners have heard the touch end.
 * Its touches don't reach the ancestors. While anybody has a reason to keep it shut, the node emits "refused" instead, with
 * what there is to say.
 */
@component("Button")
export class Button extends Component {
	transition: "scale" | "sprite" | "none" = "scale";
	/** The face shown while pressed, for the transition "sprite". */
	pressedSprite: SpriteFrame | null = null;
	/** The node that shows the press; without one, the button's own. */
	target: Node | null = null;
	/** Takes two quick taps for one: the second would undo the first, or do something else by now. */
	isOnce = false;

	/** What each reason says to a finger; most say nothing. */
	private readonly reasons = new Map<ShutReason, string>();
	/** The finger that presses it. */
	private finger: number | null = null;
	/** It was shut when the finger came. */
	private isRefused = false;
	private isDown = false;
	private look: PressLook | null = null;

	/** Whether nobody has a reason to keep it shut. */
	get interactable(): boolean {
		return this.reasons.size === 0;
	}

	/** Gives a reason to keep it shut, or takes that reason back; others stay. The look stays as it is. */
	shut(reason: ShutReason, isShut: boolean, why = ""): void {
		if (isShut) this.reasons.set(reason, why);
		else this.reasons.delete(reason);
	}

	/** Whether it is shut for this reason and no other. */
	isOnly(reason: ShutReason): boolean {
		return this.reasons.size === 1 && this.reasons.has(reason);
	}

	/** Two quick taps get one answer where the second would undo the first, or be refused what the first has just got. */
	answers({ isSecond }: TouchEvent2D): boolean {
		return !isSecond || (this.interactable && !this.isOnce);
	}

	override onEnable(): void {
		this.finger = null;
		this.isDown = false;
		this.node.on("touch-start", this.onTouchStart, this);
		this.node.on("touch-move", this.onTouchMove, this);
		this.node.on("touch-end", this.onTouchEnd, this);
		this.node.on("touch-cancel", this.onTouchCancel, this);
	}

	override onDisable(): void {
		this.node.targetOff(this);
		this.look?.reset();
	}

	/** What a tap does. */
	protected click(): void {
		this.node.emit("click", this);
	}

	private onTouchStart(event: TouchEvent2D): void {
		event.stop();
		if (this.finger !== null || !this.answers(event)) return;
		this.finger = event.id;
		this.isRefused = !this.interactable;
		if (this.isRefused) return;
		this.look?.reset();
		this.look = this.makeLook();
		this.show(true);
	}

	private onTouchMove(event: TouchEvent2D): void {
		event.stop();
		if (event.id === this.finger && !this.isRefused) this.show(isStillOn(this.node, event));
	}

	private onTouchEnd(event: TouchEvent2D): void {
		event.stop();
		if (event.id !== this.finger) return;
		this.letGo();
		const { isRefused } = this;
		event.followUp(() => {
			if (!this.enabledInHierarchy) return;
			if (isRefused) this.node.emit("refused", [...this.reasons.values()].find(Boolean) ?? "");
			else if (this.interactable) this.click();
		});
	}

	private onTouchCancel(event: TouchEvent2D): void {
		event.stop();
		if (event.id === this.finger) this.letGo();
	}

	private letGo(): void {
		this.finger = null;
		this.show(false);
	}

	private show(isDown: boolean): void {
		if (isDown === this.isDown) return;
		this.isDown = isDown;
		if (isDown) this.look?.press();
		else this.look?.release();
	}

	private makeLook(): PressLook | null {
		const node = this.target ?? this.node;
		if (this.transition === "scale") return new Squeeze(this, node);
		return this.transition === "sprite" && this.pressedSprite ? new PressedFace(node, this.pressedSprite) : null;
	}
}
