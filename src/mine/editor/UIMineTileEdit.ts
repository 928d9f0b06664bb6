/*
 * Joins the grid of the mine with the pickers and the file buttons. A touch chooses a cell, a
 * picker then changes its tile or its find, and dragging paints the chosen tile over further
 * cells. The cells themselves hold the layout: saving collects it from them, and reading writes it
 * back into them. Edits set `beChange`, which decides whether saving goes ahead and whether a new
 * layout has to ask first. `onLoad` has to size the grid before `onEnable` fills it.
 */
import { type Button, Component, component, type Label, page } from "../../engine";
import type { MineCell, MineLayout } from "../../tables";
import { Alert, shutButton, Toast } from "../../ui";
import {
	emptyTile,
	isSolid,
	isUnique,
	MINE_MAX_COL_COUNT,
	MINE_TILE_SP_TYPE,
	MINE_TILE_STATUS,
	MINE_TILE_TYPE,
	MINE_UNIQUE_PLACE,
	tileOf,
} from "../tiles";
import type { UIMineItem } from "../views/UIMineItem";
import type { MineListHost, UIMineList } from "../views/UIMineList";
import { getSpName, getTileName } from "./names";
import { UIMineEditSpItem, UIMineEditTileItem } from "./pickers";

/**
 * Also bounds large things: they are two rows high, so the last row where one can begin is 7 - 2 =
 * 5, counted from 0.
 */
const ROWS = 7;
const FILE = { mime: "application/json", extension: ".json" };
const { Empty, Soil } = MINE_TILE_TYPE;
const { None, Cube } = MINE_TILE_SP_TYPE;

/** For developers: draws layouts of the mine and keeps them as files. */
@component("UIMineTileEdit")
export class UIMineTileEdit extends Component implements MineListHost {
	/** What the chosen cell is. */
	tileInfo!: Label;
	/**
	 * More than a display: its text is the name proposed when saving, and the one `create` derives
	 * the next name from.
	 */
	fileName!: Label;
	btnSave!: Button;
	btnRead!: Button;
	btnCreate!: Button;
	/** Back to the game. */
	btnLeave!: Button;
	mineList!: UIMineList;

	/**
	 * The chosen cell. Null until the first touch and again after `clear`.
	 */
	preTouchItem: UIMineItem | null = null;
	/** Also what a finger paints when it is dragged. */
	selectTileTypeItem: UIMineEditTileItem | null = null;
	/**
	 * Gathered once in `onLoad`; `refreshSpList` goes through it to show or hide the pickers.
	 */
	private editSpItems: UIMineEditSpItem[] = [];
	private hasChanged = false;

	get beChange(): boolean {
		return this.hasChanged;
	}

	/**
	 * Change the flag through here, also inside the class, or the save button shows the wrong
	 * state.
	 */
	set beChange(hasChanged: boolean) {
		this.hasChanged = hasChanged;
		shutButton(this.btnSave, "over", !hasChanged);
	}

	override onLoad(): void {
		this.mineList.setEditMode(true);
		this.mineList.setUICount(ROWS, MINE_MAX_COL_COUNT);
		this.mineList.delegate = this;
		this.editSpItems = this.getComponentsInChildren(UIMineEditSpItem);
		for (const picker of this.editSpItems) picker.node.on("click", () => this.onClickEditSpItem(picker), this);
		for (const picker of this.getComponentsInChildren(UIMineEditTileItem)) {
			picker.node.on("click", () => this.onClickEditTileTypeItem(picker), this);
		}
		this.btnSave.node.on("click", () => void this.onClickSave(), this);
		this.btnRead.node.on("click", () => void this.onClickRead(), this);
		this.btnCreate.node.on("click", this.onClickCreate, this);
		this.btnLeave.node.on("click", () => page.reload(), this);
		page.showStatistics(false);
	}

	override async onEnable(): Promise<void> {
		// Filling the grid is no edit, so there is nothing to save yet.
		this.beChange = false;
		const row = Array.from({ length: MINE_MAX_COL_COUNT }, () => emptyTile(MINE_TILE_STATUS.Open));
		for (let index = 0; index < ROWS; index++) await this.mineList.addRowMines(index, row);
		// No cell is chosen at the start, so this shows the hint and hides the finds.
		this.refreshTileInfo();
		this.refreshSpList();
	}

	// Cells

