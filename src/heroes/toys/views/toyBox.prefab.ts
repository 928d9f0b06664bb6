/*
 * Describes the toy bag, the merge window, the window that confirms a chosen toy and the two list
 * items as plain trees of nodes. Behaviour lies in the view classes: each window hands its view
 * the nodes and components it works on through `at` paths, so a node's name here is part of the
 * wiring and has to change together with its path. The default export registers the results under
 * the paths by which windows and lists load them.
 */
import { ButtonAudio, UIPrefabs } from "../../../core";
import { Button, Label, Sprite, Toggle, Widget } from "../../../engine";
import { at, type ComponentSource, frame, type NodeSource, node, prefab, use } from "../../../engine/prefab";
import { HidesLast, ListView } from "../../../ui";
import {
	button,
	CELL,
	closeButton,
	closingCross,
	counter,
	emptyCells,
	GAIN,
	heading,
	INK,
	inset,
	list,
	MUTED,
	paidButton,
	picture,
	popup,
	sentence,
	stretched,
} from "../../../ui/kit";
import { toyFields, toyParts } from "../../kit/toyParts";
import { ToyItem, ToyItemViewType } from "./ToyItem";
import { toyDetail } from "./toyDetail";
import { UIToyDetailView } from "./UIToyDetailView";
import { UIToyListItem } from "./UIToyListItem";
import { UIToyMergeListItem } from "./UIToyMergeListItem";
import { UIToyMergePreview } from "./UIToyMergePreview";
import { UIToyMergeView } from "./UIToyMergeView";
import { UIToySelectedView } from "./UIToySelectedView";
import { AROUND_TOYS, SUMMON_ASIDE, TOY_BOX_HEIGHT, UIToyView } from "./UIToyView";

/**
 * Serves twice, as the path the item is registered under and as the `template` of the bag's list,
 * so the two can't drift apart.
 */
const ITEM = "UI/UIPrefabs/Toy/UIToyListItem";
const MERGE_ITEM = "UI/UIPrefabs/Toy/UIToyMergeListItem";
const PANEL = { width: 710, ribbon: "blue" } as const;
/** Of the two large windows, from the middle. */
const BAG_TOP = TOY_BOX_HEIGHT / 2;
/**
 * Half the window's height, 2 * 557 = 1114, so `MERGE_TOP - 190` is a point 190 below the upper
 * edge.
 */
const MERGE_TOP = 557;
const WIDTH = 640;
const cell = { width: CELL, height: CELL };

/** A toy in a list: a ring around the chosen one, a mark on the one in hand, and a cover for what can't be chosen. */
function listItem(name: string, component: ComponentSource): NodeSource {
	// Children are drawn in order: the ring comes first and, being 14 larger than the cell, sticks
	// out by 7 on each side from behind the toy; the veil comes last and dims everything, the mark
	// included. The Toggle shows the ring as its check mark.
	return node(
		name,
		cell,
		[use(Toggle, { checkMark: at("chosen") }), use(ButtonAudio), component],
		[
			stretched("chosen", "ring", { width: CELL + 14, height: CELL + 14, color: "#FF8A3C", active: false }),
			...toyParts(),
			picture("equipped", "done", { x: CELL / 2 - 10, y: CELL / 2 - 10, active: false }),
			stretched("mask", "veil", { ...cell, color: INK, opacity: 160, active: false }),
		],
	);
}

const listFields = { ...toyFields, equipNode: at("equipped") };

const ROWS = 4;
const GAP = 16;
const MARGIN = 24;
/**
 * Rows with a gap between them but none after the last, plus a margin above and below: 4 * CELL +
 * 3 * 16 + 2 * 24 = 4 * CELL + 96.
 */
const LIST_HEIGHT = ROWS * (CELL + GAP) - GAP + 2 * MARGIN;

