/*
 * Lays out the pass popup and the two row prefabs it fills its pages with, one for a level and one
 * for a quest. Small builders make the repeated parts, and the nodes are then wired to their
 * components through at() paths. Such a path names each node on the way, so renaming or moving a
 * node means changing the paths that lead through it. The popup stacks a header, two tabs and a
 * pager, whose content holds the rewards page and the quests page.
 */
import { ASSET_TYPE, RED_DOT, UIPrefabs } from "../../../core";
import { Button, Label, Layout, PageView, Sprite, ToggleGroup } from "../../../engine";
import { at, frame, type NodeSource, node, prefab, prefabRef, use } from "../../../engine/prefab";
import { ListView, ToggleToPage, UIAssetFlyItem, UIIcon } from "../../../ui";
import {
	badge,
	button,
	closeButton,
	heading,
	kitFrame,
	list,
	MUTED,
	type Place,
	picture,
	popup,
	row,
	sentence,
	stretched,
	tabBar,
} from "../../../ui/kit";
import { CountingBar } from "../../views/CountingBar";
import { countingBar, priceTag } from "../../views/furniture";
import { PriceTag } from "../../views/PriceTag";
import { UIPassExtraReward } from "./UIPassExtraReward";
import { UIPassLevelIcon, UIPassLevelItem } from "./UIPassLevelItem";
import { UIPassLevelView } from "./UIPassLevelView";
import { UIPassQuestItem } from "./UIPassQuestItem";
import { UIPassQuestView } from "./UIPassQuestView";
import { UIPassView } from "./UIPassView";

/**
 * This and the next url are used twice, to export a prefab and to refer to it from a page, so both
 * uses have to stay the same.
 */
const LEVEL = "UI/UIPrefabs/UIPassLevelItem";
const QUEST = "UI/UIPrefabs/UIPassQuestItem";
const PANEL = { width: 716, height: 1150 };
const PAGE = { width: 670, height: 850 };
/** The middles of the free and of the premium side. */
const FREE_X = -176;
/**
 * reward() also compares its x with this value to know the premium side, so a premium reward has
 * to be placed with this constant.
 */
const PREMIUM_X = 176;
/**
 * Two headings of 300 around -176 and 176 reach 326 to each side, within the page's 335, and leave
 * 52 free between them.
 */
const SIDE = 300;
const CELL = 104;
const LEVEL_SIZE = { width: PAGE.width, height: 132 };
/**
 * Five rows of 152 with four gaps of 12 and a padding of 8 take 816, which fits the page's 850. A
 * higher row or a sixth one would not.
 */
const QUEST_SIZE = { width: 650, height: 152 };

/** Without an item, the view chooses the icon. */
function itemIcon(name: string, { size, item, ...place }: Place & { size: number; item?: string }): NodeSource {
	const spriteFrame = item ? frame(`UI/Images/Icon/Icon/${item}`) : null;
	return node(name, { ...place, width: size, height: size }, [
		use(Sprite, { sizeMode: "custom", spriteFrame }),
		use(UIIcon),
	]);
}

/** Shows the videos that open the premium side. */
function premiumButton(name: string, place: Place & { width: number }): NodeSource {
	// The children given here replace those that button() made, because they come after the
	// spread. The node name "videos" is part of the path by which the popup finds its price tag.
	return {
		...button(name, { ...place, color: "yellow" }),
		children: [
			heading("title", { lang: "pass_premium", y: 23, size: 28, box: [place.width - 30, 36] }),
			priceTag("videos", { y: -13, size: 30 }),
		],
	};
}

// A level

function reward(name: string, x: number, ground: string): NodeSource {
	// The side is told by position alone. A free reward gets no lock node, and its lockNode is
	// null, which UIPassLevelIcon checks before it switches the lock.
	const isPremium = x === PREMIUM_X;
	return node(
		name,
		{ x, width: 150, height: 124 },
		[
			use(Button, { isOnce: true }),
			use(UIPassLevelIcon, {
				icon: at("./icon", UIIcon),
				countLabel: at("./count", Label),
				unactiveNode: at("./ahead"),
				receivedNode: at("./received"),
				lightNode: at("./light"),
				lockNode: isPremium ? at("./lock") : null,
			}),
		],
		[
			picture("light", "glow", { scale: 1.05, color: "#FFB52E", active: false }),
			stretched("ground", ground, { width: CELL, height: CELL }),
			itemIcon("icon", { y: 3, size: 78 }),
			heading("count", { x: CELL / 2 - 8, y: 20 - CELL / 2, size: 26, align: "right", box: [CELL - 18, 30] }),
			stretched("ahead", "cell-empty", { width: CELL, height: CELL, opacity: 100, active: false }),
			picture("received", "done", { x: 34, y: 32, scale: 1.2, active: false }),
			...(isPremium ? [picture("lock", "lock", { x: -38, y: 34, scale: 0.72 })] : []),
		],
	);
}

