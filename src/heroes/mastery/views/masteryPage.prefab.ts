/*
 * Builds the mastery page as data: the main view with its two trees, the node prefab of either
 * tree, and the help popup. A Tree record holds what differs between candle and lantern; item(),
 * info() and tree() turn it into nodes, so a change there reaches both. tree() puts the result of
 * info() at its foot and refers to the prefab that item() makes by the same template path.
 * Components find their parts by path, so renaming a node means changing the at() paths that lead
 * to it.
 */
import { ButtonAudio, MASTERY_TYPE, RED_DOT, UIMasterHelperPrefab } from "../../../core";
import { Button, Label, Layout, ScrollView, Sprite, Toggle, ToggleGroup, Widget } from "../../../engine";
import { at, type ComponentSource, frame, type NodeSource, node, prefab, prefabRef, use } from "../../../engine/prefab";
import { GrowingPanel, UIIcon } from "../../../ui";
import {
	badge,
	button,
	closingCross,
	counter,
	filling,
	GAIN,
	heading,
	INK,
	icon,
	iconButton,
	kitFrame,
	picture,
	popup,
	row,
	SHEET,
	scrollArea,
	sentence,
	stretched,
	treeLink,
} from "../../../ui/kit";
import { UIMasteryInfo } from "./UIMasteryInfo";
import { UIBreakMasteryItem, UIMasteryItem } from "./UIMasteryItem";
import { UIMasteryMainView } from "./UIMasteryMainView";
import { UIBreakMasteryView, UIMasteryView } from "./UIMasteryView";

/**
 * Shared by the backdrop, the scroll area's ground and the fade over the tree, so that nodes
 * scrolling up vanish without a seam.
 */
const NIGHT = "#392B6B";
const NODE = 104;
/** Heights of the page's parts: the toggles below the tabs, the tree, the chosen node. */
const HEAD = 128;
/**
 * Kept free by the backdrop and the scroll area, which both end this far above the bottom, where
 * info() stands.
 */
const FOOT = 196;
/** What is above the tree: the points, and the way back. */
const UPPER = 88;
/** More than the page, which is shown smaller on low screens. */
const WIDE = 910;

/**
 * What sets one tree apart from the other. The template is the url of the node prefab, and its
 * last segment names the prefab's root.
 */
interface Tree {
	name: string;
	type: MASTERY_TYPE;
	template: string;
	ground: readonly NodeSource[];
	currency: string;
	view: typeof UIMasteryView;
	/**
	 * On the nodes of the tree; the chosen node in info() is a UIMasteryItem for both trees.
	 */
	item: typeof UIMasteryItem;
}

/** Height of the flame and the rim, below which the candle repeats itself. */
const CANDLE_TOP = 320;

/** Something painted behind a tree, from so far below its top down to its foot; or just at the top. */
function drawn(name: string, file: string, type: Sprite["type"], below?: number): NodeSource {
	// Tests for undefined and not for a falsy value, because the lantern passes 0: it must be held
	// at top and bottom and stretch with the content, while a picture without the argument hangs
	// from the top at its own height of 320.
	const widget = below === undefined ? { top: 0 } : { top: below, bottom: 0 };
	return node(name, { width: 600, height: CANDLE_TOP }, [
		use(Sprite, { type, sizeMode: "custom", spriteFrame: frame(`UI/Images/Heroes/${file}`, "Game") }),
		use(Widget, widget),
	]);
}

/**
 * The shaft is tiled from 320 down, just where the 320 high top ends, so the two meet at whatever
 * height the content gets.
 */
const candle: Tree = {
	name: "candle",
	type: MASTERY_TYPE.Common,
	template: "UI/UIPrefabs/Mastery/UIMasteryItem",
	ground: [drawn("shaft", "candle-shaft", "tiled", CANDLE_TOP), drawn("top", "candle", "simple")],
	currency: "item_idea",
	view: UIMasteryView,
	item: UIMasteryItem,
};
const lantern: Tree = {
	name: "lantern",
	type: MASTERY_TYPE.Break,
	template: "UI/UIPrefabs/Break/UIBreakMasteryItem",
	ground: [drawn("lantern", "lantern", "sliced", 0)],
	currency: "item_wildidea",
	view: UIBreakMasteryView,
	item: UIBreakMasteryItem,
};

/**
 * Used at the root of the item prefabs and for the item inside info(). The paths fit only while
 * itemParts are direct children of the node with the component.
 */
const itemFields = {
	bg: at("./bg", Sprite),
	normalSpriteFrame: kitFrame("cell-3"),
	maxSpriteFrame: kitFrame("cell-5"),
	icon: at("./icon", UIIcon),
	levelLabel: at("./level/text", Label),
};

