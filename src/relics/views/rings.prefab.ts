/*
 * Describes four ring prefabs as data: a slot, a list cell, the detail window and the salvage
 * window. `ringCell` makes the first two and also the large cell in the details, and `ringGrid`
 * makes the framed list of both windows. Components find their nodes through the paths given to
 * `at`, so a node's name and its place in the tree are a contract: whoever renames or moves one
 * has to change the path too.
 */
import { ButtonAudio, UIPrefabs } from "../../core";
import { Button, Label, Layout, Widget } from "../../engine";
import { at, type NodeSource, node, prefab, prefabRef, use } from "../../engine/prefab";
import { UIGradeLabel } from "../../ui";
import {
	button,
	CELL,
	cellFields,
	cellParts,
	closingCross,
	counter,
	emptyCells,
	GAIN,
	heading,
	INK,
	icon,
	inset,
	lineBoard,
	MUTED,
	paidButton,
	picture,
	popup,
	scrollArea,
	sentence,
	stretched,
} from "../../ui/kit";
import type { Place } from "../../ui/kit/place";
import { AROUND_SPARE_RINGS, SALVAGE_HEIGHT, UIRingBreakView } from "./UIRingBreakView";
import { AROUND_BOX, RING_BOX_HEIGHT, UIRingDetailView } from "./UIRingDetailView";
import { RingItemViewType, UIRingEquipInfo } from "./UIRingEquipInfo";
import { UIRingInfo } from "./UIRingInfo";

const SLOT = "UI/UIPrefabs/Ring/UIRingSlot";
/**
 * Names the list cell's own prefab and is also what both windows hand to `prefabRef`, so the two
 * can't drift apart.
 */
const ITEM = "UI/UIPrefabs/Ring/UIRingItem";
/**
 * Positions count from the middle, so the left edge is at -320 and `24 - WIDTH / 2` puts a text at
 * -296. In windows 710 wide this leaves 35 on either side.
 */
const WIDTH = 640;

/**
 * `type` decides which optional fields the cell gets, and `marks` has to bring the nodes for them:
 * "selected" for RingView, "empty" for GearView. RingTopView needs neither. `place` is spread
 * before the size, so a caller can't change width or height through it; the large cell in the
 * details uses `scale` instead.
 */
function ringCell(name: string, type: RingItemViewType, place: Place = {}, marks: NodeSource[] = []): NodeSource {
	const { qualitySprite, iconSprite } = cellFields;
	const [quality, icon] = cellParts();
	const isInList = type === RingItemViewType.RingView;
	// Marks sit relative to the cell's corners: the level at the lower left, the strength at the
	// upper left, and "worn" at the lower right, hidden at first.
	return node(
		name,
		{ ...place, width: CELL, height: CELL },
		[
			...(isInList ? [use(Button, { isOnce: true }), use(ButtonAudio)] : []),
			use(UIRingEquipInfo, {
				qualitySprite,
				iconSprite,
				ringItemViewType: type,
				lvLabel: at("./level", Label),
				strengthenLabel: at("./strength", Label),
				equipNode: at("./worn"),
				...(isInList && { selectNode: at("./selected") }),
				...(type === RingItemViewType.GearView && { emptyNode: at("./empty") }),
			}),
		],
		[
			quality!,
			icon!,
			heading("level", { x: 8 - CELL / 2, y: 20 - CELL / 2, size: 23, align: "left", box: [58, 28] }),
			// In the hero's window a badge lies on the right corner.
			heading("strength", { x: 8 - CELL / 2, y: CELL / 2 - 20, size: 24, align: "left", color: "#8BEA5A" }),
			picture("worn", "done", { x: CELL / 2 - 12, y: 12 - CELL / 2, active: false }),
			...marks,
		],
	);
}

/**
 * The upper edge of the box at its full height, seen from its middle. The details hang from it, so
 * they follow when RING_BOX_HEIGHT changes.
 */
const top = RING_BOX_HEIGHT / 2;

/**
 * These paths start at the "details" node, which carries UIRingInfo, not at the window. `propItem`
 * lies inside `propParent`, so whoever goes through the children of `propParent` meets it as well.
 */
