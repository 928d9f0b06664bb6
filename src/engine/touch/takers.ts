import type { Vec2 } from "../geometry";
import type { Node } from "../node";
import type { FingerPlace, TouchEvent2D } from "./touch-event";

/** Watches the touches on a node and on everything in it, and may take one over: a list that is dragged by its buttons. */
export interface TouchTaker {
	touchBegan(event: TouchEvent2D): void;
	/** Asked at once and at each move until it agrees. Then the touch is its own, and whoever had it gets a cancel. */
	wantsTouch(event: TouchEvent2D): boolean;
	/** Moves of a touch that it took over, from the one that decided it on. */
	touchMoved(event: TouchEvent2D): void;
	/** The finger was lifted, or its touch went to somebody else. */
	touchLeft(finger: FingerPlace): void;
}

/**
 * Where a finger was when it had come so far. What is dragged from there on doesn't jump to make good for the way that the
 * finger needed to be understood, nor does it stay behind a quick one.
 */
export function dragOrigin({ x, y, startX, startY }: FingerPlace, threshold: number): Vec2 {
	const way = Math.hypot(x - startX, y - startY);
	const share = way > 0 ? Math.min(1, threshold / way) : 0;
	return { x: startX + (x - startX) * share, y: startY + (y - startY) * share };
}

const takers = new WeakMap<Node, TouchTaker>();

/** Gives a node its taker; null takes it away. */
export function setTouchTaker(node: Node, taker: TouchTaker | null): void {
	if (taker) takers.set(node, taker);
	else takers.delete(node);
}

export function touchTakerOf(node: Node): TouchTaker | null {
	return takers.get(node) ?? null;
}
