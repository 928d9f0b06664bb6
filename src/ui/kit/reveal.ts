import { Layout, ScrollView, type Size } from "../../engine";
import { at, type NodeSource, node, prefabRef, use } from "../../engine/prefab";
import { CELL } from "./cells";
import { scrollArea } from "./lists";
import type { Place } from "./place";

/** The prefab of a card that has been drawn. */
export const RESULT_CELL = "UI/UIPrefabs/UISummonResultItem";

const COLUMNS = 5;
const GAP = 20;
const WIDTH = COLUMNS * CELL + (COLUMNS - 1) * GAP;

const heightOf = (rows: number) => rows * (CELL + GAP) + GAP;

/** Five rows are seen at once. */
export const REVEAL_GRID = { width: WIDTH + 40, height: heightOf(5) };
/** In popups, which seldom have that many. */
const SMALL_ROWS = 4;
export const SMALL_REVEAL_GRID = { width: WIDTH + 40, height: heightOf(SMALL_ROWS) };

/** What so many cards need of the small grid, with some room for the beams behind them. */
export function smallRevealHeight(cards: number): number {
	return heightOf(Math.min(SMALL_ROWS, Math.max(2, Math.ceil(cards / COLUMNS))));
}

/** By how much so many cards are higher than a single row. */
export function furtherRowsHeight(cards: number): number {
	return heightOf(Math.max(1, Math.ceil(cards / COLUMNS))) - heightOf(1);
}

/** Seven rows, for 35 cards, with room around them for cards that come in large. */
export const FULL_REVEAL_GRID = { width: 750, height: heightOf(7) + 60 };

/** The place where an `ISummonResultView` reveals its cells. */
export function revealGrid(name: string, { size = REVEAL_GRID, ...place }: Place & { size?: Size } = {}): NodeSource {
	return scrollArea(name, { ...place, ...size }, [
		node("cells", { width: WIDTH, height: size.height }, [
			use(Layout, { type: "grid", resize: "container", align: "center", spacingX: GAP, spacingY: GAP }),
		]),
	]);
}

/** The fields of an `ISummonResultView` whose grid is at this path. */
export function revealFields(grid: string, cell = RESULT_CELL) {
	return {
		prefab: prefabRef(cell, "Game"),
		layout: at(`${grid}/view/content/cells`, Layout),
		scrollView: at(grid, ScrollView),
	};
}
