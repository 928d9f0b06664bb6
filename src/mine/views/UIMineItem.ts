import { AssetMgr, BUNDLE_NAMES, COLOR_WHITE, MINE_IMAGE_URL, SpecialGuideEnum } from "../../core";
import { Component, component, type Label, loop, type Node, type Sprite, stopTweens, tween } from "../../engine";
import { neighbours } from "../../player";
import type { MineCell } from "../../tables";
import {
	isSolid,
	isUnique,
	MINE_TILE_SIZE,
	MINE_TILE_SP_TYPE,
	MINE_TILE_STATUS,
	MINE_TILE_TYPE,
	MINE_UNIQUE_PLACE,
	type MineTileInfo,
} from "../tiles";
import { depthTint } from "./depthTint";

const MINE_ITEM_EVENTS = { ChangeTile: "mine-item-change-tile", Clear: "mine-item-clear" } as const;

/** Where the eight neighbours of a tile are kept, clockwise from the upper left. */
export enum Neighbour {
	UpperLeft = 0,
	Above = 1,
	UpperRight = 2,
	Right = 3,
	LowerRight = 4,
	Below = 5,
	LowerLeft = 6,
	Left = 7,
}

export const FIND_PICTURES: Readonly<Partial<Record<MINE_TILE_SP_TYPE, string>>> = {
	[MINE_TILE_SP_TYPE.Bomb]: "mine_tile_sp_bomb",
	[MINE_TILE_SP_TYPE.Box]: "mine_tile_sp_box",
	[MINE_TILE_SP_TYPE.Bronze]: "mine_tile_sp_bronze",
	[MINE_TILE_SP_TYPE.Coin]: "mine_tile_sp_coin",
	[MINE_TILE_SP_TYPE.Drill]: "mine_tile_sp_drill",
	[MINE_TILE_SP_TYPE.Exp]: "mine_tile_sp_exp",
	[MINE_TILE_SP_TYPE.Gem]: "mine_tile_sp_gem",
	[MINE_TILE_SP_TYPE.Gold]: "mine_tile_sp_gold",
	[MINE_TILE_SP_TYPE.Pickax]: "mine_tile_sp_pickax",
	[MINE_TILE_SP_TYPE.Silver]: "mine_tile_sp_silver",
	[MINE_TILE_SP_TYPE.Cube]: "mine_icon_mine_reward_01",
	[MINE_TILE_SP_TYPE.CubeBronze]: "mine_icon_minecube_bronze",
	[MINE_TILE_SP_TYPE.CubeGold]: "mine_icon_minecube_gold",
	[MINE_TILE_SP_TYPE.CubeSilver]: "mine_icon_minecube_silver",
};

export const SOLID_PICTURES: Readonly<Partial<Record<MINE_TILE_TYPE, string>>> = {
	[MINE_TILE_TYPE.Rock]: "mine_tile_rock",
	[MINE_TILE_TYPE.Soil]: "mine_tile_soil",
};
const SIZES: Readonly<Partial<Record<MINE_TILE_TYPE, string>>> = {
	[MINE_TILE_TYPE.Unique1]: "200x200",
	[MINE_TILE_TYPE.Unique2]: "300x200",
	[MINE_TILE_TYPE.Unique3]: "400x200",
	[MINE_TILE_TYPE.Unique4]: "600x200",
};

const ALLOWED = "#8BEA5A";
const REFUSED = "#FF5A5A";
/** From the middle of a cell to the upper left corner of a large thing. */
const CORNER = 50;
/** How dark it is where no light has been. */
const DARKNESS = 170;
/** The tile that the guide has a new player dig first. */
const FIRST = { row: 6, col: 1 };

