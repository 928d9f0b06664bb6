/*
 * Builds two popups: one explains a single dungeon, the other the keys, with a count for each
 * entrance. In both, a component writes the text at panel/text, and GrowingPanel is given that
 * same node as its content.
 */
import { type ASSET_TYPE, UIBossKeyHelperPrefab, UIBossLevelItemHelperPrefab } from "../../../core";
import { Label, Layout, Sprite, Widget } from "../../../engine";
import { at, type NodeSource, node, prefab, use } from "../../../engine/prefab";
import { GrowingPanel } from "../../../ui";
import { closingCross, heading, popup, sentence, stretched } from "../../../ui/kit";
import { entrances } from "../list";
import { UIBossKeyCount } from "./UIBossKeyCount";
import { UIBossKeyHelper } from "./UIBossKeyHelper";
import { UIBossLevelHelper } from "./UIBossLevelHelper";

const WIDTH = 620;

/**
 * Named by the number of the asset, so the nodes differ as long as the keys do. showKeyIcon sets
 * the scale of the icon itself, hence the 1.7 on the node around it: 35 wide comes out as 59.5.
 */
function keyCount(assetType: ASSET_TYPE): NodeSource {
	return stretched(
		`key${assetType}`,
		"pill",
		{
			width: 150,
			height: 46,
			components: [
				use(UIBossKeyCount, { assetType, keyCountLabel: at("./count", Label), assetIcon: at("./left/icon", Sprite) }),
			],
		},
		[
			node("left", { x: -60, scale: 1.7 }, [], [node("icon", {}, [use(Sprite, { sizeMode: "raw" })])]),
			heading("count", { size: 28, x: 18, y: 1, box: [90, 38] }),
		],
	);
}

/**
 * The first title is empty because UIBossLevelHelper writes it. In the second popup the keys have
 * 540 in width: three pills take 3 × 150 + 2 × 32 = 514, and a fourth begins a new row. Two rows
 * fill the height, 2 × 46 + 24 = 116.
 */
export default [
	prefab(
		"Game",
		UIBossLevelItemHelperPrefab.url,
		popup(
			"UIBossLevelItemHelper",
			{ width: WIDTH, height: 400, title: "", cross: closingCross("close") },
			[
				use(UIBossLevelHelper, {
					titleLabel: at("panel/ribbon/title", Label),
					descLabel: at("panel/text", Label),
				}),
				use(GrowingPanel, { panel: at("panel"), content: at("panel/text") }),
			],
			[sentence("text", { size: 31, wrap: WIDTH - 110 })],
		),
	),
	prefab(
		"Game",
		UIBossKeyHelperPrefab.url,
		popup(
			"UIBossKeyHelper",
			{ width: WIDTH, height: 520, title: "keys_title", cross: closingCross("close") },
			[
				use(UIBossKeyHelper, { descLabel: at("panel/text", Label) }),
				use(GrowingPanel, { panel: at("panel"), content: at("panel/text"), below: 214 }),
			],
			[
				sentence("text", { size: 29, wrap: WIDTH - 110 }),
				node(
					"keys",
					{ width: WIDTH - 80, height: 116 },
					[use(Layout, { type: "grid", align: "center", spacingX: 32, spacingY: 24 }), use(Widget, { bottom: 56 })],
					entrances.map(({ dungeon }) => keyCount(dungeon.key)),
				),
			],
		),
	),
];
