import {
	Component,
	component,
	dragOrigin,
	type FingerPlace,
	setTouchTaker,
	type TouchEvent2D,
	type TouchTaker,
	type Vec2,
} from "../../engine";

export const DRAG_EVENTS = { Start: "drag-start", Move: "drag-move", End: "drag-end" } as const;

/**
 * Lets a finger drag its node, which tells of it: each event carries this component. A button that the finger has pressed
 * meanwhile is let go, and not tapped.
 */
@component("Draggable")
export class Draggable extends Component implements TouchTaker {
	/** How far the finger must have moved before the node follows, in pixels. */
	dragThreshold = 1;
	/** Puts the node back when it is let go. */
	revertPos = false;

	private finger: number | null = null;
	private isDragging = false;
	private origin: Vec2 = { x: 0, y: 0 };
	/** From the node to the finger. */
	private grip: Vec2 = { x: 0, y: 0 };

	override onEnable(): void {
		setTouchTaker(this.node, this);
	}

	override onDisable(): void {
		setTouchTaker(this.node, null);
		this.letGo();
	}

	touchBegan({ id }: TouchEvent2D): void {
		this.finger ??= id;
	}

	wantsTouch({ id, x, y, startX, startY }: TouchEvent2D): boolean {
		return id === this.finger && Math.hypot(x - startX, y - startY) >= this.dragThreshold;
	}

	touchMoved(event: TouchEvent2D): void {
		if (event.id !== this.finger) return;
		if (!this.isDragging) this.takeGrip(dragOrigin(event, this.dragThreshold));
		const { x, y } = this.toParent(event);
		this.node.setPosition(x - this.grip.x, y - this.grip.y);
		this.node.emit(this.isDragging ? DRAG_EVENTS.Move : DRAG_EVENTS.Start, this);
		this.isDragging = true;
	}

	touchLeft({ id }: FingerPlace): void {
		if (id === this.finger) this.letGo();
	}

	private takeGrip(finger: Vec2): void {
		const { x, y } = this.toParent(finger);
		this.origin = { x: this.node.x, y: this.node.y };
		this.grip = { x: x - this.node.x, y: y - this.node.y };
	}

	private letGo(): void {
		this.finger = null;
		if (!this.isDragging) return;
		this.isDragging = false;
		this.node.emit(DRAG_EVENTS.End, this);
		if (this.revertPos) this.node.setPosition(this.origin.x, this.origin.y);
	}

	private toParent({ x, y }: Vec2): Vec2 {
		return this.node.parent!.convertToNodeSpaceAR({ x, y });
	}
}
