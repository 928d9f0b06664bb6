/*
 * Builds the node tree of the digging screen and exports it as the prefab for UIPrefabs.MineView.
 * The tree has three layers: a masked shaft with the moving tiles, a head with depth, money and
 * finds, and a foot with the three tools. Components find each other by the node paths given to
 * at(), so a node that is renamed or moved needs its paths changed as well. The root is named
 * UIMineView but carries UIMineDigCtrl, which gets its labels, buttons and list from here.
 */
import { ASSET_TYPE, ButtonAudio, PLUNDER_COINS, SPINE_DATA_PATH, UIPrefabs } from "../../core";
import {
	BlockInputEvents,
	Button,
	Label,
	Layout,
	Mask,
	Skeleton,
	Sprite,
	Toggle,
	ToggleGroup,
	Widget,
} from "../../engine";
import { at, frame, type NodeSource, node, prefab, skeleton, use } from "../../engine/prefab";
import { AddCoinLabel, Draggable, SafeTop, UIAssetFlyItem, ViewAnimCtrl, ViewAnimFade } from "../../ui";
import { closeButton, filling, heading, kitFrame, moneyCounters, stretched, underfoot } from "../../ui/kit";
import { MINE_MAX_COL_COUNT, MINE_TILE_SIZE, MINE_TOOL_TYPE } from "../tiles";
import { DeepestInSight } from "./DeepestInSight";
import { UIMineAddBtn } from "./UIMineAddBtn";
import { UIMineDigCtrl } from "./UIMineDigCtrl";
import { UIMineDigOptionBtn } from "./UIMineDigOptionBtn";
import { UIMineList } from "./UIMineList";
import { UIMineWall } from "./UIMineWall";

const WIDTH = 750;
/** Above the tiles: the money, the depth and the way out. */
const HEAD = 152;
/** Below them: the tools. */
const FOOT = 238;
/** What is always seen of the next row, behind the stock of pickaxes. */
const GLIMPSE = 70;
/** Nine rows fit on an ordinary phone; long ones look further down. */
const SHAFT = { width: WIDTH, height: 1350 };
/** From the upper edge of the first row to the middle of the grid, as the grid counts. */
const GRID_TOP = 472.5;
/**
 * Height of one wall picture. UIMineWall gets it as its period, and with rows 105 high it spans
 * exactly four of them.
 */
const WALL = 420;
/**
 * Six rows of open air: with rows 105 high this is 630, so the surface picture ends where row 6
 * begins.
 */
const SKY = 6 * MINE_TILE_SIZE.height;

const view = (name: string) => frame(`UI/Images/MineView/${name}`);
const icon = (name: string) => frame(`UI/Images/Icon/Icon/${name}`);

/** Daylight, and the wall that follows it. Both begin at the top of row 0, and reach beyond it on phones with a notch. */
const daylight = node(
	"daylight",
	{ y: GRID_TOP },
	[],
	[
		stretched("sky", "white", { width: WIDTH + 40, height: 600, y: 299, color: "#6CC9FF" }),
		node("surface", { anchorY: 1, width: WIDTH + 20, height: SKY }, [
			use(Sprite, { sizeMode: "custom", spriteFrame: view("shaft_surface") }),
		]),
	],
);

/**
 * Six pictures hang from their upper edges at 892.5, 472.5, 52.5 and so on down to -1207.5.
 * UIMineWall moves them up by less than one period before it jumps back, so the lowest edge, near
 * -1628, rises to about -1208 at most and stays below the list's end at -877.5. The extra 1 in the
 * height lets neighbours overlap, so that no seam opens between them.
 */
const wall = node(
	"wall",
	{},
	[use(UIMineWall, { tiles: at("../tiles"), period: WALL })],
	Array.from({ length: 6 }, (_, i) =>
		node(`part${i}`, { y: GRID_TOP + WALL * (1 - i), anchorY: 1, width: WIDTH + 20, height: WALL + 1 }, [
			use(Sprite, { sizeMode: "custom", spriteFrame: view("shaft_wall") }),
		]),
	),
);

/**
 * The lower edge lies 16 units behind the foot, 238 - 16 = 222 from the bottom, so no gap opens
 * between them. The list's anchorY is 1 - 472.5 / 1350 = 0.65: its origin is 472.5 below its upper
 * edge, and a y of GRID_TOP therefore means the top of row 0. Wall, tiles and drill stand in
 * drawing order, from back to front.
 */