const infoFields = {
	uiEquipInfo: at("./ring/cell", UIRingEquipInfo),
	nameLabel: at("./ring/name", Label),
	qualityLabel: at("./ring/grade", UIGradeLabel),
	atkUpLabel: at("./ring/facts/attack", Label),
	hpUpLabel: at("./ring/facts/health", Label),
	propParent: at("./ring/board/lines/view/content"),
	propItem: at("./ring/board/lines/view/content/line"),
	breakButton: at("./actions/salvage", Button),
	lvUpButton: at("./actions/strengthen", Button),
	equipButton: at("./actions/equip", Button),
	unEquipButton: at("./actions/takeOff", Button),
	ringCountLabel: at("./count", Label),
	ringChipLabel: at("./chips/amount", Label),
	breakLabel: at("./actions/salvage/cost", Label),
	lvUpLabel: at("./actions/strengthen/cost", Label),
	ringIconNode: at("./ring/light"),
	factsNode: at("./ring/facts"),
	hintNode: at("./ring/hint"),
};

/**
 * Going down from the upper edge, the texts are at 92, the "ring" inset spans 129 to 453 (its
 * middle at 291, 324 high) and the buttons are at 511. "equip" and "takeOff" share one spot, so
 * just one of them may be active at a time.
 */
const details: NodeSource[] = [
	sentence("count", { x: 24 - WIDTH / 2, y: top - 92, size: 30, align: "left" }),
	counter("chips", "item_shavings", { x: 232, y: top - 92, width: 170 }),
	inset("ring", { y: top - 291, width: WIDTH, height: 324 }, [
		picture("light", "glow", { x: 96 - WIDTH / 2, y: 36, scale: 1.15 }),
		ringCell("cell", RingItemViewType.RingTopView, { x: 96 - WIDTH / 2, y: 36, scale: 1.3 }),
		node("grade", { x: 96 - WIDTH / 2, y: -78 }, [use(Label, { fontSize: 46, outline: INK }), use(UIGradeLabel)]),
		heading("name", { x: 190 - WIDTH / 2, y: 130, size: 33, align: "left", box: [430, 42] }),
		node(
			"facts",
			{},
			[],
			[
				sentence("attackName", { lang: "ATK", x: 190 - WIDTH / 2, y: 92, size: 26, align: "left" }),
				sentence("attack", { x: 380 - WIDTH / 2, y: 92, size: 28, align: "right", color: GAIN }),
				sentence("healthName", { lang: "ring_health", x: 410 - WIDTH / 2, y: 92, size: 26, align: "left" }),
				sentence("health", { x: WIDTH / 2 - 24, y: 92, size: 28, align: "right", color: GAIN }),
			],
		),
		sentence("hint", { lang: "ring_choose", x: 84, y: 108, size: 28 }),
		lineBoard("board", { x: 84, y: -45, width: 452, height: 224 }, [
			node(
				"line",
				{ width: 452, height: 36 },
				[],
				[
					sentence("desc", { x: -210, size: 25, align: "left", box: [310, 32] }),
					sentence("add", { x: 210, size: 25, align: "right", box: [100, 32] }),
				],
			),
		]),
	]),
	node(
		"actions",
		{ y: top - 511 },
		[],
		[
			paidButton("salvage", "item_shavings", { x: -214, color: "red", lang: "ring_salvage" }),
			paidButton("strengthen", "item_shavings", { lang: "title_enhance" }),
			button("equip", { x: 214, width: 200, size: "medium", color: "yellow", lang: "btn_equip" }),
			button("takeOff", { x: 214, width: 200, size: "medium", color: "blue", lang: "btn_remove" }),
		],
	),
];

/**
 * Both windows leave out `y` and give `edges`; their `height` is the box's height less those same
 * two distances, so the size written here agrees with what the Widget works out.
 */
interface RingGrid {
	y?: number;
	height: number;
	/** Keeps to these distances from the panel's edges. */
	edges?: { top: number; bottom: number };
	/** Lies behind the rings. */
	free?: NodeSource[];
}

