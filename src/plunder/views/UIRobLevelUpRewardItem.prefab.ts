/*
 * Lays out a reward cell from the common cell parts, with a badge for gear on top.
 */
import { Label, Sprite } from "../../engine";
import { at, frame, node, prefab, use } from "../../engine/prefab";
import { CELL, cellFields, cellParts } from "../../ui/kit";
import { UIRobLevelUpRewardItem } from "./UIRobLevelUpRewardItem";

const { qualitySprite, iconSprite } = cellFields;

/**
 * The badge's centre lies 20 in from the left and top edges; being 38 wide, it stays 1 clear of
 * them. It starts hidden until refresh finds a piece of gear.
 */
export default prefab(
	"Game",
	"UI/UIPrefabs/Rob/UIRobLevelUpRewardItem",
	node(
		"UIRobLevelUpRewardItem",
		{ width: CELL, height: CELL },
		[
			use(UIRobLevelUpRewardItem, {
				qualitySprite,
				iconSprite,
				countLabel: at("count", Label),
				typeSprite: at("badge", Sprite),
				weaponSf: frame("UI/Images/Icon/Icon/sword"),
				armorSf: frame("UI/Images/Icon/Icon/shield"),
			}),
		],
		[
			...cellParts(),
			node("badge", { x: 20 - CELL / 2, y: CELL / 2 - 20, width: 38, height: 38, active: false }, [
				use(Sprite, { sizeMode: "custom" }),
			]),
		],
	),
);