/** As high as its rows; it scrolls when there are more toys. */
function toyList(name: string, y: number, template: string, components: ComponentSource[] = []): NodeSource {
	const height = LIST_HEIGHT;
	// The empty cells and the list have to line up. The list is 12 less high than its frame, which
	// leaves 6 above it; with its own margin of 18 that makes the `MARGIN` of 24 at which the
	// first empty row starts.
	return inset(name, { y, width: WIDTH, height, components }, [
		emptyCells("free", { x: -240, y: (height - CELL) / 2 - MARGIN, columns: 5, rows: ROWS, spacing: GAP }),
		list("list", {
			width: WIDTH - 12,
			height: height - 12,
			template,
			column: 5,
			spacing: { x: GAP, y: GAP },
			margin: { x: 22, y: 18, width: 22, height: 18 },
		}),
	]);
}

const noToys = node(
	"none",
	{},
	[],
	[
		node("icon", { y: 36, width: 110, height: 110, opacity: 150 }, [
			use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/Icon/Toy/toy_tam", "Game") }),
		]),
		sentence("text", { lang: "toy_none", y: -62, size: 27, color: MUTED, wrap: 500 }),
	],
);
/**
 * There is no `y`, as the Widget holds the button 24 above the panel's lower edge. `as const`
 * keeps `size` from widening to a plain string.
 */
const IN_FOOT = { width: 300, size: "medium" as const, components: [use(Widget, { bottom: 24 })] };

/**
 * Each name gives a node `by_...`, a text key `toy_by_...` and a position in `orderBtns`. All
 * three buttons lie on the same spot.
 */
const orders = ["hero", "level", "quality"];

/**
 * The children lie below a node named `panel`, hence the prefix of the paths. `equip` and
 * `takeOff` share one spot, and the view shows the one that fits the chosen toy.
 */
const bag = popup(
	"UIToyView",
	{ ...PANEL, height: 2 * BAG_TOP, title: "toy_title", cross: closingCross("close") },
	[
		use(UIToyView, {
			panel: at("panel"),
			box: at("panel/toys", Widget),
			aboutToys: ["details", "actions", "merge"].map((name) => at(`panel/${name}`)),
			toyInfo: at("panel/details", UIToyDetailView),
			listView: at("panel/toys/list", ListView),
			lvUpButton: at("panel/actions/strengthen", Button),
			lvUpLabel: at("panel/actions/strengthen/cost", Label),
			lvUpMaxButton: at("panel/actions/strengthenMost", Button),
			lvUpMaxLabel: at("panel/actions/strengthenMost/cost", Label),
			equipButton: at("panel/actions/equip", Button),
			unEquipButton: at("panel/actions/takeOff", Button),
			toyCountLabel: at("panel/count", Label),
			toyChipLabel: at("panel/chips/amount", Label),
			summonButton: at("panel/summon", Button),
			mergeButton: at("panel/merge", Button),
			orderBtns: orders.map((order) => at(`panel/by_${order}`, Button)),
			emptyNode: at("panel/toys/none"),
			freeCells: at("panel/toys/free"),
		}),
	],
	[
		sentence("count", { x: 24 - WIDTH / 2, y: BAG_TOP - 92, size: 30, align: "left" }),
		...orders.map((order) =>
			button(`by_${order}`, {
				x: 0,
				y: BAG_TOP - 92,
				width: 210,
				size: "small",
				color: "purple",
				lang: `toy_by_${order}`,
			}),
		),
		counter("chips", "item_cogs", { x: 236, y: BAG_TOP - 92, width: 160 }),
		toyDetail("details", { y: BAG_TOP - 268 }),
		node(
			"actions",
			{ y: BAG_TOP - 462 },
			[],
			[
				paidButton("strengthen", "item_cogs", { x: -214, lang: "title_enhance" }),
				paidButton("strengthenMost", "item_cogs", { lang: "toy_most" }),
				button("equip", { x: 214, width: 200, size: "medium", color: "yellow", lang: "btn_equip" }),
				button("takeOff", { x: 214, width: 200, size: "medium", color: "blue", lang: "btn_remove" }),
			],
		),
		(() => {
			// This `y` puts the list's upper edge `AROUND_TOYS.top` below the panel's, and the
			// Widget gets the same distance, so both agree. `noToys` is appended last to lie above
			// the cells.
			const toys = toyList("toys", BAG_TOP - AROUND_TOYS.top - LIST_HEIGHT / 2, ITEM, [use(Widget, AROUND_TOYS)]);
			return {
				...toys,
				children: [...toys.children!, noToys],
			};
		})(),
		button("summon", { ...IN_FOOT, x: -SUMMON_ASIDE, color: "yellow", lang: "btn_summon" }),
		button("merge", { ...IN_FOOT, x: SUMMON_ASIDE, color: "purple", lang: "btn_merge" }),
	],
);

