import type { PROP_TYPE } from "../../../src/core";
import type { MasteryRow } from "../../../src/tables";
import { attributes, nameId } from "../../world";

/** A node of a mastery tree, as the trees below are written. */
export interface Plan {
	readonly prop: PROP_TYPE;
	/** What each level adds. */
	readonly add: number;
	readonly levels: number;
	/** Points for a level. */
	readonly cost: number;
	/** Names of the nodes that must be full before; the knot below when left out. */
	readonly after?: readonly string[];
	/** A knot stands alone in its layer, everything above grows from it, and resets go back to it. */
	readonly isKnot?: boolean;
}

/** One layer: its nodes by their names, from left to right. Names are for us; players see icons and attributes. */
export type Layer = Readonly<Record<string, Plan>>;

/** Numbers the nodes from the root up and ties them together by their names. */
export function grow(layers: readonly Layer[]): MasteryRow[] {
	const ids = new Map<string, number>();
	const rows: MasteryRow[] = [];
	let knot: number[] = [];
	for (const [index, layer] of layers.entries()) {
		for (const [name, { prop, add, levels, cost, after, isKnot }] of Object.entries(layer)) {
			if (ids.has(name)) throw new Error(`Two nodes are called "${name}".`);
			const id = rows.length + 1;
			ids.set(name, id);
			rows.push({
				id,
				layer: index + 1,
				pre: after ? after.map((one) => nodeId(ids, one)) : knot,
				propType: [prop],
				propAdd: [add],
				maxLevel: levels,
				costSp: cost,
				...(isKnot && { resetLv: true }),
				icon: nameId("prop", attributes.find((attribute) => attribute.id === prop)!),
			});
		}
		const last = Object.keys(layer);
		if (index === 0 || layer[last[0]].isKnot) knot = [ids.get(last[0])!];
	}
	return rows;
}

function nodeId(ids: ReadonlyMap<string, number>, name: string): number {
	const id = ids.get(name);
	if (!id) throw new Error(`No node "${name}" grows below.`);
	return id;
}
