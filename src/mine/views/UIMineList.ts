import { HurtView } from "../../battle";
import { AssetPool, BUNDLE_NAMES, UIPrefabs } from "../../core";
import {
	appEvents,
	Component,
	component,
	type Node,
	type Skeleton,
	stopTweens,
	type TouchEvent2D,
	tween,
	type Vec2,
} from "../../engine";
import {
	MINE_BOTTOM_PREROW_COUNT,
	MINE_MAX_COL_COUNT,
	MINE_MAX_ROW_COUNT,
	MINE_TILE_SIZE,
	MINE_TILE_TYPE,
	type MineTileInfo,
} from "../tiles";
import { Neighbour, UIMineItem } from "./UIMineItem";

/** Rows in which tools reach sideways and down, above those that are only kept ready. */
const TOOL_ROWS = 7;
/** Above all tiles. */
const EFFECT_LAYER = 10;
/** Neighbours that are there before a tile: where they are, and where they see the new one. */
const EARLIER = [
	{ row: -1, col: -1, slot: Neighbour.UpperLeft, back: Neighbour.LowerRight },
	{ row: -1, col: 0, slot: Neighbour.Above, back: Neighbour.Below },
	{ row: -1, col: 1, slot: Neighbour.UpperRight, back: Neighbour.LowerLeft },
	{ row: 0, col: -1, slot: Neighbour.Left, back: Neighbour.Right },
] as const;

export interface MineListHost {
	onTouchItem(item: UIMineItem): void;
	/** A finger has come to another tile, or has left them. */
	onTouchMoveToItem?(item: UIMineItem | null): void;
}

/** Shows rows of tiles and tells which one is touched. Rows are counted from the top of the mine. */
@component("UIMineList")
export class UIMineList extends Component {
	/** Holds the tiles, and moves up by a tile for each row that is left behind. */
	content!: Node;
	/** The drill on its way down. */
	sp: Skeleton | null = null;

	delegate: MineListHost | null = null;
	/** By row and column. Rows that were left behind are empty. */
	mineItems: (UIMineItem | null)[][] = [];
	colCount = MINE_MAX_COL_COUNT;
	rowCount = 7;
	editMode = false;
	/** How far a finger must come before it counts as dragging. */
	dragThreshold = 40;

	private contentLeftTop: Vec2 = { x: 0, y: 0 };
	private touchStartPos: Vec2 | null = null;
	private lastTouchMoveItem: UIMineItem | null = null;
	private isDragging = false;
	private _moveDeepRunning = false;
	private isSeen = false;
	/** Who waits for something that is being shown. */
	private readonly viewers = new Set<() => void>();
	private readonly effects = new Set<Node>();

	override onEnable(): void {
		this._moveDeepRunning = false;
		if (this.sp) this.sp.node.active = false;
		for (const effect of this.effects) this.endEffect(effect);
		this.isSeen = true;
		appEvents.on("hide", this.lookAway, this);
		appEvents.on("show", this.lookAgain, this);
		this.node.on("touch-start", this.onTouchStart, this);
		if (!this.editMode) return;
		this.node.on("touch-move", this.onTouchMove, this);
		this.node.on("touch-end", this.onTouchEnd, this);
		this.node.on("touch-cancel", this.onTouchEnd, this);
	}

	override onDisable(): void {
		this.node.targetOff(this);
		appEvents.targetOff(this);
		this.lookAway();
	}

	/** For the editor: also tells where a finger is dragged. */
	setEditMode(isEditing: boolean): void {
		this.editMode = isEditing;
	}

	setUICount(rows: number, cols: number): void {
		this.rowCount = rows;
		this.colCount = cols;
		const shown = this.editMode ? rows : rows - (MINE_BOTTOM_PREROW_COUNT - 1);
		this.contentLeftTop = { x: (-MINE_TILE_SIZE.width * cols) / 2, y: (MINE_TILE_SIZE.height * shown) / 2 };
	}

	/** Shows a row at the top. */
	setToDeep(row: number): void {
		this.content.y = row * MINE_TILE_SIZE.height;
	}

	// Which tile

	getLocationItem(point: Vec2): UIMineItem | null {
		const { x, y } = this.node.convertToNodeSpaceAR(point);
		const { width, height } = MINE_TILE_SIZE;
		const row = Math.floor((this.content.y + this.contentLeftTop.y - y) / height);
		return this.getMine(row, Math.floor((x - this.contentLeftTop.x) / width));
	}

	getMine(row: number, col: number): UIMineItem | null {
		return this.mineItems[row]?.[col] ?? null;
	}

	getRowMine(row: number): readonly (UIMineItem | null)[] | undefined {
		return this.mineItems[row];
	}

	getLastRowMines(): readonly (UIMineItem | null)[] {
		return this.mineItems.at(-1) ?? [];
	}

	/** The highest row that tools reach. */
	getTopRow(): number {
		return this.getBottomRow() - TOOL_ROWS;
	}

	/** The lowest row that a bomb reaches. */
	getBottomRow(): number {
		return this.mineItems.length - MINE_BOTTOM_PREROW_COUNT;
	}

	/** What the drill goes through, from the top. */
	getColMines(col: number): UIMineItem[] {
		const top = this.getTopRow();
		const column = Array.from({ length: TOOL_ROWS }, (_, i) => this.getMine(top + i, col));
		return column.filter((item) => item !== null);
	}