/**
 * One row of the level list. Track and line are as high as the row, so that rows set close
 * together join into one long line. The line lies over the track and the level's tag over both, as
 * later children are drawn on top; hiding the line on a level ahead uncovers the track.
 */
const level = node(
	"UIPassLevelItem",
	LEVEL_SIZE,
	[
		use(UIPassLevelItem, {
			premiumIcon: at("premium", UIPassLevelIcon),
			normalIcon: at("free", UIPassLevelIcon),
			levelLabel: at("level/number", Label),
			line: at("line"),
		}),
	],
	[
		stretched("track", "white", { width: 14, height: LEVEL_SIZE.height, color: "#D9B98A" }),
		stretched("line", "white", { width: 14, height: LEVEL_SIZE.height, color: "#8A5BE8" }),
		stretched("level", "tag", { width: 66, height: 50, color: "#8A5BE8" }, [
			heading("number", { size: 32, box: [56, 40] }),
		]),
		reward("free", FREE_X, "cell-gold"),
		reward("premium", PREMIUM_X, "cell-pink"),
	],
);

// A quest

const quest = row(
	"UIPassQuestItem",
	{
		...QUEST_SIZE,
		look: "painted",
		components: [
			use(Button),
			use(UIPassQuestItem, {
				nameLabel: at("cycle/text", Label),
				descLabel: at("task", Label),
				progressBar: at("progress", CountingBar),
				rewardIcon: at("reward"),
				rewardCntLabel: at("reward/count", Label),
				cdLabel: at("rest/time", Label),
				completeNode: at("claim"),
				finishNode: at("finished"),
				lockNode: at("lock"),
				completeFlare: at("reward/flare"),
				normalBarSf: kitFrame("bar-purple"),
				completeBarSf: kitFrame("bar-green"),
			}),
		],
	},
	[
		node(
			"reward",
			{ x: -256 },
			[],
			[
				picture("flare", "rays", { scale: 0.34, color: "#FFB52E" }),
				stretched("tile", "cell-gold", { width: 100, height: 100 }),
				itemIcon("stamp", { y: 8, size: 68, item: "item_stamp" }),
				heading("count", { y: -30, size: 28, box: [90, 34] }),
			],
		),
		stretched("cycle", "tag", { x: -136, y: 46, width: 108, height: 34, color: "#8A5BE8" }, [
			heading("text", { size: 22, box: [96, 28] }),
		]),
		sentence("task", { x: -190, y: 10, size: 27, color: "#FFFFFF", align: "left", box: [330, 38] }),
		countingBar("progress", { x: -26, y: -38, width: 328, color: "purple", trough: "light" }),
		node(
			"rest",
			{ x: 232, y: 46 },
			[],
			[
				picture("clock", "clock", { x: -62, scale: 0.5 }),
				sentence("time", { x: -38, size: 24, align: "left", color: "#FFEFD2", box: [130, 30] }),
			],
		),
		button("claim", { x: 232, y: -18, width: 150, size: "small", lang: "Claim Rewards" }),
		picture("finished", "done", { x: 232, y: -18, scale: 1.7 }),
		picture("lock", "lock", { x: -296, y: 36, scale: 0.72 }),
	],
);

// The pages

function column(name: string, x: number, lang: string, color: string, children: NodeSource[] = []): NodeSource {
	// The middle is 34 below the page's top edge: at a height of 850 that is y 391, so the 54 high
	// heading ends 7 under the edge.
	return stretched(name, "tag", { x, y: PAGE.height / 2 - 34, width: SIDE, height: 54, color }, [
		heading("title", { lang, size: 28, box: [SIDE - 30, 40] }),
		...children,
	]);
}

/**
 * The list and the extra reward share the height under the headings. The list reaches from 344
 * down to -276; the extra row has its middle at 70 - 425 = -355 and begins at -291, which leaves
 * 15 between them. Changing one height means moving the other. The lock in the premium heading is
 * switched from outside, by the popup's view, through a path that names this page.
 */
