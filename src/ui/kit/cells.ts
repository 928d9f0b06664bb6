import { Label, Sprite } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { heading } from "./labels";
import { kitFrame, stretched } from "./pictures";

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

interface EmptyCells {
	/** Of the first one, in the upper left corner. */
	x: number;
	y: number;
	columns: number;
	rows: number;
	/** Between two cells. */
	spacing: number;
}

/** Shows behind a grid of cells where more would lie. */
export function emptyCells(name: string, { x, y, columns, rows, spacing }: EmptyCells): NodeSource {
	const step = CELL + spacing;
	const cell = (index: number) =>
		stretched(`cell${index}`, "cell-empty", {
			width: CELL,
			height: CELL,
			opacity: 130,
			x: (index % columns) * step,
			y: -Math.floor(index / columns) * step,
		});
	return node(
		name,
		{ x, y },
		[],
		Array.from({ length: rows * columns }, (_, index) => cell(index)),
	);
}

export const cellFields = {
	qualitySprite: at("./quality", Sprite),
	iconSprite: at("./icon", Sprite),
	countLabel: at("./count", Label),
};
