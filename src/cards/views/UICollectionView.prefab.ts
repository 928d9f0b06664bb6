/*
 * Describes the album window, its collection rows and the card symbols within them, and registers
 * all three as prefabs under `Game`. They are joined by path: the window is a pool that spawns
 * rows, and each row carries a pool that spawns symbols. Within a prefab, `at` binds component
 * fields to nodes by their names, so renaming or moving a node means changing the paths that lead
 * to it.
 */
import { COLLECTION_TYPE, RED_DOT, RedDotComponent, UIPrefabs } from "../../core";
import { Button, Label, Layout, ScrollView, ToggleGroup } from "../../engine";
import { at, type NodeSource, node, prefab, prefabRef, use } from "../../engine/prefab";
import { UIPool } from "../../ui";
import {
	badge,
	button,
	CELL,
	cellFields,
	cellParts,
	closeButton,
	GAIN,
	heading,
	INK,
	picture,
	popup,
	row,
	scrollArea,
	sentence,
	stretched,
	tabBar,
} from "../../ui/kit";
import { UICollectionListItem, UICollectionSymbolItem } from "./UICollectionListItem";
import { UICollectionToggle, UICollectionView } from "./UICollectionView";

const ITEM = "UI/UIPrefabs/UICollectionListItem";
const SYMBOL = "UI/UIPrefabs/UICollectionSymbolItem";
const PANEL = { width: 710, height: 1100 };
const ROW = { width: 650, height: 242 };
/**
 * Where the contents of a row begin, 24 in from its left edge: 24 - 650 / 2 = -301, counted from
 * the middle.
 */
const LEFT = 24 - ROW.width / 2;

/**
 * The order is that of the tabs on screen, and the first entry is the one checked at the start.
 */
const TABS = [
	{ name: "gear", lang: "album_gear", type: COLLECTION_TYPE.Gear, redId: RED_DOT.CollectionGear },
	{ name: "skills", lang: "album_skills", type: COLLECTION_TYPE.Skill, redId: RED_DOT.CollectionSkill },
	{ name: "partners", lang: "album_partners", type: COLLECTION_TYPE.Partner, redId: RED_DOT.CollectionPartner },
];

/**
 * The node is 28 higher than a cell to make room for the level at its foot, and the veil sits 14
 * up, half of that, to cover the cell alone. The cell's own "count" is left out, since the level
 * label tells the progress here.
 */
const symbol = node(
	"UICollectionSymbolItem",
	{ width: CELL, height: CELL + 28 },
	[
		use(Button),
		use(UICollectionSymbolItem, {
			qualitySprite: cellFields.qualitySprite,
			iconSprite: cellFields.iconSprite,
			levelLabel: at("level", Label),
			missingNode: at("missing"),
		}),
	],
	[
		...cellParts(14).filter(({ name }) => name !== "count"),
		node(
			"missing",
			{ y: 14 },
			[],
			[
				stretched("veil", "veil", { width: CELL, height: CELL, color: INK, opacity: 130 }),
				picture("lock", "lock", { scale: 0.66 }),
			],
		),
		sentence("level", { y: -54, size: 25, box: [CELL, 30] }),
	],
);

/**
 * Title, bonus and cards are anchored at their left end and resize with their contents, so they
 * grow to the right from `LEFT` however long the texts or the set of cards get. The row's `UIPool`
 * is the one that `createCards` fetches from its own node.
 */
const item: NodeSource = row(
	"UICollectionListItem",
	{
		...ROW,
		components: [
			use(UICollectionListItem, {
				nameLabel: at("title/name", Label),
				levelLabel: at("title/level/text", Label),
				propLabel: at("bonus/now", Label),
				propUpValueLabel: at("bonus/more", Label),
				symbolLayout: at("cards", Layout),
				btnEnhance: at("enhance", Button),
				lockedNode: at("locked"),
			}),
			use(UIPool, { prefab: prefabRef(SYMBOL) }),
			use(RedDotComponent, { redId: RED_DOT.CollectionItem, redNodes: [at("enhance/dot")] }),
		],
	},
	[
		node(
			"title",
			{ x: LEFT, y: 90, height: 42, anchorX: 0 },
			[use(Layout, { resize: "container", spacingX: 14 })],
			[
				sentence("name", { size: 32 }),
				stretched("level", "tag", { width: 84, height: 34, color: "#8A5BE8" }, [
					heading("text", { size: 23, box: [72, 28] }),
				]),
			],
		),
		node(
			"bonus",
			{ x: LEFT, y: 56, height: 36, anchorX: 0 },
			[use(Layout, { resize: "container", spacingX: 10 })],
			[sentence("now", { size: 26 }), sentence("more", { size: 26, color: GAIN })],
		),
		node("cards", { x: LEFT, y: -42, height: CELL + 28, anchorX: 0 }, [
			use(Layout, { resize: "container", spacingX: 8 }),
		]),
		marked(),
		picture("locked", "lock", { x: 226, y: 36, scale: 0.64 }),
	],
);

/**
 * Puts the dot inside the button, where the row's `RedDotComponent` looks for it as "enhance/dot".
 * The button's own children are spread in first, or its label would be lost. The dot starts
 * inactive.
 */
function marked(): NodeSource {
	const source = button("enhance", { x: 226, y: -28, width: 158, size: "medium", lang: "btn_enhance" });
	return { ...source, children: [...source.children!, picture("dot", "badge", { x: 70, y: 32, active: false })] };
}

function album(): NodeSource {
	// The tabs sit at 1100 / 2 - 116 = 434, below the title. Each carries a `UICollectionToggle`
	// with its type, through which the view learns which kind to list, and a badge of its own.
	const tabs = tabBar(
		"tabs",
		{ width: 640, y: PANEL.height / 2 - 116, checked: 0 },
		TABS.map(({ name, lang, type, redId }) => ({
			name,
			lang,
			components: [use(UICollectionToggle, { type })],
			children: [badge("dot", redId, { x: 84, y: 26 })],
		})),
	);
	// `UICollectionView` is itself a pool, so it takes the row prefab directly. Its paths begin
	// with "panel" because the popup wraps its contents in a node of that name. Rows land in the
	// list's content, whose layout stacks them and grows with them.
	return popup(
		"UICollectionView",
		{ ...PANEL, title: "album_title", cross: closeButton("close") },
		[
			use(UICollectionView, {
				prefab: prefabRef(ITEM),
				toggleContainer: at("panel/tabs", ToggleGroup),
				layout: at("panel/list/view/content", Layout),
				scrollView: at("panel/list", ScrollView),
				btnClose: at("panel/close", Button),
			}),
		],
		[
			tabs,
			scrollArea("list", {
				width: ROW.width + 10,
				height: PANEL.height - 200,
				y: -66,
				content: [use(Layout, { type: "vertical", resize: "container", align: "start", spacingY: 12 })],
			}),
		],
	);
}

/**
 * Symbol and row are registered under the same constants that the pools refer to, so a changed
 * path stays in step on both sides.
 */
export default [
	prefab("Game", SYMBOL, symbol),
	prefab("Game", ITEM, item),
	prefab("Game", UIPrefabs.CollectionView.url, album()),
];
