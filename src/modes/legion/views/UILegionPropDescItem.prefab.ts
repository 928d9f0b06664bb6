/*
 * Lays out one gift line: a tinted ground, inactive until the component marks a gift as new, and
 * the text above it.
 */
import { Label, Sprite } from "../../../engine";
import { at, node, prefab, use } from "../../../engine/prefab";
import { sentence, stretched } from "../../../ui/kit";
import { UILegionPropDescItem } from "./UILegionPropDescItem";

const PROP_LINE = "UI/UIPrefabs/LegionRush/UILegionPropDescItem";
/**
 * The text box is 296 - 20 = 276 wide, so that long texts keep off the edges.
 */
const SIZE = { width: 296, height: 38 };

export default prefab(
	"Game",
	PROP_LINE,
	node(
		"UILegionPropDescItem",
		SIZE,
		[use(UILegionPropDescItem, { desc: at("desc", Label), bg: at("bg", Sprite) })],
		[
			stretched("bg", "tag", { ...SIZE, color: "#8466AE", active: false }),
			sentence("desc", { size: 25, box: [SIZE.width - 20, 34] }),
		],
	),
);