const shaft = node(
	"shaft",
	SHAFT,
	[use(Mask), use(Widget, { top: 0, bottom: FOOT - 16, left: 0, right: 0, isAboveBar: true })],
	[
		node(
			"body",
			SHAFT,
			[use(SafeTop)],
			[
				node(
					"list",
					{ ...SHAFT, anchorY: 1 - GRID_TOP / SHAFT.height },
					[
						use(DeepestInSight, { head: HEAD, foot: GLIMPSE }),
						use(UIMineList, { content: at("./tiles"), sp: at("./drill", Skeleton), colCount: MINE_MAX_COL_COUNT }),
					],
					[
						wall,
						node("tiles", {}, [], [daylight]),
						node("drill", { active: false }, [use(Skeleton, { skeletonData: skeleton(`${SPINE_DATA_PATH}/mine`) })]),
					],
				),
			],
		),
	],
);

/** Finds that have no counter here fly into the bag. */
const BAG = [ASSET_TYPE.SlimeExp, ASSET_TYPE.RingChip, ASSET_TYPE.ToyChip, ASSET_TYPE.ToyCoin, ...PLUNDER_COINS];

/**
 * The bag carries one UIAssetFlyItem for each entry of BAG, so many kinds of finds share one
 * target, while cubes have their own counter beside it.
 */
const head = node(
	"head",
	{ width: WIDTH, height: HEAD },
	[use(SafeTop)],
	[
		stretched("shade", "fade-down", {
			width: WIDTH,
			height: 260,
			color: "#2E2A78",
			opacity: 150,
			components: [use(Widget, { top: -90, left: 0, right: 0 })],
		}),
		node(
			"top",
			{ width: WIDTH, height: HEAD },
			[use(Widget, { top: 0, left: 0, right: 0 })],
			[
				node(
					"sign",
					{ x: 0, y: -32 },
					[use(Sprite, { sizeMode: "raw", spriteFrame: view("depth_sign") })],
					[heading("depth", { size: 44, y: -6, box: [170, 56] })],
				),
				moneyCounters("money"),
				node("bag", { x: -330, y: 36, width: 66, height: 66 }, [
					use(Sprite, { sizeMode: "custom", spriteFrame: icon("bag") }),
					...BAG.map((assetType) => use(UIAssetFlyItem, { assetType })),
				]),
				stretched("cubes", "pill", { x: -250, y: -36, width: 178, height: 50 }, [
					node("icon", { x: -74, y: 1, width: 60, height: 60 }, [
						use(Sprite, { sizeMode: "custom", spriteFrame: icon("item_cube") }),
						use(UIAssetFlyItem, { assetType: ASSET_TYPE.MineCube }),
					]),
					heading("amount", { x: 16, size: 30, box: [112, 40], components: [use(AddCoinLabel)] }),
				]),
				closeButton("close", { x: 322, y: -36 }),
			],
		),
	],
);

/**
 * Tools stand 218 apart, which leaves 218 - 178 = 40 between them.
 */
const BUTTON = { width: 178, height: 168 };
/** Who moves a tool's picture no further has tapped the tool. */
const TREMBLE = 20;

/** A tool: tap it and then a tile, or drag its picture there. */
function tool(name: string, toolType: MINE_TOOL_TYPE, picture: string, x: number): NodeSource {
	// Asset id for the fly item on the tool's picture; Drill, for example, gives 102.
	const item = { [MINE_TOOL_TYPE.Pickax]: 101, [MINE_TOOL_TYPE.Drill]: 102, [MINE_TOOL_TYPE.Bomb]: 103 }[toolType];
	// The same flag sets the toggle and its golden mark, so that both agree before anything has
	// been tapped.
	const isFirst = toolType === MINE_TOOL_TYPE.Pickax;
	// Paths here start at this node. The add button comes last among the children, because it has
	// to be drawn over the count.
	return node(
		name,
		{ x, ...BUTTON },
		[
			use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("cell-dark") }),
			use(Toggle, { transition: "none", checkMark: at("./on"), isChecked: isFirst }),
			use(ButtonAudio),
			use(UIMineDigOptionBtn, {
				toolType,
				draggableIcon: at("./icon", Draggable),
				countLabel: at("./count/amount", AddCoinLabel),
			}),
		],
		[
			stretched("on", "cell-gold", { ...BUTTON, active: isFirst }),
			stretched("count", "pill", { y: -56, width: 118, height: 42 }, [
				heading("amount", { size: 28, box: [100, 36], components: [use(AddCoinLabel)] }),
			]),
			node("icon", { y: 20, width: 108, height: 108 }, [
				use(Sprite, { sizeMode: "custom", spriteFrame: icon(picture) }),
				use(Draggable, { revertPos: true, dragThreshold: TREMBLE }),
				use(UIAssetFlyItem, { assetType: item }),
			]),
			topUp("add", toolType),
		],
	);
}

