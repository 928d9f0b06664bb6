/*
 * Describes three prefabs as data: the cell of the research tree, the page with the tree, and the
 * popup for a finished level. The parts of a cell and the fields that find them are shared, so a
 * research looks the same in the tree and in the info panel. The countdown card is a child of the
 * info panel and moves with it, though a component of its own runs it. Components reach their
 * nodes by path, so renaming a node means changing its paths too.
 */
import { ButtonAudio, RED_DOT, RedDotComponent, UIPrefabs } from "../../core";
import { Button, Label, ScrollView, Sprite, Toggle, ToggleGroup, Widget } from "../../engine";
import { at, type ComponentSource, frame, type NodeSource, node, prefab, prefabRef, use } from "../../engine/prefab";
import { AddCoinLabel, UIIcon } from "../../ui";
import {
	button,
	GAIN,
	heading,
	kitFrame,
	MUTED,
	menuPage,
	picture,
	popup,
	row,
	SHEET,
	scrollArea,
	sentence,
	stretched,
	treeLink,
} from "../../ui/kit";
import { UIMineResearchComplete } from "./UIMineResearchComplete";
import { UIMineResearchInfo } from "./UIMineResearchInfo";
import { UIMineResearchItem } from "./UIMineResearchItem";
import { UIMineResearchUpgrading } from "./UIMineResearchUpgrading";
import { UIMineResearchView } from "./UIMineResearchView";

/**
 * Used twice, to register the cell and to hand it to the page as the prefab for its items; both
 * have to be the same path.
 */
const ITEM = "UI/UIPrefabs/UIMineResearchItem";
/**
 * The page sets cells 200 apart, so 76 stays free between two of them for the lines.
 */
const SIDE = 124;
/**
 * The panel stands 24 above the bar, so its upper edge is at 270. FOOT is 246 + 60 = 306, and the
 * tree ends at 306 − 24 = 282, which leaves a gap of 12. A new height moves all of this along.
 */
const INFO = { width: 710, height: 246 };
/**
 * The card's centre lies (246 + 128) / 2 + 10 = 197 above the panel's centre, which puts its lower
 * edge 10 above the panel. There it covers the foot of the tree, and so the page leaves room to
 * scroll below the last layer.
 */
const UPGRADING = { width: 710, height: 128 };
/**
 * Painted behind the countdown card, 22 higher than the card and as wide as the sheet, so that the
 * tree does not show around it.
 */
const PAGE_GROUND = "#FEE9C3";
/** Keeps the tree clear of the panels below it. */
const FOOT = INFO.height + 60;

/**
 * Serves the currencies on the buttons and the cube counter; `item_cube` becomes
 * UI/Images/Icon/Icon/item_cube.
 */
const icon = (name: string) => frame(`UI/Images/Icon/Icon/${name}`);

/** The picture of a research and how far it is; `itemFields` finds them. */
function itemParts(): NodeSource[] {
	// Makes new nodes at each call, since two cells use them. Later nodes are drawn over earlier
	// ones: the icon on the frame, the progress on the icon. The icon's sprite starts without a
	// picture and gets it from `setIcon`.
	return [
		node("status", { width: SIDE, height: SIDE }, [
			use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("cell-blue") }),
		]),
		node("icon", { y: 6, width: 88, height: 88 }, [use(Sprite, { sizeMode: "custom" })]),
		stretched("progress", "pill", { y: -52, width: 84, height: 36 }, [heading("text", { size: 23, box: [74, 32] })]),
	];
}

/**
 * The paths start at the component's own node, so they hold in both cells. `linkLine` is missing
 * on purpose, as only the cell in the tree has a line to copy.
 */
const itemFields = {
	progressText: at("./progress/text", Label),
	iconSprite: at("./icon", Sprite),
	statusSprite: at("./status", Sprite),
	activateSpriteFrame: kitFrame("cell-blue"),
	maxSpriteFrame: kitFrame("cell-gold"),
};

/**
 * Needs a child called "dot" on the same node, which starts hidden. Both nodes that use it also
 * carry a component whose `getRedDotParam` names the research the dot is for.
 */
const redDot = (redId: RED_DOT): ComponentSource => use(RedDotComponent, { redId, redNodes: [at("./dot")] });