/** One tile of the mine on the screen: what it is made of, what lies in it, and whether the light has reached it. */
@component("UIMineItem")
export class UIMineItem extends Component {
	tileSprite!: Sprite;
	dimmedSprite!: Sprite;
	selectSprite!: Sprite;
	crackSprite!: Sprite;
	crackSprite2!: Sprite;
	spSprite!: Sprite;
	/** What grows on soil and rock that has nothing above it. */
	edgeSprite: Sprite | null = null;
	/** Says where it is, if the prefab has one. */
	rowLabel: Label | null = null;

	tileType = MINE_TILE_TYPE.Empty;
	spType = MINE_TILE_SP_TYPE.None;
	/** The tile's `unique`. */
	uniqueStart = 0;
	digCnt = 0;
	received = false;
	/** By `Neighbour`. */
	readonly watchs: (UIMineItem | null)[] = Array.from({ length: 8 }, () => null);

	private _status = MINE_TILE_STATUS.Close;
	private _row = 0;
	private _col = 0;

	get status(): MINE_TILE_STATUS {
		return this._status;
	}

	set status(status: MINE_TILE_STATUS) {
		if (status === this._status) return;
		this._status = status;
		this.refreshStatus();
	}

	get row(): number {
		return this._row;
	}

	set row(row: number) {
		this._row = row;
		this.showPlace();
	}

	get col(): number {
		return this._col;
	}

	set col(col: number) {
		this._col = col;
		this.showPlace();
	}

	override onEnable(): void {
		this.refreshTile();
		this.refreshSp();
		this.showCrack();
		this.crackSprite2.node.active = false;
		this.hideSelect();
	}

	override start(): void {
		if (this.row !== FIRST.row || this.col !== FIRST.col) return;
		neighbours.guide.pointAt(SpecialGuideEnum.TouchMineItem, this.node);
	}

	override onDisable(): void {
		for (const slot of this.watchs.keys()) this.addWatch(null, slot);
	}

	/** Takes over a tile. Its pictures change with `refreshTile` and `refreshSp`. */
	setInfo({ sp, tile, unique, digCnt, status, received }: MineTileInfo): void {
		Object.assign(this, { spType: sp, tileType: tile, uniqueStart: unique, digCnt, received, _status: status });
		this.refreshStatus();
		this.showCrack();
	}

	/** As the layouts describe it. */
	formatInfo(): MineCell {
		return [this.spType, this.tileType, this.uniqueStart];
	}

	setTileType(tile: MINE_TILE_TYPE): void {
		if (tile === this.tileType) return;
		this.tileType = tile;
		this.showCrack();
		this.node.emit(MINE_ITEM_EVENTS.ChangeTile, this);
		this.refreshTile();
	}

	setSpType(find: MINE_TILE_SP_TYPE): void {
		this.spType = find;
		this.refreshSp();
	}

	/** However often this is asked for, the picture changes once a frame, and out of sight not before it is seen again. */
	refreshTile(): void {
		if (this.node.activeInHierarchy) loop.beforeDraw(this.drawTile, this);
	}

	refreshSp(): void {
		if (this.node.activeInHierarchy) loop.beforeDraw(this.drawFind, this);
	}

	refreshStatus(): void {
		const { node } = this.dimmedSprite;
		stopTweens(node);
		node.active = this.status === MINE_TILE_STATUS.Close;
		node.opacity = DARKNESS;
	}

	/** Lets the light in, a moment later: it spreads from where somebody has dug. */
	lightUp(delay: number): void {
		if (this.status === MINE_TILE_STATUS.Open) return;
		this.status = MINE_TILE_STATUS.Open;
		const { node } = this.dimmedSprite;
		node.active = true;
		void tween(node)
			.wait(delay)
			.to(0.22, { opacity: 0 }, { easing: "sineOut" })
			.call(() => {
				node.active = false;
			})
			.start();
	}

	// The frame around the tiles that a tool will reach

	showSelect(isRefused = false): void {
		const { node } = this.selectSprite;
		stopTweens(node);
		node.color = isRefused ? REFUSED : ALLOWED;
		show(node);
	}

