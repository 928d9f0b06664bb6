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
	/** Whether the node is still hidden until its pictures are there, or what it belongs to. */
	readonly isUnseen?: boolean;
}

/** Draws the tree of nodes. Without one (in Node) everything runs all the same. */
export interface Renderer {
	/** Called when a node is first active in the scene, its parent first; must show the node as it is now. */
	createMirror(node: Node): NodeMirror;
	draw(): void;
	/** Keeps a node hidden for the moment that its pictures need to be drawn, so that it appears whole. Settles when it shows. */
	showWhole?(node: Node): Promise<void>;
}

let renderer: Renderer | null = null;

export function setRenderer(next: Renderer | null): void {
	renderer = next;
}

export function currentRenderer(): Renderer | null {
	return renderer;
}

/**
 * Lets a node that was just put into the scene appear with all its pictures, unless they take too long. Settles when it
 * shows.
 */
export async function showWhole(node: Node): Promise<void> {
	await renderer?.showWhole?.(node);
}
