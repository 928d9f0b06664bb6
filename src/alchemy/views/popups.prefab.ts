/*
 * Describes three alchemy popups and a hero card as trees of nodes, which the default export turns
 * into prefabs for "Game". Kit helpers build the nodes, and `use` puts a view component on a tree.
 * Its fields are filled through `at`, by a node's path and a component there. These paths repeat
 * the nodes' names, so renaming a node means changing its path too.
 */
import { UIPrefabs } from "../../core";
import { Button, Label, Layout, ProgressBar } from "../../engine";
import { at, node, prefab, use } from "../../engine/prefab";
import { ListView } from "../../ui";
import { heroCardFields, heroCardOf } from "../../ui/heroes/heroCard";
import { bar, button, closingCross, heading, icon, inset, list, popup, sentence, stretched } from "../../ui/kit";
import { UIAlchemyHelp } from "./UIAlchemyHelp";
import { UIAlchemyHeroItem } from "./UIAlchemyHeroItem";
import { UIAlchemyHeroListView } from "./UIAlchemyHeroListView";
import { UIAlchemyRewardTip } from "./UIAlchemyRewardTip";

/**
 * The recipe list names its template by this path and the export registers the card under it, so
 * both have to use the same one.
 */
const RECIPE = "UI/UIPrefabs/Alchemy/UIAlchemyHeroItem";
/**
 * Size of the inset; the list in it is as wide but 16 lower, 616 - 16 = 600.
 */
const LIST = { width: 660, height: 616 };
/** Room for the bar, and for the crown of the card below it. */
const BELOW_CARD = 80;

const recipes = popup(
	"UIAlchemyHeroListView",
	{ width: 710, height: 930, title: "alchemy_heroes", ribbon: "blue", cross: closingCross("close") },
	[
		use(UIAlchemyHeroListView, {
			listView: at("panel/heroes/list", ListView),
			btnSelect: at("panel/select", Button),
			heroNum: at("panel/finished/count", Label),
		}),
	],
	[
		node(
			"finished",
			{ y: 368 },
			[use(Layout, { resize: "container", spacingX: 10 })],
			[sentence("word", { lang: "alchemy_finished", size: 28 }), sentence("count", { size: 28 })],
		),
		inset("heroes", { ...LIST, y: 34 }, [
			list("list", {
				width: LIST.width,
				height: LIST.height - 16,
				template: RECIPE,
				column: 4,
				spacing: { x: 6, y: BELOW_CARD },
				margin: { x: 9, y: 26, width: 0, height: BELOW_CARD },
			}),
		]),
		button("select", { lang: "alchemy_select", width: 300, y: -366 }),
	],
);

/**
 * Keeps the shared card fields and adds two for the bar, whose paths start at the card itself and
 * not at a panel.
 */
const recipe = heroCardOf(
	"UIAlchemyHeroItem",
	use(UIAlchemyHeroItem, {
		...heroCardFields,
		progress: at("./progress", ProgressBar),
		progressText: at("./progress/percent", Label),
	}),
	{
		inUse: "alchemy_brewing",
		children: [bar("progress", { y: -126, width: 150, color: "purple" }, [heading("percent", { size: 21 })])],
	},
);

const runningOver = popup(
	"UIAlchemyRewardTip",
	{ width: 620, height: 520, title: "alchemy_full_title" },
	[use(UIAlchemyRewardTip, { okBtn: at("panel/ok", Button), cancellBtn: at("panel/cancel", Button) })],
	[
		icon("bottle", "item_tincture", { y: 110, size: 128 }),
		sentence("desc", { lang: "alchemy_full", y: -28, size: 28, wrap: 520 }),
		button("cancel", { lang: "common_prompt_cancal", color: "blue", width: 240, x: -136, y: -176 }),
		button("ok", { lang: "common_prompt_ok", width: 240, x: 136, y: -176 }),
	],
);

/**
 * From top to bottom. The language id also names the row's node, so each may occur once.
 */
const HELP = [
	["alchemy_help_1", "item_tincture"],
	["alchemy_help_2", "hero_wick"],
	["alchemy_help_3", "item_bigbox"],
	["alchemy_help_4", "item_keyring"],
] as const;

/**
 * Rows stand 146 apart and are 134 high, which leaves gaps of 12: their y runs 206, 60, -86, -232.
 * A fifth would land at -378, too low for a height of 720.
 */
const help = popup(
	"UIAlchemyHelp",
	{ width: 680, height: 720, title: "alchemy_help_title", cross: closingCross("close") },
	[use(UIAlchemyHelp)],
	[
		...HELP.map(([lang, picture], i) =>
			stretched(lang, "row", { y: 206 - i * 146, width: 620, height: 134 }, [
				icon("icon", picture, { x: -242, y: 3, size: 86 }),
				node("place", { x: -172, y: 4 }, [], [sentence("text", { lang, size: 25, wrap: 460, align: "left" })]),
			]),
		),
	],
);

export default [
	prefab("Game", UIPrefabs.UIAlchemyHeroListView.url, recipes),
	prefab("Game", RECIPE, recipe),
	prefab("Game", UIPrefabs.UIAlchemyRewardTip.url, runningOver),
	prefab("Game", UIPrefabs.UIAlchemyHelp.url, help),
];