/** Where a chosen toy lies; a tap takes it back. */
function place(name: string, x: number, lang: string): NodeSource {
	// The button sits on the toy, which is inactive until one is chosen, so an empty place shows
	// its ground and takes no tap.
	return node(
		name,
		{ x, ...cell },
		[],
		[
			stretched("ground", "cell-empty", cell),
			sentence("text", { y: -70, size: 21, color: MUTED, lang, box: [130, 28] }),
			node("toy", { ...cell, active: false }, [use(ToyItem, toyFields), use(Button), use(ButtonAudio)], toyParts()),
		],
	);
}

/** What changes with the merge. */
function change(name: string, y: number, lang: string): NodeSource {
	// `text` is fixed by its key; `now` and `next` start without text and are bound by the preview
	// under these names, as in `./board/skill/next`.
	return node(
		name,
		{ x: 60, y },
		[],
		[
			sentence("text", { x: -156, size: 26, align: "left", lang, box: [190, 34] }),
			sentence("now", { x: 72, size: 26, box: [84, 34] }),
			picture("arrow", "arrow-gain", { x: 134, scale: 0.7 }),
			sentence("next", { x: 194, size: 28, color: GAIN, box: [90, 36] }),
		],
	);
}

/** One of those that show what a merge does, while nothing is chosen. */
function sample(name: string, x: number, ground: string): NodeSource {
	return stretched(name, ground, { x, y: 44, width: 84, height: 84 }, [
		node("icon", { y: 2, width: 62, height: 62 }, [
			use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/Icon/Toy/toy_tam", "Game") }),
		]),
	]);
}

/**
 * The component sits on this node itself, so its paths start with `./` and not with `panel/`.
 * `hint` and `board` cover the same area and neither starts inactive; both are handed over so that
 * one can give way to the other. The hint pictures three `cell-3` toys turning into one `cell-4`.
 */
const preview = inset(
	"preview",
	{
		y: MERGE_TOP - 190,
		width: WIDTH,
		height: 220,
		components: [
			use(UIToyMergePreview, {
				targetToy: at("./board/toy", ToyItem),
				toyTagNode: at("./board/light"),
				nameLabel: at("./board/name", Label),
				skillPropNameLabel: at("./board/skill/text", Label),
				skillAddLabel: at("./board/skill/now", Label),
				lvUpSkillAddLabel: at("./board/skill/next", Label),
				maxLvLabel: at("./board/levels/now", Label),
				lvUpMaxLvLabel: at("./board/levels/next", Label),
				unlockPropNode: at("./board/news"),
				emptyNode: at("./board"),
				emptyDescNode: at("./hint"),
			}),
		],
	},
	[
		node(
			"hint",
			{},
			[],
			[
				sample("source", -198, "cell-3"),
				heading("plus", { x: -128, y: 44, text: "+", size: 44 }),
				sample("material1", -58, "cell-3"),
				sample("material2", 38, "cell-3"),
				picture("arrow", "arrow-gain", { x: 118, y: 44 }),
				sample("better", 198, "cell-4"),
				sentence("text", { lang: "toy_merge_hint", y: -52, size: 26, color: MUTED, wrap: 560 }),
			],
		),
		node(
			"board",
			{},
			[],
			[
				picture("light", "glow", { x: -214, scale: 1.05 }),
				node("toy", { x: -214, scale: 1.3, ...cell }, [use(ToyItem, toyFields)], toyParts()),
				heading("name", { x: -96, y: 68, size: 32, align: "left", box: [390, 42] }),
				change("skill", 24, "toy_skill"),
				change("levels", -20, "toy_levels"),
				sentence("news", {
					x: -96,
					y: -66,
					size: 25,
					align: "left",
					color: GAIN,
					lang: "toy_new_gift",
					box: [390, 34],
				}),
			],
		),
	],
);

