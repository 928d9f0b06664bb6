import { Sprite } from "../../engine";
import { at, frame, node, prefab, use } from "../../engine/prefab";
import { CELL, cellFields, cellParts, picture, RESULT_CELL } from "../kit";
import { UISummonResultItem } from "./UISummonResultItem";

const { qualitySprite, iconSprite } = cellFields;
const [quality, icon] = cellParts();

export default prefab(
	"Game",
	RESULT_CELL,
	node(
		"UISummonResultItem",
		{ width: CELL, height: CELL },
		[
			use(UISummonResultItem, {
				...{ qualitySprite, iconSprite },
				weaponSf: frame("UI/Images/Icon/Icon/sword"),
				armorSf: frame("UI/Images/Icon/Icon/shield"),
				typeSprite: at("badge", Sprite),
				glowNode: at("glow"),
			}),
		],
		[
			picture("glow", "glow", { scale: 0.92, active: false }),
			quality!,
			icon!,
			node("badge", { x: 34 - CELL / 2 - 12, y: 34 - CELL / 2 - 12, width: 38, height: 38 }, [
				use(Sprite, { sizeMode: "custom" }),
			]),
		],
	),
);
