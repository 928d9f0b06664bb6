import { Component, component, type Node, type TouchEvent2D, type Vec2 } from "../../engine";

/** The map's side in design pixels. */
const MAP_SIZE = 2400;
/** How much of the fingers' pinch the map follows. */
const PINCH = 0.6;

/**
 * Lets one finger move a large map and two fingers zoom it. No edge of the map ever comes into view. Two fingers need
 * `touch.multiTouch`.
 */
@component("UIMapCtr")
export class UIMapCtr extends Component {
	/** The node that takes the touches; as large as the view. */
	mapContent!: Node;
	/** The map itself, a child of the content. */
	target!: Node;

	private canTouch = true;
	private readonly fingers = new Map<number, Vec2>();

	override onEnable(): void {
		this.mapContent.on("touch-start", this.onTouchStart, this);
		this.mapContent.on("touch-move", this.onTouchMove, this);
		this.mapContent.on("touch-end", this.onTouchEnd, this);
		this.mapContent.on("touch-cancel", this.onTouchEnd, this);
		this.setMapScale(this.getMapScale());
	}

	override onDisable(): void {
		this.mapContent.targetOff(this);
		this.fingers.clear();
	}

	setCanTouch(canTouch: boolean): void {
		this.canTouch = canTouch;
	}

	/** The scale at which the map just fills the view. */
	getMinScale(): number {
		return Math.max(this.mapContent.width, this.mapContent.height) / MAP_SIZE;
	}

	getMapScale(): number {
		return this.target.scale;
	}

	setMapScale(scale: number): void {
		this.target.scale = this.allowed(scale);
		this.keepInView();
	}

	private onTouchStart(event: TouchEvent2D): void {
		this.fingers.set(event.id, { x: event.x, y: event.y });
	}

	private onTouchMove(event: TouchEvent2D): void {
		const before = this.fingers.get(event.id);
		if (!before) return;
		const other = [...this.fingers].find(([id]) => id !== event.id)?.[1];
		this.fingers.set(event.id, { x: event.x, y: event.y });
		if (!this.canTouch) return;
		if (other) this.pinch(before, event, other);
		else this.moveBy(event.x - before.x, event.y - before.y);
	}

	private onTouchEnd(event: TouchEvent2D): void {
		this.fingers.delete(event.id);
		this.keepInView();
	}

	private moveBy(x: number, y: number): void {
		const { target } = this;
		target.setPosition(target.x + x, target.y + y);
		this.keepInView();
	}

	/** Zooms along the axis on which the fingers are farther apart. What lies between them stays there. */
	private pinch(before: Vec2, now: Vec2, other: Vec2): void {
		const isWide = Math.abs(now.x - other.x) > Math.abs(now.y - other.y);
		const apart = (finger: Vec2) => Math.abs(isWide ? finger.x - other.x : finger.y - other.y);
		const distance = apart(now);
		if (distance === 0) return;
		const middle = { x: (now.x + other.x) / 2, y: (now.y + other.y) / 2 };
		const { target } = this;
		const held = target.convertToNodeSpaceAR(middle);
		target.scale = this.allowed(((distance + PINCH * (distance - apart(before))) / distance) * target.scale);
		const place = target.parent!.convertToNodeSpaceAR(middle);
		target.setPosition(place.x - held.x * target.scale, place.y - held.y * target.scale);
		this.keepInView();
	}

	private allowed(scale: number): number {
		return Math.max(this.getMinScale(), Math.min(scale, 1));
	}

	/** Pushes the map back where an edge would leave a gap. */
	private keepInView(): void {
		const { target, mapContent } = this;
		const x = within(target.x, target.width * target.scale, target.anchorX, mapContent.width, mapContent.anchorX);
		const y = within(target.y, target.height * target.scale, target.anchorY, mapContent.height, mapContent.anchorY);
		target.setPosition(x, y);
	}
}

/** The nearest place at which something covers its window on one axis. */
function within(place: number, length: number, anchor: number, room: number, roomAnchor: number): number {
	const highest = length * anchor - room * roomAnchor;
	const lowest = room * (1 - roomAnchor) - length * (1 - anchor);
	return Math.max(lowest, Math.min(place, highest));
}
