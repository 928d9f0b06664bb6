/*
 * Builds the prefabs of the two collection popups, one for relics and one for treasures. Each
 * popup is made in three layers: the view names the section prefab, and the section names the row
 * prefab. The scripts fill the empty lists from these when they load, so the prefabs hold only the
 * frame, the node names and the wiring. Both families share the same builders and differ in their
 * components and in the icon of the section head.
 */
import { ButtonAudio, UIPrefabs } from "../../core";
import { Button, Label, Layout, Sprite } from "../../engine";
import { at, type ComponentSource, type NodeSource, node, prefab, prefabRef, use } from "../../engine/prefab";
import { closingCross, heading, kitFrame, picture, popup, scrollArea, sentence, stretched } from "../../ui/kit";
import { UIRelicCollectionItem, UIRelicCollectionItemRelicInfo, UIRelicCollectionView } from "./relicCollection";
import {
	UITeasureCollectionItem,
	UITeasureCollectionItemRelicInfo,
	UITeasureCollectionView,
} from "./treasureCollection";

const WIDTH = 630;
const ROW = { width: WIDTH, height: 126 };
/**
 * Texts start 140 from the left edge of the row: 140 - 315 = -175 from its middle.
 */
const TEXT_X = 140 - WIDTH / 2;
const HEIGHT = 1110;

/**
 * The picture points right, and section turns it by -90 to point down. That turn sits on the
 * picture inside the "arrow" node, so CollectionSection can set the outer node to 0 when folded
 * and 180 when open without losing it.
 */
const downArrow = picture("face", "arrow-right", { scale: 0.8 });

/**
 * The mark of what is worn is left out, because the two row components name that field
 * differently: equipedFlg and equipedFlag.
 */
const rowFields = {
	iconSprite: at("tile/icon", Sprite),
	nameLabel: at("name", Label),
	descLabel: at("desc", Label),
	missingMark: at("tile/missing"),
	equipedBg: kitFrame("banner"),
	defaultSpriteFrame: kitFrame("toast"),
};

/** One of the four of a kind. */
function itemRow(name: string, component: ComponentSource): NodeSource {
	// The icon has to stay a direct child of the tile, since CollectionRow colours the icon's node
	// and its parent together.
	return stretched(name, "toast", { ...ROW, components: [component] }, [
		stretched("tile", "cell-gold", { x: 66 - WIDTH / 2, y: 3, width: 96, height: 96 }, [
			node("icon", { y: 2, width: 74, height: 74 }, [use(Sprite, { sizeMode: "custom" })]),
			picture("missing", "lock", { scale: 0.8, active: false }),
			picture("worn", "done", { x: 38, y: -36, active: false }),
		]),
		sentence("name", { x: TEXT_X, y: 33, size: 28, align: "left", box: [470, 36] }),
		node("desc", { x: TEXT_X, y: 15, anchorX: 0, anchorY: 1 }, [
			use(Label, { face: "text", fontSize: 23, align: "left", wrapWidth: 478, lineHeight: 26 }),
		]),
	]);
}

/** A kind with a title, which folds the rows below it away. */
function section(name: string, component: ComponentSource, icon: NodeSource[]): NodeSource {
	// Both layouts resize their container, so the section grows with its rows and shrinks when
	// "rows" is hidden. The button in the head has the arrow as its target, which is how
	// CollectionSection finds the node to turn.
	return node(
		name,
		{ width: WIDTH, height: 70 },
		[component, use(Layout, { type: "vertical", resize: "container", spacingY: 8 })],
		[
			stretched(
				"head",
				"button-blue",
				{
					width: WIDTH,
					height: 66,
					components: [use(Button, { transition: "none", target: at("./arrow"), isOnce: true }), use(ButtonAudio)],
				},
				[
					...icon,
					heading("title", { size: 34, y: 3, box: [400, 46] }),
					node("arrow", { x: WIDTH / 2 - 44, y: 3 }, [], [{ ...downArrow, props: { ...downArrow.props, angle: -90 } }]),
				],
			),
			node("rows", { width: WIDTH }, [use(Layout, { type: "vertical", resize: "container", spacingY: 8 })]),
		],
	);
}

const sectionFields = { typeName: at("head/title", Label), btnOpen: at("head", Button) };

/**
 * The list is 1110 - 110 = 1000 high, which leaves room for the title. Its content starts empty
 * and takes one section for each kind.
 */
function collection(url: string, name: string, title: string, view: ComponentSource): ReturnType<typeof prefab> {
	return prefab(
		"Game",
		url,
		popup(
			name,
			{ width: 710, height: HEIGHT, title, cross: closingCross("close") },
			[view],
			[
				scrollArea("list", {
					y: -26,
					width: WIDTH + 20,
					height: HEIGHT - 110,
					content: [
						use(Layout, { type: "vertical", resize: "container", align: "center", spacingY: 16, paddingTop: 8 }),
					],
				}),
			],
		),
	);
}

/**
 * Each path serves both to register a prefab and to refer to it, so the two can't drift apart.
 */
const RELIC_ROW = "UI/UIPrefabs/Relic/UIRelicCollectionItemRelicInfo";
const RELIC_SECTION = "UI/UIPrefabs/Relic/UIRelicCollectionItem";
const TREASURE_ROW = "UI/UIPrefabs/Teasure/UITeasureCollectionItemRelicInfo";
const TREASURE_SECTION = "UI/UIPrefabs/Teasure/UITeasureCollectionItem";
/**
 * Counted from the root of the popup; it depends on the name "list" given in collection.
 */
const content = at("panel/list/view/content");

export default [
	prefab(
		"Game",
		RELIC_ROW,
		itemRow(
			"UIRelicCollectionItemRelicInfo",
			use(UIRelicCollectionItemRelicInfo, { ...rowFields, equipedFlg: at("tile/worn") }),
		),
	),
	prefab(
		"Game",
		RELIC_SECTION,
		section(
			"UIRelicCollectionItem",
			use(UIRelicCollectionItem, {
				...sectionFields,
				prefab: prefabRef(RELIC_ROW),
				content: at("rows", Layout),
				iconSprite: at("head/icon", Sprite),
			}),
			[node("icon", { x: 44 - WIDTH / 2, y: 3, width: 54, height: 54 }, [use(Sprite, { sizeMode: "custom" })])],
		),
	),
	collection(
		UIPrefabs.RelicCollectionView.url,
		"UIRelicCollectionView",
		"relic_collection",
		use(UIRelicCollectionView, { prefab: prefabRef(RELIC_SECTION), content }),
	),
	prefab(
		"Game",
		TREASURE_ROW,
		itemRow(
			"UITeasureCollectionItemRelicInfo",
			use(UITeasureCollectionItemRelicInfo, { ...rowFields, equipedFlag: at("tile/worn"), itemSp: at("", Sprite) }),
		),
	),
	prefab(
		"Game",
		TREASURE_SECTION,
		section(
			"UITeasureCollectionItem",
			use(UITeasureCollectionItem, {
				...sectionFields,
				prefab: prefabRef(TREASURE_ROW),
				contentLayout: at("rows", Layout),
			}),
			[],
		),
	),
	collection(
		UIPrefabs.UITeasureCollectionView.url,
		"UITeasureCollectionView",
		"treasure_collection",
		use(UITeasureCollectionView, { prefab: prefabRef(TREASURE_SECTION), content }),
	),
];