	onTouchItem(item: UIMineItem): void {
		if (item === this.preTouchItem) return;
		this.preTouchItem?.hideSelect();
		this.preTouchItem = item;
		item.showSelect();
		this.refreshTileInfo();
		this.refreshSpList();
	}

	/** Paints what is simple; large things are placed one by one. */
	onTouchMoveToItem(item: UIMineItem | null): void {
		const tile = this.selectTileTypeItem?.tileType;
		// A cell that already has this tile is left alone, which spares its find: dragging soil
		// over soil with a gem keeps the gem.
		if (!item || tile === undefined || isUnique(tile) || item.tileType === tile) return;
		item.setTileType(tile);
		item.setSpType(None);
		this.beChange = true;
	}

	onClickEditSpItem({ spType }: UIMineEditSpItem): void {
		const item = this.preTouchItem;
		// Also turns away a missing cell, so `item` can't be null further down.
		const refusal = refusalOf(item, spType);
		if (refusal) {
			Toast.warn(refusal);
			return;
		}
		if (item!.spType !== spType) {
			item!.setSpType(spType);
			this.beChange = true;
		}
		this.refreshTileInfo();
	}

	onClickEditTileTypeItem(picker: UIMineEditTileItem): void {
		// The picker is marked before a cell is asked for. Even with none chosen, its tile is
		// ready for painting by dragging.
		this.selectTileTypeItem?.hideSelect();
		this.selectTileTypeItem = picker;
		picker.showSelect();
		const item = this.preTouchItem;
		if (!item) {
			Toast.warn("先选择地块");
			return;
		}
		if (item.tileType !== picker.tileType) {
			if (isUnique(picker.tileType)) this.placeUnique(item, picker.tileType);
			else this.setPlain(item, picker.tileType);
			this.beChange = true;
			// Which finds are offered depends on the tile alone, so they need refreshing only when
			// it changes.
			this.refreshSpList();
		}
		this.refreshTileInfo();
	}

	/** Large things keep inside the grid: they move to the left, and up from the last row. Their left cells keep their finds. */
	private placeUnique({ row, col }: UIMineItem, tile: MINE_TILE_TYPE): void {
		// With six columns, a thing four wide set at row 2, column 4 begins at column min(4, 6 -
		// 4) = 2 and covers columns 2 to 5. Set in row 6, it begins in row min(6, 5) = 5.
		const width = MINE_UNIQUE_PLACE[tile]!;
		const left = Math.min(col, MINE_MAX_COL_COUNT - width);
		const top = Math.min(row, ROWS - 2);
		for (const mark of [0, 1]) {
			for (let at = left; at < left + width; at++) {
				const cell = this.mineList.getMine(top + mark, at)!;
				// Marks the left cell of the upper row with 0, that of the lower row with 1, and
				// the others with -1. The mark goes into the file with the cell.
				cell.uniqueStart = at === left ? mark : -1;
				if (at > left) cell.setSpType(None);
				cell.setTileType(tile);
				cell.refreshTile();
			}
		}
	}

	/** The rest of a large thing goes with its first cell that becomes something else. */
	private setPlain(item: UIMineItem, tile: MINE_TILE_TYPE): void {
		const before = item.tileType;
		if (isUnique(before)) {
			// The thing is two rows high and the cell may belong to either, so the rows above and
			// below are both looked at. Rows outside the grid count as empty.
			for (const row of [item.row - 1, item.row, item.row + 1]) {
				for (const cell of this.mineList.getRowMine(row) ?? []) {
					if (!cell || cell === item || cell.tileType !== before) continue;
					cell.setTileType(Empty);
					cell.setSpType(None);
				}
			}
		}
		item.setTileType(tile);
	}

	// Files

	/** Rows of cells, as the game reads them. */
	formatTileInfo(): MineLayout {
		// Counts on a filled grid: a gap would throw here.
		return this.mineList.mineItems.map((row) => row.map((item) => item!.formatInfo()));
	}

	async onClickSave(): Promise<void> {
		if (!this.beChange) {
			Toast.warn("当前未修改，无需保存");
			return;
		}
		const text = JSON.stringify(this.formatTileInfo());
		try {
			const name = await page.saveFile(this.fileName.string, text, { ...FILE, description: "保存文件" });
			// Cancelling takes the same way out as a failure, so the flag stays set and the edits
			// can still be saved.
			if (name === null) throw new Error("已取消");
			// The name that was really used may differ from the proposed one.
			this.fileName.string = name;
			this.beChange = false;
			page.alert(`保存成功: ${name}`);
		} catch (error) {
			page.alert(`保存失败: ${messageOf(error)}`);
		}
	}

