/*
 * Lays out one row of the stat list: the icon's tile at the left, name and level above value and
 * gain, the price button at the right, and a lock over everything. The UserPropItem component gets
 * its nodes by path and its pictures as lists, and fills in the texts once it is told its stat.
 * The lock is the last child and blocks input, so a closed row can't be held to buy levels.
 */
import { UIPrefabs } from "../../core";
import { BlockInputEvents, Button, HoldButton, Label, Layout, Sprite } from "../../engine";
import { at, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { GAIN, gamePicture, heading, kitFrame, picture, row, sentence, stretched } from "../../ui/kit";
import { UserPropItem } from "./UserPropItem";

/**
 * The origin is the middle of the row, so its edges lie at −355 and 355 and the positions below
 * are counted from there.
 */
const WIDTH = 710;
const ROW_HEIGHT = 92;
const BUTTON_WIDTH = 192;
/**
 * 355 − 96 − 12 = 247: the button's right edge stays 12 inside the row.
 */
const BUTTON_X = WIDTH / 2 - BUTTON_WIDTH / 2 - 12;
/**
 * −355 + 100 = −255, where the texts begin, as their nodes are anchored at the left. The tile ends
 * at −306 + 38 = −268, which leaves 13 between them.
 */
const TEXT_X = -WIDTH / 2 + 100;

/** In the order of the stats, so that each has a look of its own. */
const TILES = ["peach", "pink", "pink", "blue", "gold", "gold", "blue", "blue"];

/** Coins go here while the button is pressed or held. */
function priceButton(): NodeSource {
	// Price and "max" share the same place; UserPropItem shows the one or the other, and finds
	// "max" by its name. HoldButton sends the hold-start and hold-end that begin and stop the
	// buying.
	return node(
		"Button",
		{ x: BUTTON_X, y: 1, width: BUTTON_WIDTH, height: 78 },
		[
			use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("button-green") }),
			use(Button, { transition: "sprite", pressedSprite: kitFrame("button-green-pressed") }),
			use(HoldButton),
		],
		[
			node(
				"price",
				{},
				[],
				[
					gamePicture("coin", "UI/Images/Icon/Icon/item_coin", { x: -62, y: 4, scale: 0.62 }),
					heading("cost", { x: 18, y: 4, size: 32, box: [122, 44] }),
				],
			),
			heading("max", { lang: "MaxLevel", y: 4, size: 32, active: false }),
		],
	);
}

/**
 * The order of the lists matters. A stat takes the tile at its type − 1, so type 1 gets "peach";
 * the faces are read as first at rest, then pressed. The lock starts hidden and is shown or not
 * when the stat's unlock state is checked.
 */
export default prefab(
	"Game",
	UIPrefabs.UserPropItem.url,
	row(
		"UserPropItem",
		{
			width: WIDTH,
			height: ROW_HEIGHT,
			components: [
				use(UserPropItem, {
					iconSprite: at("tile/icon", Sprite),
					tile: at("tile", Sprite),
					tiles: TILES.map((tile) => kitFrame(`cell-${tile}`)),
					levelUpButton: at("Button", Button),
					nameLabel: at("title/name", Label),
					lockedNameLabel: at("lock/name", Label),
					lockTipLabel: at("lock/tip", Label),
					levelLabel: at("title/level/text", Label),
					valueLabel: at("worth/value", Label),
					gain: at("worth/gain"),
					gainLabel: at("worth/gain/text", Label),
					price: at("Button/price"),
					openFaces: [kitFrame("button-green"), kitFrame("button-green-pressed")],
					shortFaces: [kitFrame("button-grey"), kitFrame("button-grey-pressed")],
					coinLabel: at("Button/price/cost", Label),
				}),
			],
		},
		[
			stretched("tile", "cell-peach", { x: -WIDTH / 2 + 49, y: 2, width: 76, height: 76 }, [
				node("icon", { width: 60, height: 60 }, [use(Sprite, { sizeMode: "custom" })]),
			]),
			node(
				"title",
				{ x: TEXT_X, y: 21, anchorX: 0, height: 40 },
				[use(Layout, { spacingX: 12, resize: "container" })],
				[
					sentence("name", { size: 31, align: "left" }),
					stretched("level", "tag", { width: 90, height: 30, color: "#8A5BE8" }, [
						sentence("text", { size: 20, color: "#FFFFFF", box: [74, 26] }),
					]),
				],
			),
			node(
				"worth",
				{ x: TEXT_X, y: -19, anchorX: 0, height: 36 },
				[use(Layout, { spacingX: 12, resize: "container" })],
				[
					sentence("value", { size: 27, align: "left" }),
					node(
						"gain",
						{ height: 36 },
						[use(Layout, { spacingX: 8, resize: "container" })],
						[picture("arrow", "arrow-up", { scale: 0.42 }), sentence("text", { size: 27, color: GAIN, align: "left" })],
					),
				],
			),
			priceButton(),
			stretched(
				"lock",
				"row-done",
				{ width: WIDTH, height: ROW_HEIGHT, active: false, components: [use(BlockInputEvents)] },
				[
					picture("icon", "lock", { x: -WIDTH / 2 + 49, y: 2 }),
					sentence("name", { x: TEXT_X, y: 17, size: 27, align: "left", box: [560, 32] }),
					sentence("tip", { x: TEXT_X, y: -15, size: 27, align: "left", box: [560, 32] }),
				],
			),
		],
	),
);
