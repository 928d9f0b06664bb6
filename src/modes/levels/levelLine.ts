import { Layout } from "../../engine";
import { type NodeSource, node, use } from "../../engine/prefab";
import { heading, type Place } from "../../ui/kit";

export interface LevelLineOptions extends Place {
	size: number;
}

/** A level's grade, in "grade", and its number, in "number", side by side. */
export function levelLine(name: string, { size, ...place }: LevelLineOptions): NodeSource {
	return node(
		name,
		{ ...place, height: size },
		[use(Layout, { type: "horizontal", resize: "container", spacingX: size / 4 })],
		[heading("grade", { size }), heading("number", { size })],
	);
}