/** Lies over the count when that has come to nothing. */
function topUp(name: string, toolType: MINE_TOOL_TYPE): NodeSource {
	// Starts hidden; at("./") hands over the sprite of this very node.
	return node(
		name,
		{ y: -52, width: 150, height: 62, active: false },
		[
			use(Sprite, { sizeMode: "raw", spriteFrame: icon("mine_btn_mine_02_on") }),
			use(Button),
			use(ButtonAudio),
			use(UIMineAddBtn, {
				toolType,
				faceSprite: at("./", Sprite),
				leftLabel: at("./left", Label),
				tagLabel: at("./tag/gift", Label),
			}),
		],
		[
			heading("left", { x: 24, y: 2, size: 30, box: [80, 40] }),
			stretched("tag", "badge-wide", { x: 54, y: 36, width: 72, height: 38 }, [heading("gift", { size: 24, y: 1 })]),
		],
	);
}

const { Pickax, Drill, Bomb } = MINE_TOOL_TYPE;

/**
 * The ToggleGroup sits on the parent of the three tools, so that choosing one releases the others.
 * BlockInputEvents keeps touches from the tiles, which run on for a bit behind the foot.
 */
const foot = stretched(
	"foot",
	"nav-bar",
	{
		width: WIDTH,
		height: FOOT,
		components: [use(Widget, { bottom: 0, isAboveBar: true }), use(BlockInputEvents), use(ToggleGroup)],
	},
	[
		underfoot(FOOT, WIDTH),
		tool("drill", Drill, "item_drill", -218),
		tool("pickaxe", Pickax, "item_pickaxe", 0),
		tool("bomb", Bomb, "item_firecracker", 218),
		stretched(
			"stock",
			"pill",
			{ y: 112, width: 250, height: 48, components: [use(Layout, { align: "center", spacingX: 14 })] },
			[heading("count", { size: 28 }), heading("time", { size: 28, color: "#FFE45C" })],
		),
	],
);

const HEADS = "body/head/top";

/**
 * The order of shaft, head and foot matters: later siblings are drawn over earlier ones, so head
 * and foot cover the ends of the shaft.
 */
export default prefab(
	"Game",
	UIPrefabs.MineView.url,
	node(
		"UIMineView",
		{ width: WIDTH, height: 1334 },
		[
			filling(),
			use(ViewAnimCtrl),
			use(BlockInputEvents),
			use(UIMineDigCtrl, {
				pickaxCdLabel: at("body/foot/stock/time", Label),
				pickaxCountLabel: at("body/foot/stock/count", Label),
				cubCountLabel: at(`${HEADS}/cubes/amount`, AddCoinLabel),
				mineList: at("body/shaft/body/list", UIMineList),
				deepMeterLabel: at(`${HEADS}/sign/depth`, Label),
				btnDrill: at("body/foot/drill", UIMineDigOptionBtn),
				btnPickax: at("body/foot/pickaxe", UIMineDigOptionBtn),
				btnBomb: at("body/foot/bomb", UIMineDigOptionBtn),
				btnAddMine: at("body/foot/pickaxe/add", UIMineAddBtn),
				btnAddDrill: at("body/foot/drill/add", UIMineAddBtn),
				btnAddBomb: at("body/foot/bomb/add", UIMineAddBtn),
				btnClose: at(`${HEADS}/close`, Button),
			}),
		],
		[node("body", { width: WIDTH, height: 1334 }, [filling(), use(ViewAnimFade)], [shaft, head, foot])],
	),
);
