/*
 * Builds a reward cell with its name underneath; the node is higher than the cell by the height of
 * the name.
 */
import { Label } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { CELL, cellFields, cellParts, heading } from "../kit";
import { UIAssetReceiveItem } from "./UIAssetReceiveItem";

/**
 * The cell moves up by half of this, so its top meets the node's.
 */
const NAME_HEIGHT = 34;

export default prefab(
	"Game",
	"UI/UIPrefabs/UIAssetReceiveItem",
	node(
		"UIAssetReceiveItem",
		{ width: CELL + 26, height: CELL + NAME_HEIGHT },
		[use(UIAssetReceiveItem, { ...cellFields, nameLabel: at("name", Label) })],
		[...cellParts(NAME_HEIGHT / 2), heading("name", { y: -CELL / 2 - 2, size: 24, box: [CELL + 22, NAME_HEIGHT] })],
	),
);
