/*
 * Describes the three prefabs of the odds popup, nested in one another: a line for one quality, a
 * page that holds the lines of one level, and the popup that holds the pages. The page and the
 * popup refer to the smaller prefab by its url, and the view's code makes as many copies as the
 * tables need. Every path given to `at` must match the name of a node further down in the same
 * prefab.
 */
import { UIPrefabs } from "../../../core";
import { Button, Label, Layout, Mask, PageView, Sprite } from "../../../engine";
import { at, node, prefab, prefabRef, use } from "../../../engine/prefab";
import { closingCross, heading, INK, inset, pageArrow, popup, sentence, stretched } from "../../../ui/kit";
import { UIQualityItem, UISummonRateItem } from "./UISummonRateItem";
import { UISummonRateView } from "./UISummonRateView";

/**
 * Used both to register the prefab and to refer to it, so both places change together.
 */
const PAGE = "UI/UIPrefabs/UISummonRateItem";
const LINE = "UI/UIPrefabs/UIQualityItem";
/**
 * Page and window share this size, so one page fills the mask exactly. Seven lines need 10 + 7 ×
 * 66 + 6 × 12 = 544 of the 560; an eighth would be cut off.
 */
const AREA = { width: 520, height: 560 };
const LINE_SIZE = { width: 500, height: 66 };

/**
 * The edge is 8 larger than the icon each way and comes before it, which leaves a dark rim of 4
 * around the quality's colour.
 */
const line = stretched(
	"UIQualityItem",
	"toast", // dark, so that the colour of every quality can be read
	{
		...LINE_SIZE,
		components: [
			use(UIQualityItem, {
				qualityName: at("./name", Label),
				qualityRate: at("./rate", Label),
				qualityIcon: at("./icon", Sprite),
			}),
		],
	},
	[
		stretched("edge", "tag", { x: -206, y: 1, width: 52, height: 40, color: INK }),
		stretched("icon", "tag", { x: -206, y: 1, width: 44, height: 32 }),
		heading("name", { x: -166, y: 1, size: 29, align: "left", box: [220, 40] }),
		heading("rate", { x: 224, y: 1, size: 31, align: "right", box: [170, 40] }),
	],
);

export default [
	prefab("Game", LINE, line),
	prefab(
		"Game",
		PAGE,
		node("UISummonRateItem", AREA, [
			use(UISummonRateItem, { prefab: prefabRef(LINE) }),
			use(Layout, { type: "vertical", spacingY: 12, align: "center", paddingTop: 10 }),
		]),
	),
	prefab(
		"Game",
		UIPrefabs.UISummonRateView.url,
		popup(
			"UISummonRateView",
			{ width: 660, height: 800, title: "summon_rates", cross: closingCross("close") },
			[
				use(UISummonRateView, {
					pageView: at("panel/odds", PageView),
					summonRateItemPrefeb: prefabRef(PAGE),
					leftBtn: at("panel/left", Button),
					rightBtn: at("panel/right", Button),
					levelText: at("panel/level", Label),
				}),
			],
			[
				sentence("level", { y: 290, size: 40 }),
				inset("ground", { y: -40, width: AREA.width + 20, height: AREA.height + 20 }),
				node(
					"odds",
					{ ...AREA, y: -40 },
					[use(PageView, { content: at("./content") }), use(Mask)],
					[node("content", AREA)],
				),
				pageArrow("left", "left", { x: -170, y: 290 }),
				pageArrow("right", "right", { x: 170, y: 290 }),
			],
		),
	),
];