const itemParts = [
	stretched("bg", "cell-3", { width: NODE, height: NODE }),
	node("icon", { y: 4, width: 66, height: 66 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
	stretched("level", "tag", { y: 2 - NODE / 2, width: 76, height: 30, color: INK }, [
		heading("text", { size: 21, box: [68, 26] }),
	]),
];

/** A node of a tree. */
function item({ template, item: component }: Tree): NodeSource {
	return node(
		template.slice(template.lastIndexOf("/") + 1),
		{ width: NODE, height: NODE },
		[
			use(Toggle, { checkMark: at("ring"), target: at("bg") }),
			use(ButtonAudio),
			use(component, { ...itemFields, linkLine: at("line") }),
		],
		[
			treeLink("line"),
			stretched("ring", "ring", { width: NODE + 14, height: NODE + 14, color: "#FFE45C", active: false }),
			...itemParts,
		],
	);
}

/** The chosen node: what it gives, and the button that buys its next level. */
function info(name: string, { type, currency }: Tree): NodeSource {
	// Starts at 236 − 100 = 136, clear of the texts beside it: the first ends at −208 + 330 = 122,
	// the second at −208 + 48 + 284 = 124.
	const enhance = button("enhance", { x: 236, y: -2, width: 200, lang: "mastery_learn" });
	// The label that button() made is copied below with a higher place, to leave the lower half to
	// the icon and the price.
	const [label] = enhance.children!;
	return node(
		name,
		{ width: SHEET.width, height: FOOT },
		[
			use(Widget, { bottom: 0 }),
			use(UIMasteryInfo, {
				masteryType: type,
				currItem: at("./panel/item", UIMasteryItem),
				descLabel: at("./panel/now", Label),
				nextDescLabel: at("./panel/next/text", Label),
			}),
		],
		[
			row("panel", { width: SHEET.width - 28, height: FOOT - 30 }, [
				node("item", { x: -280, y: 4, width: NODE, height: NODE }, [use(UIMasteryItem, itemFields)], itemParts),
				sentence("now", { x: -208, y: 26, size: 27, align: "left", box: [330, 44] }),
				node(
					"next",
					{ x: -208, y: -24 },
					[],
					[
						picture("arrow", "arrow-gain", { x: 20, scale: 0.8 }),
						sentence("text", { x: 48, size: 26, align: "left", color: GAIN, box: [284, 42] }),
					],
				),
				{
					...enhance,
					children: [
						{ ...label, props: { ...label.props, y: 20, height: 40 } },
						icon("icon", currency, { x: -30, y: -20, size: 36 }),
						heading("price", { x: 20, y: -20, size: 28, box: [70, 36] }),
					],
				},
			]),
		],
	);
}

/**
 * Stacks backdrop, scroll area, upper bar and info() in this order, so that the fade lies over the
 * nodes. The view gets the learn button and its price from inside info(), while UIMasteryInfo
 * itself is given the item and the texts.
 */
function tree(source: Tree, isActive: boolean): NodeSource {
	const { name, type, template, ground, currency, view } = source;
	const size = { width: SHEET.width, height: SHEET.height - HEAD };
	const reset = button("reset", {
		x: 214,
		y: size.height / 2 - 50,
		size: "small",
		width: 186,
		color: "blue",
		lang: "mastery_reset",
	});
	// Moved to −32 and narrowed to 90, the label ends at 13, and the diamond, 34 wide around 34,
	// begins at 17.
	const [label] = reset.children!;
	const price = [
		icon("icon", "item_diamond", { x: 34, y: 4, size: 34 }),
		heading("price", { x: 66, y: 4, size: 24, box: [40, 32] }),
	];
	return node(
		name,
		{ ...size, active: isActive },
		[
			filling(HEAD),
			use(view, {
				masteryType: type,
				prefab: prefabRef(template, "Game"),
				spLabel: at("./upper/points/amount", Label),
				scrollView: at("./tree", ScrollView),
				content: at("./tree/view/content/nodes"),
				info: at("./info", UIMasteryInfo),
				btnReset: at("./upper/reset", Button),
				resetPrice: at("./upper/reset/price", Label),
				btnEnhance: at("./info/panel/enhance", Button),
				enhancePrice: at("./info/panel/enhance/price", Label),
				btnHelper: at("./upper/help", Button),
			}),
		],
		[
			stretched("night", "white", {
				width: WIDE,
				height: size.height,
				color: NIGHT,
				components: [use(Widget, { top: 0, bottom: FOOT })],
			}),
			scrollArea(
				"tree",
				{ ...size, height: size.height - UPPER - FOOT, ground: NIGHT, components: [filling(UPPER, FOOT)] },
				[...ground, node("nodes", {}, [use(ToggleGroup)])],
			),
			node(
				"upper",
				{ width: size.width, height: size.height },
				[use(Widget, { top: 0 })],
				[
					stretched("fade", "fade-down", { y: size.height / 2 - UPPER - 25, width: WIDE, height: 50, color: NIGHT }),
					counter("points", currency, { x: -282, y: size.height / 2 - 48 }),
					{ ...reset, children: [{ ...label, props: { ...label.props, x: -32, width: 90 } }, ...price] },
					iconButton("help", "help", { x: 338, y: size.height / 2 - 48 }),
				],
			),
			info("info", source),
		],
	);
}

/** Chooses one of the trees. */
function choice(name: string, lang: string, redDot: RED_DOT, x: number): NodeSource {
	// Two of these at −140 and 140 leave a gap of 20 between them. The "on" picture has the same
	// size and its own copy of the label, since it covers the one below.
	const size = { width: 260, height: 56 };
	return stretched(
		name,
		"segment",
		{ x, ...size, components: [use(Toggle, { transition: "none", checkMark: at("./on") }), use(ButtonAudio)] },
		[
			heading("label", { lang, y: 1, size: 26, box: [200, 36] }),
			stretched("on", "segment-on", { ...size, active: false }, [
				heading("label", { lang, y: 1, size: 26, box: [200, 36] }),
			]),
			badge("badge", redDot, { x: 118, y: 20 }),
		],
	);
}

/**
 * For the lock that lies on the lantern's toggle with the same place and size. It comes after the
 * toggle, so that it takes the taps while it is shown.
 */
const lock: ComponentSource[] = [use(Button, { transition: "none" }), use(ButtonAudio)];

/**
 * Measured from the start of the text: −198 − 44 = −242, so the icon reaches from −270 to −214 in
 * lines that begin at −280.
 */
const HELP_ICON = { x: -44, size: 56 };

/** A part of the explanation, beside a picture of what it is about. */
function helpLine(topic: string, picture: NodeSource): NodeSource {
	// The picture becomes a child of the text, so that the layout sees one entry per topic. The
	// text wraps at −198 + 478 = 280, the right edge of the 560 wide lines.
	const text = sentence(topic, { x: -198, size: 27, align: "left", wrap: 478, lang: `mastery_help_${topic}` });
	return { ...text, children: [picture] };
}

export default [
	prefab("Game", candle.template, item(candle)),
	prefab("Game", lantern.template, item(lantern)),
	prefab(
		"Game",
		"UI/UIPrefabs/HeroView/UIMasteryMainView",
		node(
			"UIMasteryMainView",
			SHEET,
			[
				filling(),
				use(UIMasteryMainView, {
					commonSP: at("choice/candle", Toggle),
					breakSP: at("choice/lantern", Toggle),
					commonNode: at("candle"),
					breakNode: at("lantern"),
					lockBtn: at("choice/lock", Button),
				}),
			],
			[
				tree(candle, true),
				tree(lantern, false),
				node(
					"choice",
					{ width: SHEET.width, height: 60 },
					[use(Widget, { top: 62 }), use(ToggleGroup)],
					[
						choice("candle", "mastery_candle", RED_DOT.MasteryCommonToggle, -140),
						choice("lantern", "mastery_lantern", RED_DOT.MasteryBreakToggle, 140),
						stretched("lock", "segment", { x: 140, width: 260, height: 56, components: lock }, [
							heading("label", { lang: "mastery_lantern", y: 1, size: 26, opacity: 150, box: [180, 36] }),
							picture("icon", "lock", { x: 102, scale: 0.7 }),
						]),
					],
				),
			],
		),
	),
	prefab(
		"Game",
		UIMasterHelperPrefab.url,
		popup(
			"UIMasteryHelper",
			{ width: 640, height: 600, title: "mastery_help", cross: closingCross("close") },
			[use(GrowingPanel, { panel: at("panel"), content: at("panel/lines") })],
			[
				node(
					"lines",
					{ width: 560 },
					[use(Layout, { type: "vertical", resize: "container", spacingY: 26 })],
					[
						helpLine("points", icon("icon", "item_idea", HELP_ICON)),
						helpLine("order", picture("icon", "arrow-gain", { x: HELP_ICON.x, scale: 1.4 })),
						helpLine("knots", icon("icon", "item_diamond", HELP_ICON)),
						helpLine("lantern", icon("icon", "item_wildidea", HELP_ICON)),
					],
				),
			],
		),
	),
];