	async onClickRead(): Promise<void> {
		try {
			const file = await page.openFile({ ...FILE, description: "选择文件" });
			if (!file) throw new Error("已取消");
			this.fileName.string = file.name;
			const layout = readLayout(file.text);
			if (layout) this.refreshList(layout);
			else page.alert("读取文件不错误，此配置文件非挖矿配置");
		} catch (error) {
			page.alert(`选择文件失败:${messageOf(error)}`);
		}
	}

	/** Copies a layout into the grid, as far as both reach. */
	refreshList(layout: MineLayout): void {
		for (const [row, cells] of layout.entries()) {
			for (const [col, cell] of cells.entries()) {
				// Cells beyond the grid are skipped, and grid cells the layout doesn't reach stay
				// as they are: a layout of three rows leaves the other four alone.
				const item = this.mineList.getMine(row, col);
				if (item) void this.mineList.addMine(row, col, tileOf(cell, MINE_TILE_STATUS.Open));
			}
		}
	}

	onClickCreate(): void {
		if (!this.beChange) {
			this.create();
			return;
		}
		const question = Alert.open("当前编辑未保存，是否覆盖创建？（覆盖后原修改将丢失）");
		question.confirm(() => this.create());
		question.cancel();
	}

	/** An empty grid under a name of its own. */
	private create(): void {
		// Only the part before the first dot grows: "a.b.json" becomes "a-1.b.json", and next
		// "a-1-1.b.json".
		const [name, ...endings] = this.fileName.string.split(".");
		this.fileName.string = [`${name}-1`, ...endings].join(".");
		this.clear();
	}

	clear(): void {
		this.preTouchItem?.hideSelect();
		this.preTouchItem = null;
		for (const item of this.mineList.mineItems.flat()) {
			// Without this, marks of former large things would be saved with the empty cells.
			item!.uniqueStart = -1;
			item!.setTileType(Empty);
			item!.setSpType(None);
		}
		this.beChange = false;
		this.refreshTileInfo();
		this.refreshSpList();
	}

	// What is shown

	refreshTileInfo(): void {
		const item = this.preTouchItem;
		this.tileInfo.string = item ? `${getTileName(item.tileType)} ${getSpName(item.spType)}` : "未选择";
	}

	/** Only what may lie in the chosen cell. */
	refreshSpList(): void {
		// Without a chosen cell nothing is offered, as for an empty one. The comparison relies on
		// the order of the enum: finds for large things start at `Cube`, those for soil lie before
		// it.
		const tile = this.preTouchItem?.tileType ?? Empty;
		for (const { node, spType } of this.editSpItems) {
			node.active = isUnique(tile) ? spType >= Cube : tile === Soil && spType < Cube;
		}
	}
}

/** Why a find can't lie there. */
function refusalOf(item: UIMineItem | null, find: MINE_TILE_SP_TYPE): string | undefined {
	// Keeps the same rules as `refreshSpList`, but gives a reason, and holds for calls that don't
	// come from a visible picker. An empty cell refuses even `None`.
	if (!item) return "先选择地块";
	if (item.tileType === Empty) return "设置了图块才能设置物品";
	if (isSolid(item.tileType) && item.tileType !== Soil) return "物品不能放到岩石上";
	if (isUnique(item.tileType) && find < Cube) return "整体物品上放置物品错误!";
	if (item.tileType === Soil && find >= Cube) return "图块上放置物品错误!";
	return undefined;
}

/** Null for what is no layout. */
function readLayout(text: string): MineLayout | null {
	try {
		const layout: unknown = JSON.parse(text);
		// Checks the shape before anything touches the grid, so a refused file leaves the cells
		// unchanged. An empty array passes and copies nothing.
		return Array.isArray(layout) && layout.every((row) => Array.isArray(row) && row.every(isCell)) ? layout : null;
	} catch {
		return null;
	}
}

function isCell(cell: unknown): cell is MineCell {
	// Three whole numbers: [1,2] fails by its length, [1,2,"3"] by its text.
	return Array.isArray(cell) && cell.length === 3 && cell.every(Number.isInteger);
}

function messageOf(error: unknown): string {
	// Anything can be thrown, not just an `Error`.
	return error instanceof Error ? error.message : String(error);
}
