import { Component } from "./component";
import { callHook, hookName } from "./lifecycle";
import { Node } from "./node";
import { type Lease, leasesOf } from "./ownership";
import { type ComponentKind, resolveClass } from "./registry";
import { reportError } from "./services";

/** All nodes that lie in a pool, so that none is put back twice. */
const pooled = new WeakSet<Node>();

/** Keeps nodes that are not needed now. The handler component of a node hears `unuse` and `reuse`. */
export class NodePool {
	private nodes: Node[] = [];

	constructor(private readonly handler?: ComponentKind | string) {}

	get size(): number {
		return this.nodes.length;
	}

	/** Detaches a node and ends all that it and its subtree still had going elsewhere. */
	put(node: Node): void {
		if (!node.isValid || pooled.has(node)) return;
		pooled.add(node);
		this.nodes.push(node);
		node.removeFromParent();
		const handler = this.handlerOf(node);
		if (handler) callHook(handler, "unuse");
		sweep(node);
	}

	/** Takes a node out; `reuse` runs before it is attached anywhere. An empty pool gives null. */
	get(...args: unknown[]): Node | null {
		let node = this.nodes.pop();
		while (node && !node.isValid) node = this.nodes.pop();
		if (!node) return null;
		pooled.delete(node);
		const handler = this.handlerOf(node);
		try {
			handler?.reuse?.(...args);
		} catch (error) {
			reportError(error, hookName(handler!, "reuse"));
		}
		return node;
	}

	/** Destroys the nodes that lie in it. */
	clear(): void {
		const nodes = this.nodes;
		this.nodes = [];
		for (const node of nodes) {
			pooled.delete(node);
			node.destroy();
		}
	}

	private handlerOf(node: Node): Component | null {
		const kind = this.handler && resolveClass(this.handler);
		return kind ? node.getComponent(kind) : null;
	}
}

/**
 * Ends the timers, tweens and listeners of a subtree. What stays: listeners on its own nodes, and whatever its components made
 * in `onLoad` or `start`, which run only once.
 */
function sweep(root: Node): void {
	const visit = (node: Node): void => {
		endWhatLeads(node, root);
		for (const component of node.components) endWhatLeads(component, root);
		for (const child of node.children) visit(child);
	};
	visit(root);
}

function endWhatLeads(owner: object, root: Node): void {
	for (const lease of leasesOf(owner)) if (!mayStay(lease, root)) lease.end();
}

function mayStay({ place, madeInSetUpOf }: Lease, root: Node): boolean {
	if (madeInSetUpOf instanceof Component && madeInSetUpOf.node.isInside(root)) return true;
	return place instanceof Node && place.isInside(root);
}
