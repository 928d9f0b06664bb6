/*
 * Lays out a gift card that works as a toggle: icon on the left, name and description beside it,
 * the type at the upper right and the warning below that. The component fills in the offer, while
 * the toggle shows "chosen" as its check mark.
 */
import { ButtonAudio } from "../../../core";
import { Label, Sprite, Toggle } from "../../../engine";
import { at, frame, node, prefab, use } from "../../../engine/prefab";
import { darkValue, picture, sentence, stretched, TEXT } from "../../../ui/kit";
import { UILegionPropItem } from "./UILegionPropItem";

const PROP_CARD = "UI/UIPrefabs/LegionRush/UILegionPropItem";
const SIZE = { width: 630, height: 138 };
/**
 * Left edge of name and description: 152 - 315 = -163. The icon is 96 wide around -247 and ends at
 * -199, so 36 stay free between them.
 */
const TEXT_X = 152 - SIZE.width / 2;

/**
 * The order is fixed by the component, which takes 0 for an ordinary offer and 1 for one with
 * strong enemies.
 */
const cards = ["card", "card-strong"].map((name) => frame(`UI/Images/LegionRush/${name}`));

/**
 * The description is anchored at its upper left corner, so a second line grows downwards and
 * doesn't push into the name. "chosen" starts inactive and comes last, over the rest of the card.
 */
export default prefab(
	"Game",
	PROP_CARD,
	node(
		"UILegionPropItem",
		SIZE,
		[
			use(Toggle, { checkMark: at("chosen") }),
			use(ButtonAudio),
			use(UILegionPropItem, {
				ringName: at("name", Label),
				desc: at("desc", Label),
				typeLabel: at("type", Label),
				icon: at("icon", Sprite),
				bg: at("bg", Sprite),
				bgFrames: cards,
				warning: at("warning"),
			}),
		],
		[
			node("bg", SIZE, [use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: cards[0] })]),
			node("icon", { x: 68 - SIZE.width / 2, y: 4, width: 96, height: 96 }, [use(Sprite, { sizeMode: "custom" })]),
			sentence("name", { x: TEXT_X, y: 36, size: 33, align: "left", box: [290, 44] }),
			...darkValue("type", { x: SIZE.width / 2 - 102, y: 38, width: 172, size: 23 }),
			node("desc", { x: TEXT_X, y: 10, anchorX: 0, anchorY: 1, color: TEXT }, [
				use(Label, { face: "text", fontSize: 25, align: "left", wrapWidth: 380, lineHeight: 28 }),
			]),
			sentence("warning", {
				lang: "legion_tough",
				x: SIZE.width / 2 - 70,
				y: -44,
				size: 21,
				align: "right",
				color: "#B02A4C",
				box: [180, 28],
			}),
			node(
				"chosen",
				{ active: false },
				[],
				[
					stretched("ring", "ring", { width: SIZE.width + 12, height: SIZE.height + 12, color: "#FFC62E" }),
					picture("tick", "done", { x: 8 - SIZE.width / 2, y: SIZE.height / 2 - 8 }),
				],
			),
		],
	),
);
