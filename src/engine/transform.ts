import type { Rect, Vec2 } from "./geometry";
import type { Node } from "./node";

const degree = Math.PI / 180;

/** Moves `point`, given from the node's anchor, into the space that the topmost node stands in. Changes the point. */
export function toWorld(node: Node, point: Vec2): Vec2 {
	for (let at: Node | null = node; at; at = at.parent) {
		const x = point.x * at.scaleX;
		const y = point.y * at.scaleY;
		if (at.angle === 0) {
			point.x = x + at.x;
			point.y = y + at.y;
		} else {
			const cos = Math.cos(at.angle * degree);
			const sin = Math.sin(at.angle * degree);
			point.x = cos * x - sin * y + at.x;
			point.y = sin * x + cos * y + at.y;
		}
	}
	return point;
}

/** The way back from `toWorld`. */
export function toLocal(node: Node, point: Vec2): Vec2 {
	if (node.parent) toLocal(node.parent, point);
	return intoNode(node, point);
}

/** Moves a point from the space of the node's parent into the node's own. Changes the point. */
export function intoNode(node: Node, point: Vec2): Vec2 {
	const x = point.x - node.x;
	const y = point.y - node.y;
	if (node.angle === 0) {
		point.x = x / node.scaleX;
		point.y = y / node.scaleY;
	} else {
		const cos = Math.cos(node.angle * degree);
		const sin = Math.sin(node.angle * degree);
		point.x = (cos * x + sin * y) / node.scaleX;
		point.y = (cos * y - sin * x) / node.scaleY;
	}
	return point;
}

/** The upright box around the node's own rectangle in world space; children don't count. */
export function worldBox(node: Node): Rect {
	const left = -node.anchorX * node.width;
	const bottom = -node.anchorY * node.height;
	let minX = Number.POSITIVE_INFINITY;
	let minY = Number.POSITIVE_INFINITY;
	let maxX = Number.NEGATIVE_INFINITY;
	let maxY = Number.NEGATIVE_INFINITY;
	for (let corner = 0; corner < 4; corner++) {
		const { x, y } = toWorld(node, {
			x: corner & 1 ? left + node.width : left,
			y: corner & 2 ? bottom + node.height : bottom,
		});
		minX = Math.min(minX, x);
		minY = Math.min(minY, y);
		maxX = Math.max(maxX, x);
		maxY = Math.max(maxY, y);
	}
	return { x: minX, y: minY, width: maxX - minX, height: maxY - minY };
}

/** Gives a node another parent and leaves it where it is seen now; its own scale and angle stay. */
export function moveKeepingPlace(node: Node, parent: Node): void {
	const place = toLocal(parent, toWorld(node, { x: 0, y: 0 }));
	node.parent = parent;
	node.setPosition(place.x, place.y);
}
