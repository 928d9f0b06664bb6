import {
	Component,
	component,
	type FingerPlace,
	type Node,
	setTouchTaker,
	type TouchEvent2D,
	type TouchTaker,
	type Vec2,
} from "../../engine";

/** The map's side in design pixels. */
const MAP_SIZE = 2400;
/** How much of the fingers' pinch the map follows. */
const PINCH = 0.6;

/** A finger that moves less than this taps what stands on the map. */
const DRAG = 12;

/**
 * Lets one finger move a large map and two fingers zoom it, also where something stands on it that can be tapped. No edge of
 * the map ever comes into view. Two fingers need `touch.multiTouch`.
 */
@component("UIMapCtr")
export class UIMapCtr extends Component implements TouchTaker {
	/** The node that takes the touches; as large as the view. */
	mapContent!: Node;
	/** The map itself, a child of the content. */
	target!: Node;

	private canTouch = true;
	private readonly fingers = new Map<number, Vec2>();

	override onEnable(): void {
		setTouchTaker(this.mapContent, this);
		this.setMapScale(this.getMapScale());
	}

	override onDisable(): void {
		setTouchTaker(this.mapContent, null);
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

	touchBegan({ id, x, y }: TouchEvent2D): void {
		this.fingers.set(id, { x, y });
	}

	wantsTouch({ x, y, startX, startY }: TouchEvent2D): boolean {
		return this.canTouch && (this.fingers.size > 1 || Math.hypot(x - startX, y - startY) >= DRAG);
	}

	touchMoved({ id, x, y }: TouchEvent2D): void {
		const before = this.fingers.get(id);
		if (!before) return;
		const other = [...this.fingers].find(([finger]) => finger !== id)?.[1];
		this.fingers.set(id, { x, y });
		if (!this.canTouch) return;
		if (other) this.pinch(before, { x, y }, other);
		else this.moveBy(x - before.x, y - before.y);
	}

	touchLeft({ id }: FingerPlace): void {
		this.fingers.delete(id);
		if (this.canTouch) this.keepInView();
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
