import { MgrGear } from "../cards";
import {
	ASSET_TYPE,
	form,
	GameConst,
	GlobalEvent,
	Kept,
	PROP_TYPE,
	QUEST_ACTIVE_ID,
	SpecialGuideEnum,
	Turns,
	UnlockSysType,
} from "../core";
import { component, globalEvents, services, type Vec2 } from "../engine";
import { MgrHero } from "../heroes";
import { AssetGetType, neighbours as playerNeighbours, UserData } from "../player";
import { AssetCfg, GearCfg, MINE_REWARD_TYPE, type MineCell, MineRewardCfg, MineRewardGearCfg } from "../tables";
import { UIRewardPop } from "../ui";
import { cubeCount, wholeBonus } from "./amounts";
import { LayoutRows } from "./LayoutRows";
import { lightAround, lightUp } from "./light";
import { MgrMineResearch } from "./MgrMineResearch";
import { MgrMineTools } from "./MgrMineTools";
import {
	emptyTile,
	isSolid,
	isUnique,
	MINE_BOTTOM_PREROW_COUNT,
	MINE_MAX_COL_COUNT,
	MINE_MAX_ROW_COUNT,
	MINE_TILE_SP_TYPE,
	MINE_TILE_STATUS,
	MINE_TILE_TYPE,
	MineDigCount,
	type MineTileInfo,
	type TilePlace,
	tileForm,
	tileOf,
} from "./tiles";

/** Below five rows of open air. */
const FIRST_DEPTH = 6;

/**
 * The mine: an endless shaft, six tiles wide. Only its last rows are kept; rows above fall away as it grows. The player's
 * tools dig with `dig` and `bomb`, and light lets them go on from there.
 */
@component("MgrMine")
export class MgrMine extends MgrMineTools {
	declare static Instance: MgrMine;

	/** By row from the top; null for rows that are gone, and for row 0, which never was. */
	tileInfos: (MineTileInfo[] | null)[] = [];
	readonly layouts = new LayoutRows();
	/** Whoever digs, or shows what was dug, waits here until the one before him is through. */
	readonly turns = new Turns();

	private readonly rows = new Kept("mine-tile-info-key", form.list(form.list(tileForm)));
	private readonly depth = new Kept("mine-dig-deep-key", form.number(FIRST_DEPTH));
	private readonly total = new Kept("mine-dig-total-cnt-key", form.number());
	private building: Promise<void> | null = null;

	/** The deepest row with a lit tile. Players read it as metres. */
	get digDeep(): number {
		return this.depth.value;
	}

