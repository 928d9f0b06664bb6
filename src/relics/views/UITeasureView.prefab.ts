/*
 * Builds the cabinet popup: a picture with six places in two columns and three rows, a close
 * button and a button for the collection. Each place carries a UITeasureItem, and UITeasureView on
 * the root is wired to the two buttons by their paths, so renaming a node means changing its path
 * too.
 */
import { ButtonAudio, RED_DOT, UIPrefabs } from "../../core";
import { Button, Sprite } from "../../engine";
import { at, frame, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { button, closeButton, heading, popup } from "../../ui/kit";
import { CollectiblesBadge } from "./collectibles";
import { collectiblesBadge } from "./furniture";
import { UITeasureItem, UITeasureView } from "./UITeasureView";

const CABINET = { width: 640, height: 690 };
/** The middles of the compartments in the picture, and where things stand in them. */
const COLUMNS = [166, 474];
const ROWS = [165, 365, 565];
const HEIGHT = 960;

/**
 * Turns distances from the picture's top left into offsets from its middle, with y upwards. Index
 * 3 is type 4, at x 474 - 320 = 154 and y 345 - 365 = -20. UITeasureView numbers the places in the
 * order it finds them, so they must stay in the order of their types.
 */
function place(index: number): NodeSource {
	const type = index + 1;
	return node(
		`type${type}`,
		{
			x: COLUMNS[index % 2]! - CABINET.width / 2,
			y: CABINET.height / 2 - ROWS[Math.floor(index / 2)]!,
			width: 292,
			height: 186,
		},
		[
			use(Button, { target: at("./icon") }),
			use(ButtonAudio),
			use(UITeasureItem, { iconSprite: at("./icon", Sprite), badge: at("./badge", CollectiblesBadge) }),
		],
		[
			node("icon", { width: 80, height: 80 }, [use(Sprite, { sizeMode: "custom" })]),
			heading("name", { y: -74, size: 24, lang: `treasure_type_${type}`, box: [250, 32] }),
			collectiblesBadge(RED_DOT.RaisableTreasures, { x: 128, y: 76 }),
		],
	);
}

export default prefab(
	"Game",
	UIPrefabs.UITeasureView.url,
	popup(
		"UITeasureView",
		{ width: 710, height: HEIGHT, title: "treasure_title", ribbon: "gold", cross: closeButton("close") },
		[use(UITeasureView, { closeBtn: at("panel/close", Button), collectBtn: at("panel/collection", Button) })],
		[
			node(
				"cabinet",
				{ y: 50, ...CABINET },
				[use(Sprite, { sizeMode: "custom", spriteFrame: frame("UI/Images/Teasure/cabinet") })],
				Array.from({ length: 6 }, (_, index) => place(index)),
			),
			button("collection", { y: 84 - HEIGHT / 2, width: 340, color: "blue", lang: "treasure_collection" }),
		],
	),
);