/**
 * The line comes first so that it lies under the cell; the ring and the dot come last, on top. The
 * ring is the toggle's check mark, so choosing a cell shows it. At 124 + 14 = 138 it stands out by
 * 7 on each side.
 */
const item = node(
	"UIMineResearchItem",
	{ width: SIDE, height: SIDE },
	[
		use(UIMineResearchItem, { ...itemFields, linkLine: at("line") }),
		use(Toggle, { checkMark: at("chosen"), target: at("icon") }),
		use(ButtonAudio),
		redDot(RED_DOT.MineResearchItemCnt),
	],
	[
		treeLink("line"),
		...itemParts(),
		stretched("chosen", "ring", { width: SIDE + 14, height: SIDE + 14, color: "#FFE45C", active: false }),
		picture("dot", "badge", { x: 52, y: 52, active: false }),
	],
);

/** What a button costs; a button without a text has the whole width for it. */
function price(currency: string, x = 0): NodeSource[] {
	// The currency stands 36 left of `x` and the number 30 right of it: with 90, as on the start
	// button, they are at 54 and 120. The label has to be called "price", since the components
	// look for it by that name.
	return [
		node("currency", { x: x - 36, y: 4, width: 46, height: 46 }, [
			use(Sprite, { sizeMode: "custom", spriteFrame: icon(currency) }),
		]),
		heading("price", { x: x + 30, y: 4, size: 32, box: [78, 44] }),
	];
}

/** A kit button with more on it. */
const withParts = (source: NodeSource, ...parts: NodeSource[]) => ({
	...source,
	children: [...source.children!, ...parts],
});

/** Saves half an hour, but not twice in a row. */
const video = withParts(
	button("video", { x: 66, y: 2, width: 188, size: "medium", color: "yellow", icon: "video", lang: "research_video" }),
	stretched("wait", "button-grey", { width: 188, height: 76, active: false }, [
		picture("clock", "clock", { x: -62, y: 4, scale: 0.62 }),
		heading("time", { x: 20, y: 4, size: 28, box: [124, 40] }),
	]),
);

/** Between the head of the page and what the chosen research does. */
const aboveInfo = use(Widget, { top: 62, bottom: FOOT - 24, left: 0, right: 0, isAboveBar: true });

/** The research under way, above the one that is chosen. Both lie on the page's own ground. */
const upgrading = node(
	"upgrading",
	{ y: (INFO.height + UPGRADING.height) / 2 + 10, active: false },
	[
		use(UIMineResearchUpgrading, {
			titleLabel: at("./card/title", Label),
			cdLabel: at("./card/time", Label),
			btnAdSkin: at("./card/video", Button),
			adCdNode: at("./card/video/wait"),
			adCdLabel: at("./card/video/wait/time", Label),
			btnFastSkin: at("./card/finish", Button),
			fastValueLabel: at("./card/finish/price", Label),
		}),
	],
	[
		stretched("ground", "white", { y: 2, width: SHEET.width, height: UPGRADING.height + 22, color: PAGE_GROUND }),
		row("card", { ...UPGRADING, look: "own" }, [
			sentence("title", { x: -334, y: 26, size: 27, align: "left", box: [290, 38] }),
			heading("time", { x: -334, y: -24, size: 40, align: "left", box: [290, 50] }),
			video,
			withParts(
				button("finish", { x: 256, y: 2, width: 172, size: "medium", color: "blue" }),
				...price("item_diamond"),
			),
		]),
	],
);