/**
 * Measured from the top, the preview covers 80 to 300, the places are centred at 372 and the list
 * begins at 485. The second place is handed over as a whole besides its toy, so that its ground
 * and text can be hidden too.
 */
const merge = popup(
	"UIToyMergeView",
	{ ...PANEL, height: 2 * MERGE_TOP, title: "toy_merge_title", cross: closingCross("close") },
	[
		use(UIToyMergeView, {
			listView: at("panel/toys/list", ListView),
			freeCells: at("panel/toys/free"),
			preview: at("panel/preview", UIToyMergePreview),
			sourceToyItem: at("panel/places/source/toy", ToyItem),
			materialToyItem1: at("panel/places/first/toy", ToyItem),
			materialToyItem2: at("panel/places/second/toy", ToyItem),
			materialToyItem2ParentNode: at("panel/places/second"),
			mergeBtn: at("panel/merge", Button),
			btnClose: at("panel/close", Button),
		}),
		use(HidesLast),
	],
	[
		preview,
		node(
			"places",
			{ y: MERGE_TOP - 372 },
			[],
			[
				place("source", -180, "toy_source"),
				heading("plus", { x: -80, text: "+", size: 54 }),
				place("first", 20, "toy_material"),
				place("second", 160, "toy_material"),
			],
		),
		toyList("toys", MERGE_TOP - 485 - LIST_HEIGHT / 2, MERGE_ITEM),
		button("merge", { y: 62 - MERGE_TOP, width: 330, size: "medium", color: "purple", lang: "btn_merge" }),
	],
);

/**
 * Half the height is 263. The board, 270 high around y 36, reaches from 171 down to -99, which is
 * 84 above the middle of the button.
 */
const selected = popup(
	"UIToySelectedView",
	{ width: 700, height: 526, title: "toy_selected", ribbon: "blue", cross: closeButton("close") },
	[
		use(UIToySelectedView, {
			detailView: at("panel/details", UIToyDetailView),
			btnSure: at("panel/sure", Button),
			btnClose: at("panel/close", Button),
		}),
	],
	[toyDetail("details", { y: 36 }), button("sure", { y: -183, width: 300, lang: "toy_choose" })],
);

/**
 * Both items contain a `mask` node, but only the merge item hands it to its component.
 */
export default [
	prefab(
		"Game",
		ITEM,
		listItem("UIToyListItem", use(UIToyListItem, { ...listFields, toyItemViewType: ToyItemViewType.ToyListItem })),
	),
	prefab(
		"Game",
		MERGE_ITEM,
		listItem(
			"UIToyMergeListItem",
			use(UIToyMergeListItem, {
				...listFields,
				toyItemViewType: ToyItemViewType.MergeListItem,
				maskNode: at("mask"),
			}),
		),
	),
	prefab("Game", UIPrefabs.UIToyView.url, bag),
	prefab("Game", UIPrefabs.UIToyMergeView.url, merge),
	prefab("Game", UIPrefabs.UIToySelectedView.url, selected),
];
