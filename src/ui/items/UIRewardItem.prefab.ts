/*
 * Puts `UIRewardItem` on a node with the kit's cell parts, to which `cellFields` ties its sprites
 * and label.
 */
import { node, prefab, use } from "../../engine/prefab";
import { CELL, cellFields, cellParts } from "../kit";
import { UIRewardItem } from "./UIRewardItem";

export default prefab(
	"Game",
	"UI/UIPrefabs/UIRewardItem",
	node("UIRewardItem", { width: CELL, height: CELL }, [use(UIRewardItem, cellFields)], cellParts()),
);
