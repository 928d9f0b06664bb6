import {
	type Node,
	type Rect,
	rectContains,
	rectsMeet,
	type ScrollView,
	type Size,
	type Vec2,
	Widget,
} from "../../engine";

/** Where nodes are on the screen and in the tree. */
export class UIUtil {
	/** Aligns the nearest widget, from the node upwards, once more. */
	static updateNodeWidget(node: Node): void {
		node.getComponentInParent(Widget)?.updateAlignment();
	}

	/** Where a point given from one node's anchor lies, seen from another's. */
	static convertToNodeSpaceAR(from: Node, point: Vec2, to: Node): Vec2 {
		return to.convertToNodeSpaceAR(from.convertToWorldSpaceAR(point));
	}

	/** The upright box around the node's own rectangle; children don't count. */
	static getBoundingBoxToWorld(node: Node): Rect {
		return node.getBoundingBoxToWorld();
	}

	static isTouchInNodeRect(node: Node, worldPoint: Vec2): boolean {
		return rectContains(node.getBoundingBoxToWorld(), worldPoint);
	}

	static isTwoNodesIntersects(a: Node, b: Node): boolean {
		return rectsMeet(a.getBoundingBoxToWorld(), b.getBoundingBoxToWorld());
	}

	/** Each node takes the other's parent and position. */
	static exchangeNodeParent(a: Node, b: Node): void {
		const { parent, x, y } = a;
		a.parent = b.parent;
		a.setPosition(b.x, b.y);
		b.parent = parent;
		b.setPosition(x, y);
	}

	/** The mean of the positions that the nodes have in their parents; (0, 0) without nodes. */
	static getNodesCenterPos(nodes: readonly Node[]): Vec2 {
		const count = Math.max(1, nodes.length);
		return {
			x: nodes.reduce((sum, node) => sum + node.x, 0) / count,
			y: nodes.reduce((sum, node) => sum + node.y, 0) / count,
		};
	}

	/** The names from below the scene down to the node, such as "Canvas/game/hero". */
	static getNodeFullPath(node: Node): string {
		return node.path;
	}

	/** What to scroll to so that the item of this index stands in the middle of the view, or as near as the ends allow. */
	static getScrollViewContentItemCenterOffest(view: ScrollView, itemSize: Size, content: Node, index: number): Vec2 {
		const center = (item: number, room: number, length: number) =>
			Math.max(0, Math.min((index + 0.5) * item - room / 2, length - room));
		return view.horizontal
			? { x: center(itemSize.width, view.node.width, content.width), y: 0 }
			: { x: 0, y: center(itemSize.height, view.node.height, content.height) };
	}
}