	set digDeep(depth: number) {
		if (depth === this.digDeep) return;
		this.depth.value = depth;
		globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.MineDeep, depth);
	}

	/** Tiles of rock and soil cleared, with whatever tool. */
	get digTotalCnt(): number {
		return this.total.value;
	}

	/** The index of the next row to come. */
	get openDataDeep(): number {
		return this.tileInfos.length;
	}

	get cubeCount(): number {
		return cubeCount();
	}

	override load(): void {
		globalEvents.emit(GlobalEvent.UnlockValueChange, UnlockSysType.MineDeep, this.digDeep);
		this.layouts.restore();
		UserData.Instance.beginWith(ASSET_TYPE.MinePickax, GameConst.PICKAX_INITIAL_NUMBER);
		this.rows.load();
		if (this.rows.value.length > 0) this.restoreRows();
		else this.whenReady().catch((error) => services.log.error("The mine could not be built:", error));
	}

	/** Settles when the shaft is there, and builds it if that has failed before. */
	whenReady(): Promise<void> {
		if (!this.building && this.tileInfos.at(-MINE_MAX_ROW_COUNT)) return Promise.resolve();
		this.building ??= this.createTileDatas().finally(() => {
			this.building = null;
		});
		return this.building;
	}

	/** Moves the player to another depth. The rows follow with the next start. */
	setDigDepp(depth: number): void {
		this.digDeep = depth;
		globalEvents.emit(GlobalEvent.SetMineDigDeep, depth);
	}

	// Rows

	getInfo(row: number, col: number): MineTileInfo | null {
		return this.tileInfos[row]?.[col] ?? null;
	}

	/** A new mine, as deep as the player is: some air, the first rows of a layout, and light down to the topmost of them. */
	async createTileDatas(): Promise<void> {
		const { topRow } = this;
		this.tileInfos = Array.from({ length: topRow }, () => null);
		while (this.openDataDeep < this.digDeep) this.addRow(Array.from({ length: MINE_MAX_COL_COUNT }, () => emptyTile()));
		this.layouts.enterBand(0);
		while (this.openDataDeep < topRow + MINE_MAX_ROW_COUNT) await this.addRowToBottom();
		const surface = this.digDeep - 1;
		const lit: TilePlace[] = [];
		this.seachAndOpen(surface, 0, lit);
		for (let col = 0; col < MINE_MAX_COL_COUNT; col++) this.seachNextRow(surface, col, lit);
	}

	calcNextRowCfgData(depth = this.digDeep): Promise<readonly MineCell[]> {
		return this.layouts.next(depth);
	}

	/** Adds the next row of the layouts for a mine of this depth, still dark. */
	async addRowToBottom(depth = this.digDeep): Promise<MineTileInfo[]> {
		const cells = await this.calcNextRowCfgData(depth);
		const row = cells.map((cell) => tileOf(cell, MINE_TILE_STATUS.Close));
		this.addRow(row);
		return row;
	}

	addRow(row: MineTileInfo[]): boolean {
		if (row.length !== MINE_MAX_COL_COUNT) {
			services.log.error("添加行数据数量异常", row.length);
			return false;
		}
		this.tileInfos.push(row);
		return true;
	}

	/** Goes down to a depth, with some rows ready below it. Only when they are there does anything change, and all at once. */
	async deepen(depth: number): Promise<void> {
		while (this.openDataDeep - 1 < depth + MINE_BOTTOM_PREROW_COUNT) await this.addRowToBottom(depth);
		this.digDeep = depth;
		this.saveData();
	}

	/** Forgets the rows that have fallen out of the kept ones. */
	removeTopRow(): void {
		for (let row = this.openDataDeep - MINE_MAX_ROW_COUNT - 1; this.tileInfos[row]; row--) this.tileInfos[row] = null;
	}

	/** To be called in the frame of every change: what was found is paid by then. */
	saveData(): void {
		this.rows.value = this.tileInfos.slice(-MINE_MAX_ROW_COUNT).map((row) => row!);
	}

	// Light. Each search adds the tiles that it opens to its list.

	seachAndOpen(row: number, col: number, lit: TilePlace[]): void {
		lightUp(this.tileAt, row, col, lit);
	}

	seachAround(row: number, col: number, lit: TilePlace[]): void {
		lightAround(this.tileAt, row, col, lit);
	}

	seachNextRow(row: number, col: number, lit: TilePlace[]): void {
		lightUp(this.tileAt, row + 1, col, lit);
	}

	// Digging

	/** One stroke of a pickaxe. Answers whether it did anything. */
	dig(row: number, col: number, hits = 1): boolean {
		const tile = this.getInfo(row, col);
		if (!tile || tile.received || tile.status !== MINE_TILE_STATUS.Open) return false;
		if (isUnique(tile.tile)) {
			tile.received = tile.sp > MINE_TILE_SP_TYPE.None;
			return tile.received;
		}
		if (!isSolid(tile.tile)) return false;
		tile.digCnt += hits;
		if (tile.digCnt >= MineDigCount[tile.tile]!) {
			this.clear(tile);
			globalEvents.emit(GlobalEvent.QuestBatchCommit, QUEST_ACTIVE_ID.MineDig, 1, this.digTotalCnt);
		}
		return true;
	}

	/** Clears rock or soil at once, even in the dark. Answers whether there was any. */
	bomb(row: number, col: number): boolean {
		const tile = this.getInfo(row, col);
		if (!tile || !isSolid(tile.tile)) return false;
		this.clear(tile);
		globalEvents.emit(GlobalEvent.QuestCommit, QUEST_ACTIVE_ID.MineDig, this.digTotalCnt);
		return true;
	}

	// Finds

	/** Pays what lay in a tile; it flies off from this point of the screen. */
	sendRewards({ sp }: MineTileInfo, point: Vec2): void {
		const { type, id, count } = MineRewardCfg.Instance.randomReward(sp);
		if (type === MINE_REWARD_TYPE.Gear) {
			const gear = MineRewardGearCfg.Instance.randomReward(this.digDeep);
			MgrGear.Instance.addGear(gear, count);
			void UIRewardPop.addPop(GearCfg.Instance.get(gear)!.icon, count, 0, point);
			return;
		}
		const extra = id === ASSET_TYPE.MineCube ? this.getCubeAddationCount(count) : 0;
		UserData.Instance.addItem(id, count + extra, {
			sourcePos: point,
			type: AssetGetType.Mine,
			callback: () => this.checkGuideComplete(id),
		});
		void UIRewardPop.addPop(AssetCfg.Instance.get(id)!.icon, count, extra, point);
	}

	/** What research adds to a find of so many mine cubes. */
	getCubeAddationCount(count: number): number {
		return Math.floor((count * wholeBonus(PROP_TYPE.CubeAdd)) / 100);
	}

	/** Some finds are good for something new: the guide then leads there. */
	checkGuideComplete(id: number): void {
		const { guide } = playerNeighbours;
		const introduce = (step: SpecialGuideEnum, isUseful: () => boolean) => {
			if (!guide.isCompleteSpecialGuide(step) && isUseful()) guide.checkSpecial(step);
		};
		if (id === ASSET_TYPE.MineCube) {
			introduce(SpecialGuideEnum.TouchSearchButton, () => MgrMineResearch.Instance.getLvupEnableDatas().length > 0);
		} else if (id === ASSET_TYPE.SlimeExp) {
			introduce(SpecialGuideEnum.TouchHeroButton3, () => MgrHero.Instance.lvupEnableHeros().length > 0);
		}
	}

	private readonly tileAt = (row: number, col: number) => this.getInfo(row, col);

	private clear(tile: MineTileInfo): void {
		tile.received = true;
		tile.tile = MINE_TILE_TYPE.Empty;
		this.total.value++;
	}

	/** The first of the kept rows, which are the last ones of the mine: the depth says where they belong. */
	private get topRow(): number {
		return Math.max(1, this.digDeep + MINE_BOTTOM_PREROW_COUNT - MINE_MAX_ROW_COUNT + 1);
	}

	private restoreRows(): void {
		this.tileInfos = [...Array.from({ length: this.topRow }, () => null), ...this.rows.current.map((row) => [...row])];
	}
}