	playSelect(isRefused = false): void {
		this.showSelect(isRefused);
		const { node } = this.selectSprite;
		node.opacity = 0;
		void tween(node)
			.to(0.02, { opacity: 255 })
			.wait(0.12)
			.to(0.02, { opacity: 0 })
			.call(() => this.hideSelect())
			.start();
	}

	hideSelect(): void {
		this.selectSprite.node.active = false;
	}

	/** The crack that the next stroke makes. Only rock cracks; the first one stays. */
	async playDigEffect(): Promise<void> {
		if (this.tileType !== MINE_TILE_TYPE.Rock) return;
		const isFirst = this.digCnt === 0;
		const { node } = isFirst ? this.crackSprite : this.crackSprite2;
		if (!isFirst) this.crackSprite.node.active = false;
		show(node);
		node.opacity = 0;
		await tween(node).to(0.05, { opacity: 255 }).wait(0.1).start();
		if (!isFirst || this.tileType !== MINE_TILE_TYPE.Rock) node.active = false;
	}

	/** Follows what becomes of a neighbour; null forgets it. */
	addWatch(neighbour: UIMineItem | null, slot: Neighbour): void {
		const before = this.watchs[slot];
		if (neighbour === before) return;
		before?.node.targetOff(this);
		this.watchs[slot] = neighbour;
		if (!neighbour) return;
		neighbour.node.on(MINE_ITEM_EVENTS.ChangeTile, this.refreshTile, this);
		neighbour.node.on(MINE_ITEM_EVENTS.Clear, () => this.addWatch(null, slot), this);
	}

	/** Tells the neighbours that it goes. */
	clear(): void {
		this.node.emit(MINE_ITEM_EVENTS.Clear, this);
	}

	/** Struck rock stays cracked until it is gone, also when the screen opens again. */
	private showCrack(): void {
		const { node } = this.crackSprite;
		if (this.tileType === MINE_TILE_TYPE.Rock && this.digCnt === 1) show(node);
		else node.active = false;
	}

	private drawTile(): void {
		const { node } = this.tileSprite;
		const isLarge = isUnique(this.tileType);
		node.color = isLarge ? COLOR_WHITE : depthTint(this.row);
		const width = isLarge ? MINE_UNIQUE_PLACE[this.tileType]! * MINE_TILE_SIZE.width : MINE_TILE_SIZE.width;
		node.setAnchor(isLarge ? 0 : 0.5, isLarge ? 1 : 0.5);
		node.setPosition(isLarge ? -CORNER : 0, isLarge ? CORNER : 0);
		node.setContentSize(width, MINE_TILE_SIZE.height * (isLarge ? 2 : 1));
		showFrame(this.tileSprite, this.pictureOf());
		if (!this.edgeSprite) return;
		const above = this.watchs[Neighbour.Above];
		this.edgeSprite.node.active = isSolid(this.tileType) && above !== null && !isSolid(above.tileType);
	}

	private drawFind(): void {
		showFrame(this.spSprite, this.received ? undefined : FIND_PICTURES[this.spType]);
	}

	private pictureOf(): string | undefined {
		if (!isUnique(this.tileType)) return SOLID_PICTURES[this.tileType];
		return this.uniqueStart === 0 ? `mine_tile_unique_${SIZES[this.tileType]}_00` : undefined;
	}

	private showPlace(): void {
		if (this.rowLabel) this.rowLabel.string = `${this.row}-${this.col}`;
	}
}

function show(node: Node): void {
	node.active = true;
	node.opacity = 255;
}

/** Shows a picture of the mine; all of them are loaded with the game. */
function showFrame(sprite: Sprite, name: string | undefined): void {
	sprite.node.active = name !== undefined;
	if (name) sprite.spriteFrame = AssetMgr.Instance.getSpriteFrame(BUNDLE_NAMES.Game, `${MINE_IMAGE_URL}/${name}`);
}
