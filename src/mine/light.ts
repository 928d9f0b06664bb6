import { isSolid, MINE_MAX_COL_COUNT, MINE_TILE_STATUS, type MineTileInfo, type TilePlace } from "./tiles";

type TileAt = (row: number, col: number) => MineTileInfo | null;

/**
 * Lets light onto a tile and notes what it opens. Through open space it goes on upwards and to both sides; soil and rock
 * are lit and stop it. It never goes down by itself.
 */
export function lightUp(tileAt: TileAt, row: number, col: number, lit: TilePlace[]): void {
	if (col < 0 || col >= MINE_MAX_COL_COUNT) return;
	const tile = tileAt(row, col);
	if (tile?.status !== MINE_TILE_STATUS.Close) return;
	tile.status = MINE_TILE_STATUS.Open;
	lit.push({ row, col });
	if (!isSolid(tile.tile)) lightAround(tileAt, row, col, lit);
}

export function lightAround(tileAt: TileAt, row: number, col: number, lit: TilePlace[]): void {
	lightUp(tileAt, row - 1, col, lit);
	lightUp(tileAt, row, col + 1, lit);
	lightUp(tileAt, row, col - 1, lit);
}