/** Rings side by side; the list's parent is at "view/content". */
function ringGrid(name: string, emptyText: string, place: RingGrid): NodeSource {
	const { y, height, edges, free = [] } = place;
	// Two Widgets work in a chain: the frame keeps its distances from the panel and the list keeps
	// 6 from the frame, which is why the list starts 12 lower in height. `free` comes before the
	// list so that it lies behind it. The layout resizes its container, which gives the list its
	// length to scroll.
	return inset(name, { y, width: WIDTH, height, components: edges && [use(Widget, edges)] }, [
		...free,
		scrollArea("list", {
			width: WIDTH - 16,
			height: height - 12,
			components: [use(Widget, { top: 6, bottom: 6 })],
			content: [
				use(Layout, {
					type: "grid",
					resize: "container",
					spacingX: 16,
					spacingY: 16,
					paddingLeft: 20,
					paddingTop: 14,
					paddingBottom: 14,
				}),
			],
		}),
		node(
			"none",
			{},
			[],
			[
				icon("icon", "ring_matchring", { y: 36, size: 110, opacity: 130 }),
				sentence("text", { lang: emptyText, y: -62, size: 27, color: MUTED, wrap: 520 }),
			],
		),
	]);
}

/**
 * At x -160 and 160 these buttons reach from -305 to -15 and from 15 to 305, which leaves 30
 * between them. With no top distance, the Widget moves them without stretching them.
 */
const IN_FOOT = { width: 290, components: [use(Widget, { bottom: 28 })] };

export default [
	prefab(
		"Game",
		SLOT,
		ringCell("UIRingSlot", RingItemViewType.GearView, {}, [icon("empty", "ring_matchring", { size: 60, opacity: 80 })]),
	),
	prefab(
		"Game",
		ITEM,
		ringCell("UIRingItem", RingItemViewType.RingView, {}, [
			stretched("selected", "ring", { width: CELL + 12, height: CELL + 12, color: "#FF8A3C", active: false }),
		]),
	),
	prefab(
		"Game",
		UIPrefabs.UIRingDetailView.url,
		popup(
			"UIRingDetailView",
			{ width: 710, height: RING_BOX_HEIGHT, title: "ring_title", ribbon: "blue", cross: closingCross("close") },
			[
				use(UIRingDetailView, {
					panel: at("panel"),
					box: at("panel/rings", Widget),
					aboutRings: ["details/ring", "details/actions", "many"].map((path) => at(`panel/${path}`)),
					uiRingInfo: at("panel/details", UIRingInfo),
					ringParent: at("panel/rings/list/view/content"),
					ringItem: prefabRef(ITEM),
					batchBreakButton: at("panel/many", Button),
					emptyNode: at("panel/rings/none"),
					freeCells: at("panel/rings/free"),
				}),
			],
			[
				node("details", {}, [use(UIRingInfo, infoFields)], details),
				ringGrid("rings", "ring_none", {
					height: RING_BOX_HEIGHT - AROUND_BOX.top - AROUND_BOX.bottom,
					edges: AROUND_BOX,
					free: [emptyCells("free", { x: -240, y: 181, columns: 5, rows: 4, spacing: 16 })],
				}),
				button("many", {
					width: 330,
					size: "medium",
					color: "blue",
					lang: "ring_salvage_many",
					components: [use(Widget, { bottom: 24 })],
				}),
			],
		),
	),
	prefab(
		"Game",
		UIPrefabs.UIRingBreakView.url,
		popup(
			"UIRingBreakView",
			{ width: 710, height: SALVAGE_HEIGHT, title: "ring_salvage_many", ribbon: "blue", cross: closingCross("close") },
			[
				use(UIRingBreakView, {
					panel: at("panel"),
					ringItem: prefabRef(ITEM),
					ringParent: at("panel/rings/list/view/content"),
					chooseLabel: at("panel/chosen", Label),
					ringRingChipLabel: at("panel/chips/amount", Label),
					autoChooseButton: at("panel/all", Button),
					batchBreakButton: at("panel/salvage", Button),
					emptyNode: at("panel/rings/none"),
				}),
			],
			[
				sentence("chosen", { x: 24 - WIDTH / 2, y: SALVAGE_HEIGHT / 2 - 92, size: 30, align: "left" }),
				counter("chips", "item_shavings", { x: 232, y: SALVAGE_HEIGHT / 2 - 92, width: 170 }),
				ringGrid("rings", "ring_nothing_spare", {
					height: SALVAGE_HEIGHT - AROUND_SPARE_RINGS.top - AROUND_SPARE_RINGS.bottom,
					edges: AROUND_SPARE_RINGS,
				}),
				button("all", { ...IN_FOOT, x: -160, color: "blue", lang: "ring_choose_all", isOnce: true }),
				button("salvage", { ...IN_FOOT, x: 160, color: "red", lang: "ring_salvage" }),
			],
		),
	),
];