	/** Whether a tool may be dragged there. */
	isInVisible({ row }: UIMineItem): boolean {
		const { length } = this.mineItems;
		return length - row > 3 && row > length - MINE_MAX_ROW_COUNT;
	}

	// Rows come and go

	/** Shows a tile; one that is there already takes over what has changed. */
	async addMine(row: number, col: number, info: MineTileInfo): Promise<UIMineItem> {
		const item = this.getMine(row, col) ?? (await this.placeMine(row, col));
		item.setInfo(info);
		this.acquaint(item);
		item.refreshTile();
		item.refreshSp();
		return item;
	}

	async addRowMines(row: number, infos: readonly MineTileInfo[]): Promise<readonly UIMineItem[]> {
		const items: UIMineItem[] = [];
		for (const [col, info] of infos.entries()) items.push(await this.addMine(row, col, info));
		return items;
	}

	async createMineItem(): Promise<UIMineItem> {
		const node = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, UIPrefabs.MineItem.url);
		this.content.addChild(node);
		return node.getComponent(UIMineItem)!;
	}

	/** Gives back the rows above those that are kept. */
	removeTopMines(): void {
		const firstKept = Math.max(0, this.mineItems.length - this.rowCount);
		for (const row of this.mineItems.slice(0, firstKept)) {
			for (const item of row?.splice(0) ?? []) {
				item?.clear();
				if (item) AssetPool.Instance.put(item);
			}
		}
	}

	/** Goes so many rows deeper, with a rumble. */
	async moveDeep(rows: number): Promise<void> {
		this._moveDeepRunning = true;
		const { content } = this;
		const goal = content.y + rows * MINE_TILE_SIZE.height;
		const shake = tween(content).by(0.1, { x: 8 }).by(0.1, { x: -8 }).wait(0.02).by(0.11, { x: 5 }).by(0.11, { x: -5 });
		const step = tween(content).parallel(tween(content).by(0.44, { y: MINE_TILE_SIZE.height }), shake);
		await this.watch(tween(content).repeat(rows, step).start());
		stopTweens(content);
		content.setPosition(0, goal);
		this._moveDeepRunning = false;
	}

	// What is shown meanwhile

	/**
	 * Waits for something that is being shown, but only as long as anybody can see it: what a tool has begun comes to its end
	 * even when the player leaves.
	 */
	watch(show: Promise<unknown>): Promise<void> {
		if (!this.isSeen) return Promise.resolve();
		return new Promise((resolve) => {
			this.viewers.add(resolve);
			void show.then(() => {
				this.viewers.delete(resolve);
				resolve();
			});
		});
	}

	/** Plays a clip over a tile, in `parent`: the content moves with the tiles, this node stays. */
	async playEffect(clip: string, { node: tile }: UIMineItem, parent = this.content): Promise<void> {
		const { x, y } = parent.convertToNodeSpaceAR(tile.convertToWorldSpaceAR());
		const effect = await AssetPool.Instance.createObjAsync(BUNDLE_NAMES.Game, UIPrefabs.MineBomb.url);
		effect.setPosition(x, y);
		parent.addChild(effect, EFFECT_LAYER);
		this.effects.add(effect);
		effect.getComponent(HurtView)!.play(clip, () => this.endEffect(effect));
	}

	private endEffect(effect: Node): void {
		this.effects.delete(effect);
		AssetPool.Instance.put(effect);
	}

	private lookAway(): void {
		this.isSeen = false;
		for (const stopWaiting of this.viewers) stopWaiting();
		this.viewers.clear();
	}

	private lookAgain(): void {
		this.isSeen = true;
	}

	private async placeMine(row: number, col: number): Promise<UIMineItem> {
		const item = await this.createMineItem();
		const { width, height } = MINE_TILE_SIZE;
		const { x, y } = this.contentLeftTop;
		item.node.setPosition(x + (col + 0.5) * width, y - (row + 0.5) * height);
		Object.assign(item, { row, col });
		this.mineItems[row] ??= [];
		this.mineItems[row][col] = item;
		return item;
	}

	/** Lets a tile and those around it see each other. */
	private acquaint(item: UIMineItem): void {
		for (const { row, col, slot, back } of EARLIER) {
			const neighbour = this.getMine(item.row + row, item.col + col);
			if (!neighbour) continue;
			item.addWatch(neighbour, slot);
			neighbour.addWatch(item, back);
		}
	}

	// Touches

	private onTouchStart(event: TouchEvent2D): void {
		if (this._moveDeepRunning) return;
		this.touchStartPos = { x: event.x, y: event.y };
		const item = this.getLocationItem(event);
		// the second of two quick taps on a tile that the first one has cleared
		if (event.isSecond && item?.tileType === MINE_TILE_TYPE.Empty) return;
		if (item) this.delegate?.onTouchItem(item);
	}

	private onTouchMove(event: TouchEvent2D): void {
		const start = this.touchStartPos;
		if (this._moveDeepRunning || !start) return;
		this.isDragging ||= Math.hypot(event.x - start.x, event.y - start.y) >= this.dragThreshold;
		if (!this.isDragging) return;
		const item = this.getLocationItem(event);
		if (item === this.lastTouchMoveItem) return;
		this.lastTouchMoveItem = item;
		this.delegate?.onTouchMoveToItem?.(item);
	}

	private onTouchEnd(): void {
		this.lastTouchMoveItem = null;
		this.touchStartPos = null;
		this.isDragging = false;
	}
}
