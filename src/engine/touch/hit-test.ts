import { director } from "../director";
import type { Vec2 } from "../geometry";
import type { Node } from "../node";
import { intoNode } from "../transform";
import { Mask } from "../visuals/mask";
import { touchTakerOf } from "./takers";
import { touchNames } from "./touch-event";

/** A lifted finger may lie this far beside its node: fingers waver, and pressed buttons shrink. */
const slack = 8;

export function listensToTouches(node: Node): boolean {
	if (touchTakerOf(node)) return true;
	return node.listenerCount > 0 && touchNames.some((name) => node.hasListener(name));
}

/** False inside a subtree that was made deaf. */
export function hearsTouches(node: Node): boolean {
	for (let at: Node | null = node; at; at = at.parent) if (at.deaf) return false;
	return true;
}

/** Where the middle of the node's rectangle is seen. */
export function middleOnScreen(node: Node): Vec2 {
	const middle = node.convertToWorldSpaceAR({
		x: (0.5 - node.anchorX) * node.width,
		y: (0.5 - node.anchorY) * node.height,
	});
	const world = director.worldCamera?.parent;
	return world && node.isInside(world) ? director.worldToUi(middle) : middle;
}

/** The listening nodes under a point of the screen, topmost first, without those that a mask hides there. */
export function listenersUnder(root: Node, point: Vec2): Node[] {
	const found: Node[] = [];
	collect(root, point, found);
	return found;
}

function collect(node: Node, pointInParent: Vec2, found: Node[]): void {
	const point = enter(node, { x: pointInParent.x, y: pointInParent.y });
	const isHit = hasPoint(node, point);
	if (isHit || !isClipping(node)) {
		const children = node.drawOrder;
		for (let i = children.length - 1; i >= 0; i--) {
			if (children[i]!.activeInHierarchy) collect(children[i]!, point, found);
		}
	}
	if (isHit && listensToTouches(node)) found.push(node);
}

/** Whether a finger that went down on the node is still on it: not beside it, nor where a mask hides it. */
export function isStillOn(node: Node, finger: Vec2): boolean {
	const point = { x: finger.x, y: finger.y };
	return descend(node, point) && hasPoint(node, point, slack);
}

/** Moves the point into the node's space; false when a mask hides it on the way. */
function descend(node: Node, point: Vec2): boolean {
	const parent = node.parent;
	if (parent && (!descend(parent, point) || (isClipping(parent) && !hasPoint(parent, point)))) return false;
	enter(node, point);
	return true;
}

/** Moves a point from the parent's space into the node's, as the node is seen: a camera shows its world shifted. */
function enter(node: Node, point: Vec2): Vec2 {
	const camera = director.worldCamera;
	if (camera && camera.parent === node) {
		const shift = camera.convertToWorldSpaceAR();
		point.x += shift.x;
		point.y += shift.y;
	}
	return intoNode(node, point);
}

function isClipping(node: Node): boolean {
	for (const component of node.components) if (component instanceof Mask && component.enabled) return true;
	return false;
}

function hasPoint(node: Node, point: Vec2, margin = 0): boolean {
	const x = point.x + node.anchorX * node.width;
	const y = point.y + node.anchorY * node.height;
	return x >= -margin && y >= -margin && x <= node.width + margin && y <= node.height + margin;
}
