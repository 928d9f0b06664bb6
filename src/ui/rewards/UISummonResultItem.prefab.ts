/*
 * Builds the cell of a drawn card and wires its parts to `UISummonResultItem`. The quality and
 * icon come from the kit's common cell, and the rest is laid out here. The glow and the tag for
 * new cards start inactive, and the component switches them on card by card.
 */
import { Button, Label, Sprite } from "../../engine";
import { at, frame, node, prefab, use } from "../../engine/prefab";
import { CELL, cellFields, cellParts, heading, picture, RESULT_CELL, stretched } from "../kit";
import { UISummonResultItem } from "./UISummonResultItem";

const { qualitySprite, iconSprite } = cellFields;
/**
 * The order counts: the first part is the quality, the second the icon.
 */
const [quality, icon] = cellParts();

export default prefab(
	"Game",
	RESULT_CELL,
	node(
		"UISummonResultItem",
		{ width: CELL, height: CELL },
		[
			use(Button),
			use(UISummonResultItem, {
				qualitySprite,
				iconSprite,
				weaponSf: frame("UI/Images/Icon/Icon/sword"),
				armorSf: frame("UI/Images/Icon/Icon/shield"),
				typeSprite: at("badge", Sprite),
				glowNode: at("glow"),
				newNode: at("new"),
				nameLabel: at("name", Label),
			}),
		],
		[
			picture("glow", "glow", { scale: 0.92, active: false }),
			quality!,
			icon!,
			node("badge", { x: 34 - CELL / 2 - 12, y: 34 - CELL / 2 - 12, width: 38, height: 38 }, [
				use(Sprite, { sizeMode: "custom" }),
			]),
			stretched("new", "tag", { x: 14, y: CELL / 2 - 4, width: 72, height: 30, color: "#F4609E", active: false }, [
				heading("text", { lang: "summon_new", size: 20, box: [60, 26] }),
			]),
			heading("name", { y: -CELL / 2 - 22, size: 28, text: "" }),
		],
	),
);
