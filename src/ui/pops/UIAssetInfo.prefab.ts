/*
 * Builds the two popups that explain an item and a hero. Both share one panel, with the item's
 * cell on the left and name and description to its right; the hero's adds a grade in the corner of
 * the cell. The height given here is only a start, as `setItem` sets it anew for each text.
 */
import { UIPrefabs } from "../../core";
import { Label } from "../../engine";
import { at, type ComponentSource, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { UIGradeLabel, UIRewardItem } from "../items";
import { CELL, cellFields, cellParts, INK, MUTED, sentence, stretched, TEXT } from "../kit";
import { UIAssetHeroInfo, UIAssetInfo } from "./UIAssetInfo";

const WIDTH = 470;
/**
 * The cell begins 24 from the panel's left edge, so the texts start 20 to the right of it. Half
 * the width is taken off because positions count from the middle.
 */
const TEXT_X = CELL + 44 - WIDTH / 2;
/**
 * Leaves 26 free at the right edge.
 */
const TEXT_WIDTH = WIDTH - CELL - 44 - 26;

const fields = {
	item: at("item", UIRewardItem),
	nameLabel: at("name", Label),
	descLabel: at("desc", Label),
};

/**
 * The description is anchored at its top left, so longer texts grow downwards from the place
 * `setItem` gives them. `more` goes into the cell, not onto the panel, hence the path
 * `item/grade`.
 */
function explanation(name: string, component: ComponentSource, more: NodeSource[] = []): NodeSource {
	return stretched(name, "panel-plain", { width: WIDTH, height: 160, components: [component] }, [
		node(
			"item",
			{ x: 24 + CELL / 2 - WIDTH / 2, width: CELL, height: CELL },
			[use(UIRewardItem, cellFields)],
			[...cellParts(), ...more],
		),
		sentence("name", { x: TEXT_X, size: 30, align: "left", color: TEXT, box: [TEXT_WIDTH, 40] }),
		node("desc", { x: TEXT_X, anchorX: 0, anchorY: 1, color: MUTED }, [
			use(Label, { face: "text", fontSize: 24, align: "left", wrapWidth: TEXT_WIDTH }),
		]),
	]);
}

export default [
	prefab("Game", UIPrefabs.AssetInfo.url, explanation("UIAssetInfo", use(UIAssetInfo, fields))),
	prefab(
		"Game",
		UIPrefabs.AssetHeroInfo.url,
		explanation("UIAssetHeroInfo", use(UIAssetHeroInfo, { ...fields, gradeLabel: at("item/grade", UIGradeLabel) }), [
			node("grade", { x: 26 - CELL / 2, y: CELL / 2 - 22 }, [
				use(Label, { fontSize: 34, outline: INK }),
				use(UIGradeLabel),
			]),
		]),
	),
];
