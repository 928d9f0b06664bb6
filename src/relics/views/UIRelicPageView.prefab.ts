/*
 * Lays out the page of relics from back to front: the masked land, a head with the number found
 * and the forks, the house with its rooms, and a foot with two buttons. Widgets tie window, head
 * and foot to the edges of the page, while the house has no widget and keeps its place. The paths
 * given to UIRelicPageView repeat the node names below and have to change along with them. The
 * view numbers the rooms in the order in which it finds them, so the order of ROOMS decides which
 * kind a room opens.
 */
import { ButtonAudio, RED_DOT } from "../../core";
import { Button, Label, Layout, Mask, Sprite, Widget } from "../../engine";
import { at, frame, type NodeSource, node, prefab, use } from "../../engine/prefab";
import {
	button,
	CELL,
	costButton,
	counter,
	filling,
	heading,
	icon,
	picture,
	SHEET,
	sentence,
	stretched,
} from "../../ui/kit";
import { CollectiblesBadge } from "./collectibles";
import { collectiblesBadge } from "./furniture";
import { UIRelicPageView } from "./UIRelicPageView";
import { UIRelicTypeItem } from "./UIRelicTypeItem";

/** So far below the page's top the sheet has its edge. */
const SHEET_EDGE = 48;
/** More than the page, which is shown smaller on low screens. */
const LAND = { width: 910, height: 1500 };
/** Where the rooms are in the picture of the house, by kind. */
const ROOMS = [
	[350, 392],
	[138, 392],
	[562, 392],
	[138, 228],
	[350, 561],
	[562, 228],
	[350, 228],
] as const;
/**
 * The size to which the coordinates in ROOMS belong; another size needs other coordinates.
 */
const HOUSE = { width: 700, height: 660 };

/**
 * Turns a place measured from the picture's top left corner, with y downwards, into one measured
 * from its centre, with y upwards. Room 1 at [350, 392] gets x = 350 − 350 = 0 and y = 330 − 392 =
 * −62; room 4 at [138, 228] gets −212 and 102. The kind is the index plus one and also picks the
 * sign's image. Lock, level and badge are placed from the edges of the cell, so they follow CELL.
 */
function room([x, y]: (typeof ROOMS)[number], index: number): NodeSource {
	const type = index + 1;
	return stretched(
		`type${type}`,
		"cell-gold",
		{
			x: x - HOUSE.width / 2,
			y: HOUSE.height / 2 - y,
			width: CELL,
			height: CELL,
			components: [
				use(Button),
				use(ButtonAudio),
				use(UIRelicTypeItem, {
					iconSprite: at("./icon", Sprite),
					suoNode: at("./lock"),
					levelLabel: at("./level", Label),
					badge: at("./badge", CollectiblesBadge),
				}),
			],
		},
		[
			icon("icon", `relic_type_${type}`, { size: 46 }),
			heading("level", { y: 16 - CELL / 2, size: 24, box: [CELL - 14, 28] }),
			picture("lock", "lock", { x: CELL / 2 - 12, y: 18 - CELL / 2, scale: 0.8 }),
			collectiblesBadge(RED_DOT.RelicsToSeeTo, { x: CELL / 2 - 6, y: CELL / 2 - 6 }),
		],
	);
}

/** Fills the tab of the heroes' page that it is put into. */
export default prefab(
	"Game",
	"UI/UIPrefabs/Relic/UIRelicPageView",
	node(
		"UIRelicPageView",
		SHEET,
		[
			use(UIRelicPageView, {
				forkCountLabel: at("head/forks/amount", Label),
				forkCostLabel: at("foot/find/cost/count", Label),
				foundCntLabel: at("head/found", Label),
				btnCollection: at("foot/collection", Button),
				btnFindRelic: at("foot/find", Button),
			}),
			filling(),
		],
		[
			node(
				"window",
				{ width: LAND.width, height: SHEET.height },
				[use(Widget, { top: SHEET_EDGE, bottom: 0 }), use(Mask)],
				[node("land", LAND, [use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/Relic/land") })])],
			),
			node(
				"head",
				{ width: SHEET.width, height: 60 },
				[use(Widget, { top: 58, left: 0, right: 0 })],
				[
					sentence("found", { x: -340, size: 30, align: "left" }),
					counter("forks", "item_fork", { x: 256, width: 170 }),
				],
			),
			node(
				"house",
				HOUSE,
				[use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/Relic/house") })],
				ROOMS.map(room),
			),
			node(
				"foot",
				{ width: SHEET.width, height: 120 },
				[
					use(Widget, { bottom: 0, left: 0, right: 0 }),
					use(Layout, { type: "horizontal", align: "center", spacingX: 46 }),
				],
				[
					button("collection", { y: 8, width: 300, color: "blue", lang: "relic_collection" }),
					costButton("find", icon("icon", "item_fork", { size: 64 }), {
						y: 8,
						width: 330,
						color: "yellow",
						lang: "relic_find",
					}),
				],
			),
		],
	),
);
