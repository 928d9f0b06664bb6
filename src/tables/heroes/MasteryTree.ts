import { RowsCfg } from "../RowsCfg";
import { groupBy, type Index } from "../reading";
import type { MasteryRow } from "./rows";

/** A tree of nodes that are bought level by level; node 1 is its root. */
export abstract class MasteryTree<Node extends MasteryRow> extends RowsCfg<Node> {
	protected layers: Index<Node> = {};
	protected unlockIds: Index<number> = {};

	override loaded(): void {
		this.layers = groupBy(this.rows, ({ layer }) => layer);
		const unlockIds: Record<number, number[]> = {};
		for (const { id, pre } of this.rows) for (const before of pre) (unlockIds[before] ??= []).push(id);
		this.unlockIds = unlockIds;
	}

	/** The nodes of a layer, nothing past the deepest. */
	getLayers(layer: number): readonly Node[] | undefined {
		return this.layers[layer];
	}

	/** The nodes that this one helps to open. */
	getUnlockIds(id: number): readonly number[] | undefined {
		return this.unlockIds[id];
	}
}
