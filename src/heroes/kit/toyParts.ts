/*
 * Builds the nodes of a toy's icon from the shared cell, without its count, plus a hero badge and
 * a level text. The field paths below find those nodes by name, so both must change together.
 */
import { Label, Sprite } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { CELL, cellFields, cellParts, heading, stretched } from "../../ui/kit";

/** The parts of a toy's icon, for the node that carries its `ToyItem`, which gets `toyFields`. */
export function toyParts(): NodeSource[] {
	// The side is 42 percent of the cell's; the hero sprite is 10 smaller, which leaves the gold
	// ground visible around it.
	const badge = CELL * 0.42;
	return [
		...cellParts().filter(({ name }) => name !== "count"),
		node(
			"badge",
			{ x: 8 - CELL / 2 + badge / 2 - 10, y: CELL / 2 - badge / 2 + 8, width: badge, height: badge },
			[],
			[
				stretched("ground", "cell-gold", { width: badge, height: badge }),
				node("hero", { width: badge - 10, height: badge - 10 }, [use(Sprite, { sizeMode: "custom" })]),
			],
		),
		heading("level", { x: CELL / 2 - 8, y: 18 - CELL / 2, size: 24, align: "right", box: [CELL - 20, 28] }),
	];
}

export const toyFields = {
	qualitySprite: cellFields.qualitySprite,
	iconSprite: cellFields.iconSprite,
	lvLabel: at("./level", Label),
	heroIcon: at("./badge/hero", Sprite),
};
