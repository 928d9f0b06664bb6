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

const takers = new WeakMap<Node, TouchTaker>();

/** Gives a node its taker; null takes it away. */
export function setTouchTaker(node: Node, taker: TouchTaker | null): void {
	if (taker) takers.set(node, taker);
	else takers.delete(node);
}

export function touchTakerOf(node: Node): TouchTaker | null {
	return takers.get(node) ?? null;
}
