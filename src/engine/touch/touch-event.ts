import type { Node } from "../node";

export type TouchName = "touch-start" | "touch-move" | "touch-end" | "touch-cancel";

export const touchNames: readonly TouchName[] = ["touch-start", "touch-move", "touch-end", "touch-cancel"];

/** Where a finger is, where it went down and how far it came since its last event: seen from the middle of the screen, y up. */
export interface FingerPlace {
	readonly id: number;
	readonly x: number;
	readonly y: number;
	readonly startX: number;
	readonly startY: number;
	readonly deltaX: number;
	readonly deltaY: number;
	/** It follows so soon on a tap in the same place that one tap may have been meant. */
	readonly isSecond: boolean;
}

/** News of one finger on its way from the touched node up through its ancestors. */
export class TouchEvent2D implements FingerPlace {
	readonly id: number;
	readonly x: number;
	readonly y: number;
	readonly startX: number;
	readonly startY: number;
	readonly deltaX: number;
	readonly deltaY: number;
	readonly isSecond: boolean;

	/** The node that hears it now: the target or one of its ancestors. */
	currentTarget: Node;
	/**
	 * Whether the node that hears it now keeps the touch from what lies below. Switched off, the touch also goes to the next
	 * listening node below; that stays so for this finger until the node switches it on again.
	 */
	swallow = true;
	isStopped = false;

	private followUps: (() => void)[] | null = null;

	constructor(
		readonly name: TouchName,
		finger: FingerPlace,
		readonly target: Node,
	) {
		this.id = finger.id;
		this.x = finger.x;
		this.y = finger.y;
		this.startX = finger.startX;
		this.startY = finger.startY;
		this.deltaX = finger.deltaX;
		this.deltaY = finger.deltaY;
		this.isSecond = finger.isSecond;
		this.currentTarget = target;
	}

	/** Keeps it from the ancestors of the node that hears it now. */
	stop(): void {
		this.isStopped = true;
	}

	/** @internal Has `fn` called when every listener of the current node has heard this event. */
	followUp(fn: () => void): void {
		this.followUps ??= [];
		this.followUps.push(fn);
	}

	/** @internal */
	tell(node: Node): void {
		this.currentTarget = node;
		node.emit(this.name, this);
		const followUps = this.followUps;
		this.followUps = null;
		if (followUps) for (const fn of followUps) fn();
	}
}
