import { Label, Sprite } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { heading } from "./labels";
import { kitFrame } from "./pictures";

/** The side of an item's cell. */
export const CELL = 104;

/** The parts of a cell: put them below the node that carries the item's component, which gets `cellFields`. */
export function cellParts(y = 0): NodeSource[] {
	const iconSize = CELL * 0.74;
	return [
		node("quality", { y, width: CELL, height: CELL }, [
			use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("cell-gold") }),
		]),
		node("icon", { y: y + 3, width: iconSize, height: iconSize }, [use(Sprite, { sizeMode: "custom" })]),
		heading("count", { x: CELL / 2 - 8, y: y + 20 - CELL / 2, size: 26, align: "right", box: [CELL - 18, 30] }),
	];
}

export const cellFields = {
	qualitySprite: at("./quality", Sprite),
	iconSprite: at("./icon", Sprite),
	countLabel: at("./count", Label),
};