const rewards = node(
	"rewards",
	{ ...PAGE, active: false },
	[use(UIPassLevelView, { list: at("./list", ListView) })],
	[
		column("free", FREE_X, "pass_free", "#4FC23A"),
		column("premium", PREMIUM_X, "pass_premium", "#8A5BE8", [picture("lock", "lock", { x: -118, scale: 0.8 })]),
		list("list", { template: LEVEL, y: 34, width: PAGE.width, height: 620 }),
		row(
			"extra",
			{
				y: 70 - PAGE.height / 2,
				width: PAGE.width - 10,
				height: 128,
				components: [
					use(UIPassExtraReward, {
						icon: at("./box", UIIcon),
						progressBar: at("./progress", CountingBar),
						btnReceive: at("./claim", Button),
					}),
				],
			},
			[
				itemIcon("box", { x: -266, y: 2, size: 90 }),
				sentence("title", { x: -200, y: 26, lang: "pass_extra", size: 28, align: "left", box: [320, 38] }),
				countingBar("progress", { x: -40, y: -22, width: 320, trough: "light" }),
				button("claim", { x: 226, y: 2, width: 176, size: "medium", color: "yellow", lang: "Claim Rewards" }),
			],
		),
	],
);

/**
 * The entries node starts empty: UIPassQuestView adds its rows at loading, and the vertical layout
 * places them from the top in the order in which they were added.
 */
const quests = node(
	"quests",
	{ ...PAGE, active: false },
	[use(UIPassQuestView, { questPrefab: prefabRef(QUEST), contentLayout: at("./entries") })],
	[node("entries", { ...PAGE }, [use(Layout, { type: "vertical", align: "start", spacingY: 12, paddingTop: 8 })])],
);

/**
 * Header, tabs and pages are placed downwards from the panel's top edge, 575 above its middle. The
 * pages come to 575 - 250 - 425 = -100 and so reach from 325 to -525, which leaves 50 at the
 * bottom.
 */
const top = PANEL.height / 2;

/**
 * Three prefabs come from here: the two rows under their own urls, and the popup. In the popup,
 * tabs and pages stand in the same order, rewards before quests, and pages turn by the tabs and
 * not by swiping. Each tab carries its own badge, one for rewards and one for quests.
 */
export default [
	prefab("Game", LEVEL, level),
	prefab("Game", QUEST, quest),
	prefab(
		"Game",
		UIPrefabs.PassView.url,
		popup(
			"UIPassView",
			{ ...PANEL, title: "pass_title", cross: closeButton("close") },
			[
				use(UIPassView, {
					levelLabel: at("panel/level/number", Label),
					progressBar: at("panel/progress", CountingBar),
					btnBuyPremium: at("panel/premium", Button),
					countTag: at("panel/premium/videos", PriceTag),
					locked: at("panel/pages/content/rewards/premium/lock"),
					resetTimeLabel: at("panel/rest", Label),
					btnClose: at("panel/close", Button),
				}),
				use(ToggleToPage, {
					toggleContainer: at("panel/tabs", ToggleGroup),
					pageView: at("panel/pages", PageView),
					touchScrollPage: false,
					enableAutoCheckPage: true,
				}),
			],
			[
				node(
					"level",
					{ x: -282, y: top - 116, width: 116, height: 116 },
					[
						use(Sprite, { sizeMode: "raw", spriteFrame: frame("UI/Images/Shop/medal") }),
						use(UIAssetFlyItem, { assetType: ASSET_TYPE.PassExp }),
					],
					[heading("number", { size: 46, box: [76, 56] })],
				),
				sentence("rest", { x: -216, y: top - 88, size: 26, align: "left", color: MUTED, box: [340, 34] }),
				countingBar("progress", { x: -46, y: top - 130, width: 340, color: "purple", trough: "light" }),
				premiumButton("premium", { x: 236, y: top - 114, width: 204 }),
				tabBar("tabs", { y: top - 204, width: 660 }, [
					{ name: "rewards", lang: "pass_rewards", children: [badge("badge", RED_DOT.PassCount, { x: 140, y: 26 })] },
					{ name: "quests", lang: "pass_quests", children: [badge("badge", RED_DOT.QUEST_PASS, { x: 140, y: 26 })] },
				]),
				node(
					"pages",
					{ ...PAGE, y: top - 250 - PAGE.height / 2 },
					[use(PageView, { content: at("./content") })],
					[node("content", PAGE, [], [rewards, quests])],
				),
			],
		),
	),
];