/** What the chosen research does; its node is "info". */
const info = row(
	"info",
	{
		...INFO,
		components: [
			use(Widget, { bottom: 24, isAboveBar: true }),
			use(UIMineResearchInfo, {
				item: at("./item", UIMineResearchItem),
				nameLabel: at("./name", Label),
				cdLabel: at("./duration/time", Label),
				descLabel: at("./desc", Label),
				nextDescLabel: at("./next/desc", Label),
				btnEnhance: at("./start", Button),
				enhanceValueLabel: at("./start/price", Label),
				tipPreResearch: at("./closed"),
				tipMax: at("./full"),
			}),
			redDot(RED_DOT.MineResearchItemCnt),
		],
	},
	[
		node("item", { x: -272, y: 10, width: SIDE, height: SIDE }, [use(UIMineResearchItem, itemFields)], itemParts()),
		sentence("name", { x: -192, y: 88, size: 33, align: "left", box: [330, 44] }),
		sentence("desc", { x: -192, y: 42, size: 25, align: "left", box: [530, 34] }),
		node(
			"next",
			{ x: -192, y: 4 },
			[],
			[
				picture("arrow", "arrow-gain", { x: 16, scale: 0.7 }),
				sentence("desc", { x: 42, size: 25, align: "left", color: GAIN, box: [488, 34] }),
			],
		),
		node(
			"duration",
			{ x: 230, y: 88 },
			[],
			[
				picture("clock", "clock", { x: -72, scale: 0.62 }),
				sentence("time", { x: 22, size: 25, color: MUTED, box: [140, 34] }),
			],
		),
		withParts(
			button("start", { x: 75, y: -62, width: 500, size: "medium" }),
			heading("verb", { x: -70, y: 4, size: 32, lang: "research_start", box: [190, 44] }),
			...price("item_cube", 90),
		),
		sentence("closed", { x: 75, y: -62, size: 27, lang: "research_closed", color: MUTED, box: [500, 40] }),
		sentence("full", { x: 75, y: -62, size: 27, lang: "research_full", color: GAIN, box: [500, 40] }),
		picture("dot", "badge", { x: 318, y: -30, active: false }),
		upgrading,
	],
);

/**
 * The order within the page matters: the wall lies at the back, then the tree, the cube counter,
 * and the info panel with its countdown on top. The wall and the tree share one widget, so their
 * edges stay together. In the popup the rays come before the icon and so shine from behind it. Its
 * name and description have no text key, because they are filled in when it opens.
 */
export default [
	prefab("Game", ITEM, item),
	prefab(
		"Game",
		UIPrefabs.MineResearchView.url,
		menuPage(
			"UIMineResearchView",
			{ title: "mine_research", color: "#3F6FC8" },
			[
				use(UIMineResearchView, {
					prefab: prefabRef(ITEM),
					cubeCountLabel: at("body/sheet/cubes/amount", AddCoinLabel),
					content: at("body/sheet/tree/view/content"),
					scrollView: at("body/sheet/tree", ScrollView),
					info: at("body/sheet/info", UIMineResearchInfo),
					upgrading: at("body/sheet/info/upgrading", UIMineResearchUpgrading),
					btnClose: at("body/top/close", Button),
				}),
			],
			[
				node("wall", { ...SHEET }, [
					aboveInfo,
					use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/MineView/study", "Game") }),
				]),
				scrollArea("tree", {
					width: SHEET.width,
					height: SHEET.height - 62 - FOOT,
					ground: "#2B2A6B",
					components: [aboveInfo],
					content: [use(ToggleGroup)],
				}),
				stretched("cubes", "pill", { width: 178, height: 50, components: [use(Widget, { top: 76, left: 34 })] }, [
					node("icon", { x: -74, y: 1, width: 60, height: 60 }, [
						use(Sprite, { sizeMode: "custom", spriteFrame: icon("item_cube") }),
					]),
					heading("amount", { x: 16, size: 30, box: [112, 40], components: [use(AddCoinLabel)] }),
				]),
				info,
			],
		),
	),
	prefab(
		"Game",
		UIPrefabs.MineResearchComplete.url,
		popup(
			"UIMineResearchComplete",
			{ width: 560, height: 560, title: "research_done", ribbon: "gold", festive: true },
			[
				use(UIMineResearchComplete, {
					nameLabel: at("panel/name", Label),
					descLabel: at("panel/desc", Label),
					icon: at("panel/icon", UIIcon),
					btnOk: at("panel/ok", Button),
					skinNode: at("panel/rays"),
				}),
			],
			[
				picture("rays", "rays", { y: 76, color: "#FFC93C", scale: 0.9 }),
				node("icon", { y: 76, width: 170, height: 170 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
				sentence("name", { y: -52, size: 38, box: [480, 50] }),
				sentence("desc", { y: -106, size: 27, color: GAIN, box: [490, 40] }),
				button("ok", { y: -194, lang: "common_prompt_ok" }),
			],
		),
	),
];
