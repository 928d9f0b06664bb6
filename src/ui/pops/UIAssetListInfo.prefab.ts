/*
 * Builds the popup that lists what is inside a box: a plain panel around a grid of reward cells,
 * which a pool on the same node makes. The panel's size is only a start, since `setItems` fits it
 * to the cells.
 */
import { UIPrefabs } from "../../core";
import { Layout } from "../../engine";
import { at, node, prefab, prefabRef, use } from "../../engine/prefab";
import { CELL, stretched } from "../kit";
import { UIPool } from "../UIPool";
import { UIAssetListInfo } from "./UIAssetListInfo";

/**
 * `setItems` reads the horizontal gap back from the layout to work out the list's width.
 */
const SPACING = 12;

export default prefab(
	"Game",
	UIPrefabs.AssetListInfo.url,
	stretched(
		"UIAssetListInfo",
		"panel-plain",
		{
			width: 200,
			height: 150,
			components: [
				use(UIAssetListInfo, { layout: at("items", Layout), pool: at("", UIPool) }),
				use(UIPool, { prefab: prefabRef("UI/UIPrefabs/UIRewardItem") }),
			],
		},
		[
			node("items", { width: CELL }, [
				use(Layout, { type: "grid", resize: "container", spacingX: SPACING, spacingY: SPACING, align: "center" }),
			]),
		],
	),
);
