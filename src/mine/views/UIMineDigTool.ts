import { AudioPlayer, Language } from "../../core";
import { Component } from "../../engine";
import { Toast } from "../../ui";
import { MgrMine } from "../MgrMine";
import { mineTools } from "../MgrMineTools";
import {
	isUnique,
	MINE_MAX_COL_COUNT,
	MINE_TILE_SP_TYPE,
	MINE_TILE_STATUS,
	MINE_TILE_TYPE,
	type MINE_TOOL_TYPE,
	type MineTileInfo,
	type TilePlace,
} from "../tiles";
import type { UIMineItem } from "./UIMineItem";
import type { UIMineList } from "./UIMineList";

/** Between two tiles that the light reaches one after the other. */
const LIGHT_STEP = 0.03;

const CRUMBLING: Readonly<Partial<Record<MINE_TILE_TYPE, string>>> = {
	[MINE_TILE_TYPE.Rock]: "stone2",
	[MINE_TILE_TYPE.Soil]: "stone3",
};

/** Whether a tool may be used on a tile, and if not, the language id of the reason. */
export type Verdict = readonly [isAllowed: boolean, reason?: string];

/** One of the tools on the dig screen: where it may be used, what it clears, and how that looks and sounds. */
export abstract class UIMineDigTool extends Component {
	mineList!: UIMineList;

	protected abstract readonly tool: MINE_TOOL_TYPE;
	/** Language id of what is said when there is none left. */
	protected abstract readonly shortage: string;

	override onDisable(): void {
		this.onPreEnd();
	}

	setMineList(mineList: UIMineList): this {
		this.mineList = mineList;
		return this;
	}

	/** Uses the tool, if it may be used there and there is one. */
	async digItem(item: UIMineItem | null): Promise<void> {
		if (item && this.digEnable(item)) await this.onDigItem(item);
	}

	/** Whether it may be used; if not, the player is told why. */
	digEnable(item: UIMineItem): boolean {
		const [isAllowed, reason] = this.getItemOptionEnable(item);
		const refusal = MgrMine.Instance.countOf(this.tool) > 0 ? !isAllowed && reason : this.shortage;
		if (refusal) Toast.warn(Language.Instance.getLangByID(refusal));
		return !refusal;
	}

	/** Looks only at the place, not at the stock. */
	abstract getItemOptionEnable(item: UIMineItem): Verdict;
	/** Shows what it would reach from a tile, or nothing. */
	abstract onPreItem(item: UIMineItem | null): void;
	abstract onPreEnd(): void;
	/** Flashes what a tap will reach. */
	abstract onPlaySelect(item: UIMineItem): void;
	protected abstract onDigItem(item: UIMineItem): Promise<void>;

	protected get item(): number {
		return mineTools[this.tool].item;
	}

	/** Light falls from a tile that was cleared to those around it. */
	protected trySeachAround(row: number, col: number): void {
		const lit: TilePlace[] = [];
		if (isOpenSpace(MgrMine.Instance.getInfo(row, col))) MgrMine.Instance.seachAround(row, col, lit);
		this.show(lit);
	}

	/** Light falls from a row into the next one. Answers whether it reached anything new. */
	protected trySeachNextRow(row: number): boolean {
		const lit: TilePlace[] = [];
		for (let col = 0; col < MINE_MAX_COL_COUNT; col++) {
			if (isOpenSpace(MgrMine.Instance.getInfo(row, col))) MgrMine.Instance.seachNextRow(row, col, lit);
		}
		this.show(lit);
		return lit.length > 0;
	}

	/**
	 * Follows the light down, row by row, as far as it reaches; but looks at every row to the last one that was dug. The mine is
	 * as it will be, and saved, before it scrolls: the game may end at any moment.
	 */
	protected async descend(row: number, col: number, lastRow = row): Promise<void> {
		const mine = MgrMine.Instance;
		const before = mine.openDataDeep;
		for (let at = row; ; at++) {
			this.trySeachAround(at, col);
			const isLit = this.trySeachNextRow(at);
			if (!isLit && at >= lastRow) break;
			if (isLit && at >= mine.digDeep) await this.appendRows(at + 1);
		}
		mine.saveData();
		if (mine.openDataDeep === before) return;
		await this.mineList.moveDeep(mine.openDataDeep - before);
		this.mineList.removeTopMines();
		mine.removeTopRow();
	}

	/** Goes down to this row, with some rows ready below it. */
	protected async appendRows(deep: number): Promise<void> {
		const mine = MgrMine.Instance;
		const first = mine.openDataDeep;
		mine.saveData(); // the rows may take long to load, or not come at all
		await mine.deepen(deep);
		for (let row = first; row < mine.openDataDeep; row++) await this.mineList.addRowMines(row, mine.tileInfos[row]!);
	}

	/** Shows what has become of a tile: it crumbles, and what lay in it is paid. */
	protected openDigItem(item: UIMineItem, effects = this.mineList.content): void {
		const info = MgrMine.Instance.getInfo(item.row, item.col)!;
		const crumbling = CRUMBLING[item.tileType];
		if (crumbling && info.received) void this.mineList.playEffect(crumbling, item, effects);
		item.digCnt = info.digCnt;
		item.received = info.received;
		item.setTileType(info.tile);
		item.refreshSp();
		if (!info.received || info.sp === MINE_TILE_SP_TYPE.None) return;
		MgrMine.Instance.sendRewards(info, item.node.convertToWorldSpaceAR());
		void this.mineList.playEffect("find", item);
		void AudioPlayer.Instance.playEffect("Audios/find");
	}

	private show(lit: readonly TilePlace[]): void {
		for (const [index, { row, col }] of lit.entries()) this.mineList.getMine(row, col)?.lightUp(index * LIGHT_STEP);
	}
}

/** Whether light passes through. */
function isOpenSpace(tile: MineTileInfo | null): boolean {
	if (tile?.status !== MINE_TILE_STATUS.Open) return false;
	return tile.received || tile.tile === MINE_TILE_TYPE.Empty || isUnique(tile.tile);
}
