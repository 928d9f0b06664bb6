import type { Node } from "./node";

/** The picture of one node. The node calls these when it has changed; the mirror reads what it needs from it. */
export interface NodeMirror {
	/** Position, scale or angle changed. */
	place(): void;
	/** `active` or opacity changed. */
	show(): void;
	/** The parent, the order among its children or the zIndex changed. */
	arrange(): void;
	/** The picture component, its look, or the node's size, anchor or colour changed. */
	paint(): void;
	dispose(): void;
}

/** Draws the tree of nodes. Without one (in Node) everything runs all the same. */
export interface Renderer {
	/** Called when a node is first active in the scene, its parent first; must show the node as it is now. */
	createMirror(node: Node): NodeMirror;
	draw(): void;
}

let renderer: Renderer | null = null;

export function setRenderer(next: Renderer | null): void {
	renderer = next;
}

export function currentRenderer(): Renderer | null {
	return renderer;
}
