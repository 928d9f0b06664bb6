import { Label, Sprite } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { heading } from "./labels";
import { kitFrame } from "./pictures";

/** An item's cell with room around it for its neighbours. */
export const CELL = 104;

/** The parts of a cell: put them below the node that carries the item's component, which gets `cellFields`. */
export function cellParts(size = CELL): NodeSource[] {
	return [
		node("quality", { width: size, height: size }, [
			use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("cell-gold") }),
		]),
		node("icon", { y: 3, width: size * 0.72, height: size * 0.72 }, [use(Sprite, { sizeMode: "custom" })]),
		heading("count", { x: size / 2 - 7, y: 19 - size / 2, size: 25, align: "right", box: [size - 18, 30] }),
	];
}

export const cellFields = {
	qualitySprite: at("./quality", Sprite),
	iconSprite: at("./icon", Sprite),
	countLabel: at("./count", Label),
};
