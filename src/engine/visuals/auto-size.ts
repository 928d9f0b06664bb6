import type { Size } from "../geometry";
import type { Node } from "../node";

/**
 * Lets a picture decide its node's size. The size that the node had before comes back when the picture stops deciding, so
 * that it doesn't matter in which order a prefab's fields are set.
 */
export class AutoSize {
	private given: Size | null = null;

	fit(node: Node | undefined, width: number, height: number): void {
		if (!node) return;
		this.given ??= { width: node.width, height: node.height };
		node.setContentSize(width, height);
	}

	release(node: Node | undefined): void {
		if (node && this.given && this.given.width > 0) node.setContentSize(this.given.width, this.given.height);
		this.given = null;
	}
}
