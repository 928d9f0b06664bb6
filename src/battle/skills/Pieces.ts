import { AssetPool } from "../../core";
import type { Node, Prefab } from "../../engine";

/** What a skill throws about: nodes from their pools, until each has done its part or all are cleared. */
export class Pieces {
	/** Those that are out, the oldest first. */
	private readonly live = new Set<Node>();

	get oldest(): Node | null {
		const [first = null] = this.live;
		return first;
	}

	make(prefab: Prefab, parent: Node): Node {
		const pools = AssetPool.Instance;
		if (pools.getPrefab(prefab.path) !== prefab) pools.addPrefab(prefab, prefab.path);
		const node = pools.get(prefab.path) ?? pools.createObjWithPrefab(prefab, prefab.path);
		this.live.add(node);
		parent.addChild(node);
		return node;
	}

	putBack(node: Node): void {
		if (this.live.delete(node)) AssetPool.Instance.put(node);
	}

	clear(): void {
		for (const node of this.live) this.putBack(node);
	}
}
