import type { Node } from "../../engine";

/** Shows the empty cells behind a grid while all that it holds lies on them: a grid that scrolls would leave them behind. */
export function showFreeCells(cells: Node, count: number): void {
	cells.active = count > 0 && count <= cells.children.length;
}
