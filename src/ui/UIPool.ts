import { Component, component, instantiate, Node, NodePool, type Prefab } from "../engine";

/**
 * Hands out instances of one prefab and takes them back: the base of screens that show a changing number of widgets.
 * A screen calls `clear` before it is rebuilt, then `get` for each entry and places the node itself.
 */
@component("UIPool")
export class UIPool extends Component {
	prefab: Prefab | null = null;
	protected readonly pool = new NodePool();
	private readonly handedOut: Node[] = [];

	get(): Node {
		if (!this.prefab) throw new Error(`${this.node.name}: the widget pool has no prefab`);
		const node = this.pool.get() ?? instantiate(this.prefab);
		this.handedOut.push(node);
		return node;
	}

	put(item: Node | Component): void {
		const node = item instanceof Node ? item : item.node;
		const index = this.handedOut.indexOf(node);
		if (index >= 0) {
			const last = this.handedOut.pop()!;
			if (last !== node) this.handedOut[index] = last;
		}
		this.pool.put(node);
	}

	/** Takes back every node that is still out. */
	clear(): void {
		for (const node of this.handedOut) this.pool.put(node);
		this.handedOut.length = 0;
	}

	override onDestroy(): void {
		this.pool.clear();
		this.handedOut.length = 0;
	}
}
