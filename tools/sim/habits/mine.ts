import { UNLOCKSYS_ID } from "../../../src/core";
import { Node } from "../../../src/engine";
import {
	isSolid,
	isUnique,
	MgrMine,
	MINE_BOTTOM_PREROW_COUNT,
	MINE_MAX_COL_COUNT,
	MINE_TILE_SP_TYPE,
	MINE_TILE_STATUS,
	MINE_TILE_TYPE,
	MINE_TOOL_TYPE,
	type MineTileInfo,
} from "../../../src/mine";
import type { UIMineDigTool } from "../../../src/mine/views/UIMineDigTool";
import { UIMineDigWithBomb } from "../../../src/mine/views/UIMineDigWithBomb";
import { UIMineDigWithDrill } from "../../../src/mine/views/UIMineDigWithDrill";
import { UIMineDigWithPickax } from "../../../src/mine/views/UIMineDigWithPickax";
import type { UIMineItem } from "../../../src/mine/views/UIMineItem";
import type { UIMineList } from "../../../src/mine/views/UIMineList";
import { isOpen, NOWHERE, VISIT } from "./habit";

const { Pickax, Drill, Bomb } = MINE_TOOL_TYPE;
const SECONDS_PER_STROKE = 0.8;
/** Rows in which tools reach down, above those that are only kept ready. */
const TOOL_ROWS = 7;

/** The shaft as the tools see it, without anything to be seen. */
class BlindList {
	readonly node = new Node("shaft");
	readonly content = this.node;
	readonly sp = null;

	async watch(): Promise<void> {}
	async playEffect(): Promise<void> {}
	async addRowMines(): Promise<void> {}
	async moveDeep(): Promise<void> {}
	removeTopMines(): void {}

	/**
	 * Each call copies the tile's present state into a new item, whose setters do nothing. An item
	 * kept across a dig would therefore go stale, so fetch it again.
	 */
	getMine(row: number, col: number): UIMineItem | null {
		const info = MgrMine.Instance.getInfo(row, col);
		return info && (blindItem(info, row, col) as unknown as UIMineItem);
	}

	getBottomRow(): number {
		return MgrMine.Instance.openDataDeep - MINE_BOTTOM_PREROW_COUNT;
	}

	getTopRow(): number {
		return this.getBottomRow() - TOOL_ROWS;
	}

	/**
	 * Covers the rows from the top row down to the one just above the bottom row: with the bottom
	 * at 20 these are 13 to 19.
	 */
	getColMines(col: number): UIMineItem[] {
		return Array.from({ length: TOOL_ROWS }, (_, index) => this.getMine(this.getTopRow() + index, col)!);
	}
}

const nothing = () => {};

function blindItem({ tile, sp, status, received, digCnt }: MineTileInfo, row: number, col: number) {
	return {
		row,
		col,
		tileType: tile,
		spType: sp,
		status,
		received,
		digCnt,
		node: { convertToWorldSpaceAR: () => NOWHERE },
		playDigEffect: async () => {},
		lightUp: nothing,
		setTileType: nothing,
		refreshSp: nothing,
	};
}

/** Digs until the pickaxes are gone: whatever can be found first, and then down. */
export function diggingWithTools(): () => Promise<number> {
	const hands = new Node("hands");
	const shaft = new BlindList();
	const holding = (tool: UIMineDigTool) => tool.setMineList(shaft as unknown as UIMineList);
	const tools = {
		[Pickax]: holding(hands.addComponent(UIMineDigWithPickax)),
		[Drill]: holding(hands.addComponent(UIMineDigWithDrill)),
		[Bomb]: holding(hands.addComponent(UIMineDigWithBomb)),
	};
	return async () => {
		if (!isOpen(UNLOCKSYS_ID.Mine)) return 0;
		await MgrMine.Instance.whenReady();
		let strokes = 0;
		for (let next = chooseStroke(); next; next = chooseStroke()) {
			// Waits for the dig to end, since the next choice reads the tiles and the tool counts
			// again.
			await tools[next.tool].digItem(shaft.getMine(next.row, next.col));
			strokes++;
		}
		// Five strokes make 8 + 5 * 0.8 = 12 seconds.
		return strokes > 0 ? VISIT + strokes * SECONDS_PER_STROKE : 0;
	};
}

interface Lit {
	readonly row: number;
	readonly col: number;
	readonly tile: MineTileInfo;
}

/** What to do next in the mine; nothing when there is no tool for it. */
function chooseStroke(): (Lit & { readonly tool: MINE_TOOL_TYPE }) | undefined {
	const mine = MgrMine.Instance;
	const lit: Lit[] = [];
	// Goes from the deepest row upwards until a row is missing, and from left to right. The
	// searches with find below thus take the deepest match, then the leftmost.
	for (let row = mine.digDeep; mine.tileInfos[row]; row--) {
		for (let col = 0; col < MINE_MAX_COL_COUNT; col++) {
			const tile = mine.getInfo(row, col)!;
			if (tile.status === MINE_TILE_STATUS.Open) lit.push({ row, col, tile });
		}
	}
	const loose = lit.find(({ tile }) => isUnique(tile.tile) && hasFind(tile));
	if (loose) return { tool: Pickax, ...loose };
	const large = [Drill, Bomb].find((tool) => mine.countOf(tool) > 0);
	// Drill and bomb are spent before pickaxes, the drill first, and they start from an open tile
	// that isn't solid.
	const free = lit.find(({ tile }) => !isSolid(tile.tile));
	if (large !== undefined && free) return { tool: large, ...free };
	if (mine.countOf(Pickax) === 0) return undefined;
	const solid = lit.filter(({ tile }) => isSolid(tile.tile));
	const next = solid.toSorted((a, b) => appealOf(b) - appealOf(a))[0];
	return next && { tool: Pickax, ...next };
}

/** A find draws players from two tiles away; where there is none they go down through the softest. */
function appealOf({ row, col, tile }: Lit): number {
	// Left, right and below; at the edge a neighbour may be missing, which the check further down
	// allows for.
	const beside = [mineAt(row, col - 1), mineAt(row, col + 1), mineAt(row + 1, col)];
	const isSoil = Number(tile.tile === MINE_TILE_TYPE.Soil);
	// The weights keep their order: a find of its own gives 4, more than soil beside a find with 2
	// + 1. The row only breaks ties in favour of depth, as row 120 adds just 0.00012.
	return 4 * Number(hasFind(tile)) + 2 * Number(beside.some((one) => one && hasFind(one))) + isSoil + row / 1e6;
}

const mineAt = (row: number, col: number) => MgrMine.Instance.getInfo(row, col);
const hasFind = ({ sp, received }: MineTileInfo) => sp > MINE_TILE_SP_TYPE.None && !received;
