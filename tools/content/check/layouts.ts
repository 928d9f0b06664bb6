/** Tiles and finds of the mine, as the hand-made layouts number them. */
const SOIL = 2;
/** Blocks are two rows high and so many cells wide. */
const BLOCK_WIDTHS: Readonly<Record<number, number>> = { 3: 2, 4: 3, 5: 4, 6: 6 };
const COLUMNS = 6;

type Cell = readonly [item: number, tile: number, mark: number];

/** What is wrong with a layout of the mine: rows of six cells [item, tile, mark]. */
export function checkLayout(layout: unknown): string[] {
	if (!Array.isArray(layout) || layout.length === 0) return ["has no rows"];
	const narrow = layout.findIndex((row) => row?.length !== COLUMNS || !row.every(isCell));
	if (narrow >= 0) return [`row ${narrow + 1} is not ${COLUMNS} cells of three whole numbers`];
	const rows: readonly Cell[][] = layout;
	const blocks = blockCells(rows);
	return rows.flatMap((row, y) => {
		const wrong = row.findIndex((cell, x) => !isSound(cell, blocks.get(`${x},${y}`)));
		return wrong < 0 ? [] : [`row ${y + 1}, cell ${wrong + 1}: [${row[wrong]}] cannot stand there`];
	});
}

function isCell(cell: unknown): cell is Cell {
	return Array.isArray(cell) && cell.length === 3 && cell.every(Number.isInteger);
}

/** The cells that blocks cover, with the mark that each must have. */
function blockCells(rows: readonly (readonly Cell[])[]): Map<string, { tile: number; mark: number }> {
	const covered = new Map<string, { tile: number; mark: number }>();
	rows.forEach((row, y) => {
		row.forEach(([, tile, mark], x) => {
			if (mark !== 0 || !(tile in BLOCK_WIDTHS)) return;
			for (let dx = 0; dx < BLOCK_WIDTHS[tile]; dx++) {
				covered.set(`${x + dx},${y}`, { tile, mark: dx ? -1 : 0 });
				covered.set(`${x + dx},${y + 1}`, { tile, mark: dx ? -1 : 1 });
			}
		});
	});
	return covered;
}

function isSound([item, tile, mark]: Cell, block: { tile: number; mark: number } | undefined): boolean {
	if (block) return tile === block.tile && mark === block.mark && (item === 0 || (item >= 11 && item <= 14));
	return tile >= 0 && tile <= SOIL && mark === -1 && (item === 0 || (tile === SOIL && item >= 1 && item <= 10));
}
