import { form } from "../core";
import type { MineCell } from "../tables";

// Saves and layouts hold these numbers: never renumber.

/** What a tile of the mine is made of. */
export enum MINE_TILE_TYPE {
	Empty = 0,
	Rock = 1,
	Soil = 2,
	// Cells of one large thing that is two rows high and 2, 3, 4 or 6 columns wide.
	Unique1 = 3,
	Unique2 = 4,
	Unique3 = 5,
	Unique4 = 6,
}

/** What lies in a tile: 1 to 10 in soil, 11 to 14 on large things. */
export enum MINE_TILE_SP_TYPE {
	None = 0,
	Bomb = 1,
	Box = 2,
	Bronze = 3,
	Coin = 4,
	Drill = 5,
	Exp = 6,
	Gem = 7,
	Gold = 8,
	Pickax = 9,
	Silver = 10,
	Cube = 11,
	CubeBronze = 12,
	CubeGold = 13,
	CubeSilver = 14,
}

/** Dark, or reached by the light. */
export enum MINE_TILE_STATUS {
	Close = 0,
	Open = 1,
}

export enum MINE_TOOL_TYPE {
	Pickax = 0,
	Drill = 1,
	Bomb = 2,
}

/** Hits that clear a tile. */
export const MineDigCount: Readonly<Partial<Record<MINE_TILE_TYPE, number>>> = {
	[MINE_TILE_TYPE.Soil]: 1,
	[MINE_TILE_TYPE.Rock]: 2,
};

/** Columns that a large thing covers. */
export const MINE_UNIQUE_PLACE: Readonly<Partial<Record<MINE_TILE_TYPE, number>>> = {
	[MINE_TILE_TYPE.Unique1]: 2,
	[MINE_TILE_TYPE.Unique2]: 3,
	[MINE_TILE_TYPE.Unique3]: 4,
	[MINE_TILE_TYPE.Unique4]: 6,
};

/** Pixels of a tile on the screen. */
export const MINE_TILE_SIZE = { width: 105, height: 105 } as const;
/** Rows that are kept. */
export const MINE_MAX_ROW_COUNT = 13;
/** Rows below the deepest lit one. */
export const MINE_BOTTOM_PREROW_COUNT = 5;
export const MINE_MAX_COL_COUNT = 6;

export interface MineTileInfo {
	/** Cleared rock and soil becomes `Empty`. */
	tile: MINE_TILE_TYPE;
	/** Stays when it has been taken: then `received` tells. */
	sp: MINE_TILE_SP_TYPE;
	/** 0 on the upper left cell of a large thing, 1 on the lower left one, −1 elsewhere. */
	unique: number;
	/** Hits so far. */
	digCnt: number;
	status: MINE_TILE_STATUS;
	/** Cleared, or its find taken: there is nothing more to get. */
	received: boolean;
}

export interface TilePlace {
	readonly row: number;
	readonly col: number;
}

/** Whether it has to be dug away. */
export function isSolid(tile: MINE_TILE_TYPE): boolean {
	return tile === MINE_TILE_TYPE.Rock || tile === MINE_TILE_TYPE.Soil;
}

export function isUnique(tile: MINE_TILE_TYPE): boolean {
	return tile >= MINE_TILE_TYPE.Unique1;
}

/** A tile as the layouts describe it. */
export function tileOf([sp, tile, unique]: MineCell, status: MINE_TILE_STATUS): MineTileInfo {
	return { tile, sp, unique, digCnt: 0, status, received: false };
}

export function emptyTile(status = MINE_TILE_STATUS.Close): MineTileInfo {
	return tileOf([MINE_TILE_SP_TYPE.None, MINE_TILE_TYPE.Empty, -1], status);
}

export const tileForm = form.packed<MineTileInfo>({
	tile: form.number(),
	sp: form.number(),
	unique: form.number(-1),
	digCnt: form.number(),
	status: form.number(),
	received: form.flag(),
});
