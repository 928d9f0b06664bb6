import { MainPlace, MgrUi } from "../core";
import { Button, director, type Node, ScrollView, services, touch, type Vec2 } from "../engine";

/** What a feature knows of a place beside where it is. */
export interface PlaceRules {
	/** The step waits for this. */
	isReady?(): boolean;
}

/** What steps point at, by the numbers that the features give. */
class GuidePlaces {
	private readonly nodes = new Map<number, Node>();
	private readonly rules = new Map<number, PlaceRules>();

	/** For places with a number of their own, which no other one should have. */
	add(id: number, node: Node): void {
		const other = this.find(id);
		// Rows of one list may take turns.
		const isElsewhere = other?.activeInHierarchy && other.parent !== node.parent;
		if (isElsewhere && id !== MainPlace.AttackButton) {
			services.log.error(`新手引导有重复id->${id} ${node.name}`);
		}
		this.nodes.set(id, node);
	}

	/** A feature says where its place is now: the best card, say, is in another row. */
	move(id: number, node: Node, rules: PlaceRules = {}): void {
		this.nodes.set(id, node);
		this.rules.set(id, rules);
	}

	/** The node that was last given for a number, if it still exists. */
	find(id: number): Node | null {
		const node = this.nodes.get(id);
		return node?.isValid ? node : null;
	}

	isReady(id: number): boolean {
		return this.rules.get(id)?.isReady?.() ?? true;
	}

	clear(): void {
		this.nodes.clear();
		this.rules.clear();
	}
}

export const guidePlaces = new GuidePlaces();

/** The middle of what a node covers, on the screen. */
export function middleOf(node: Node): Vec2 {
	const { x, y, width, height } = node.getBoundingBoxToWorld();
	return { x: x + width / 2, y: y + height / 2 };
}

export enum Reach {
	/** Hidden, shut, or beyond the edge. */
	None = 0,
	/** Something lies above it. */
	Covered = 1,
	Free = 2,
}

/** Whether a finger could tap a place now. The guide's own layers don't count. */
export function reachOf(node: Node | null): Reach {
	if (!node?.activeInHierarchy || node.getComponent(Button)?.interactable === false) return Reach.None;
	const layers = director.find("App");
	const receiver = touch.receiverOf(node, (other) => layers !== null && other.isInside(layers));
	if (!receiver) return Reach.None;
	return receiver.isInside(node) ? Reach.Free : Reach.Covered;
}

/** Scrolls the list that a place lies in until it can be seen. */
export function bringIntoSight(node: Node): void {
	for (let at = node.parent; at; at = at.parent) {
		const list = at.getComponent(ScrollView);
		if (!list) continue;
		const window = at.getBoundingBoxToWorld();
		const place = node.getBoundingBoxToWorld();
		const below = window.y - place.y;
		const above = place.y + place.height - window.y - window.height;
		const offset = list.getScrollOffset();
		if (below > 0) list.scrollToOffset({ x: -offset.x, y: Math.min(list.getMaxScrollOffset().y, offset.y + below) });
		else if (above > 0) list.scrollToOffset({ x: -offset.x, y: Math.max(0, offset.y - above) });
		return;
	}
}

/** Whether the view that a place lies on has gone, or never came. */
export function isClosed(node: Node | null): boolean {
	return !node || !director.scene || !node.isInside(director.scene);
}

/** Whether a place lies on a page or popup that the player has opened. */
export function isOnView(node: Node): boolean {
	return MgrUi.Instance?.viewList.some((view) => node.isInside(view)) ?? false;
}
