import { Component, component, type TouchEvent2D, type Vec2 } from "../../engine";

export const DRAG_EVENTS = { Start: "drag-start", Move: "drag-move", End: "drag-end" } as const;

/** Lets a finger drag its node, which tells of it: each event carries this component and the touch. */
@component("Draggable")
export class Draggable extends Component {
	/** How far the finger must have moved before the node follows, in pixels. */
	dragThreshold = 1;
	/** Puts the node back when it is let go. */
	revertPos = false;

	private finger: number | null = null;
	private isDragging = false;
	private isFollowing = false;
	private origin: Vec2 = { x: 0, y: 0 };
	/** From the node to the finger. */
	private grip: Vec2 = { x: 0, y: 0 };

	override onEnable(): void {
		this.node.on("touch-start", this.onTouchStart, this);
		this.node.on("touch-move", this.onTouchMove, this);
		this.node.on("touch-end", this.onTouchEnd, this);
		this.node.on("touch-cancel", this.onTouchEnd, this);
	}

	override onDisable(): void {
		this.node.targetOff(this);
		this.letGo();
	}

	private onTouchStart(event: TouchEvent2D): void {
		if (this.finger !== null) return;
		this.finger = event.id;
		this.origin = { x: this.node.x, y: this.node.y };
		this.isFollowing = this.dragThreshold === 0;
		this.takeGrip(event);
	}

	private onTouchMove(event: TouchEvent2D): void {
		if (event.id !== this.finger) return;
		if (!this.isFollowing) {
			if (Math.hypot(event.x - event.startX, event.y - event.startY) < this.dragThreshold) return;
			this.isFollowing = true;
			this.takeGrip(event);
		}
		const place = this.toParent(event);
		this.node.setPosition(place.x - this.grip.x, place.y - this.grip.y);
		this.node.emit(this.isDragging ? DRAG_EVENTS.Move : DRAG_EVENTS.Start, this, event);
		this.isDragging = true;
	}

	private onTouchEnd(event: TouchEvent2D): void {
		if (event.id === this.finger) this.letGo(event);
	}

	private letGo(event?: TouchEvent2D): void {
		this.finger = null;
		if (!this.isDragging) return;
		this.isDragging = false;
		this.node.emit(DRAG_EVENTS.End, this, event);
		if (this.revertPos) this.node.setPosition(this.origin.x, this.origin.y);
	}

	private takeGrip(event: TouchEvent2D): void {
		const place = this.toParent(event);
		this.grip = { x: place.x - this.node.x, y: place.y - this.node.y };
	}

	private toParent({ x, y }: TouchEvent2D): Vec2 {
		return this.node.parent!.convertToNodeSpaceAR({ x, y });
	}
}
