/*
 * Builds the square cell for one kind of gear from the kit's shared parts and fields.
 */
import { node, prefab, use } from "../../engine/prefab";
import { CELL, cellFields, cellParts } from "../../ui/kit";
import { UIIdleRewardItem } from "./UIIdleRewardItem";

export default prefab(
	"Game",
	"UI/UIPrefabs/IdleChest/UIIdleRewardItem",
	node("UIIdleRewardItem", { width: CELL, height: CELL }, [use(UIIdleRewardItem, cellFields)], cellParts()),
);
