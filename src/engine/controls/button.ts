import type { SpriteFrame } from "../assets/asset";
import { Component } from "../component";
import type { Node } from "../node";
import { component } from "../registry";
import { isStillOn, type TouchEvent2D } from "../touch";
import { PressedFace, type PressLook, Squeeze } from "./press-look";

/**
 * Makes its node a thing to tap: the node emits "click", with the button, after all its listeners have heard the touch end.
 * Its touches don't reach the ancestors.
 */
@component("Button")
export class Button extends Component {
	/** Off: taps have no effect, though the node still hears its touches. The look stays as it is. */
	interactable = true;
	transition: "scale" | "sprite" | "none" = "scale";
	/** The face shown while pressed, for the transition "sprite". */
	pressedSprite: SpriteFrame | null = null;
	/** The node that shows the press; without one, the button's own. */
	target: Node | null = null;

	/** The finger that presses it. */
	private finger: number | null = null;
	private isDown = false;
	private look: PressLook | null = null;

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
		if (this.finger !== null || !this.interactable) return;
		this.finger = event.id;
		this.look?.reset();
		this.look = this.makeLook();
		this.show(true);
	}

	private onTouchMove(event: TouchEvent2D): void {
		event.stop();
		if (event.id === this.finger) this.show(isStillOn(this.node, event));
	}

	private onTouchEnd(event: TouchEvent2D): void {
		event.stop();
		if (event.id !== this.finger) return;
		this.letGo();
		event.followUp(() => {
			if (this.enabledInHierarchy && this.interactable) this.click();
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
