/*
 * Builds the island's screen from a map that moves and a layer of counters and buttons that stays
 * in place. Each building of the content becomes a site on the map. `UIMapCtr` gets `sea/map` as
 * its target, and as `hud` stands beside `sea`, it doesn't move along. The larger parts are made
 * first as constants and joined in the prefab at the end, where `UIRobView` finds them by their
 * node names.
 */
import { buildings } from "../../../content/world/items";
import { nameId } from "../../../content/world/names";
import { ButtonAudio, UIPrefabs } from "../../core";
import { BlockInputEvents, Button, Label, ProgressBar, RichText, SafeArea, Sprite, Widget } from "../../engine";
import { at, type NodeSource, node, prefab, use } from "../../engine/prefab";
import { UIIcon, UIMapCtr, ViewAnimCtrl, ViewAnimFade } from "../../ui";
import { bar, button, closeButton, filling, heading, INK, kitFrame, picture, stretched } from "../../ui/kit";
import { buildingSite } from "./buildingSite";
import { landPicture } from "./landPicture";
import { robCounters } from "./robCounters";
import { UIRobQuestItem } from "./UIRobQuestItem";
import { UIRobView } from "./UIRobView";

const SCREEN = { width: 750, height: 1334 };
/**
 * Side of the square map in its own units. At the scale of 0.6 it spans 1440, more than the 750 by
 * 1334 of the screen, which leaves room to drag.
 */
const MAP = 2400;
/** The colour of the open water, where the island's picture ends. */
const SEA = "#3B57BE";

/** From what lies behind to what stands in front. */
const sites = [...buildings]
	.sort((a, b) => b.at[1] - a.at[1])
	.map((building) => {
		// A greater `y` lies farther up and comes earlier in the list: of two feet at 300 and 100,
		// the one at 100 is drawn later and covers the other.
		const [x, y] = building.at;
		return buildingSite({ id: building.id, icon: nameId("building", building), x, y });
	});

/**
 * Children are drawn in this order, so the clouds pass over the buildings. The view moves the boat
 * and the clouds starting from the places given here.
 */
const land = node(
	"map",
	{ width: MAP, height: MAP, scale: 0.6 },
	[],
	[
		landPicture("lower", "lower", { y: -590 }),
		landPicture("upper", "upper", { y: 588 }),
		landPicture("boat", "boat", { x: -690, y: -690, scale: 0.9 }),
		...sites,
		landPicture("cloud1", "cloud", { x: -560, y: 900, opacity: 205 }),
		landPicture("cloud2", "cloud", { x: 380, y: 1010, scale: 0.8, opacity: 190 }),
		landPicture("cloud3", "cloud", { x: 420, y: -1010, scale: 0.9, opacity: 170 }),
	],
);

/** The island's level; a tap shows what the next ones bring. */
const level = stretched(
	"level",
	"button-purple",
	{
		width: 246,
		height: 76,
		components: [use(Widget, { top: 10, left: 8 }), use(Button), use(ButtonAudio)],
	},
	[
		bar("exp", { x: 32, y: 4, width: 158, color: "green" }, [heading("amount", { size: 20, box: [146, 26] })]),
		picture("star", "star", { x: -84, y: 5, scale: 1.3 }),
		heading("level", { x: -84, y: 3, size: 27 }),
	],
);

/**
 * The view shows the `time` label just while a speed-up runs; the rest of the button stays.
 */
const faster: NodeSource = node(
	"faster",
	{ width: 86, height: 88 },
	[use(Widget, { top: 98, left: 12 }), use(Button), use(ButtonAudio)],
	[
		stretched("face", "round", { width: 72, height: 74, y: 4 }),
		picture("clock", "clock", { y: 9, scale: 0.85 }),
		heading("factor", { text: "x2", x: 22, y: -12, size: 26, color: "#FFE45C" }),
		heading("time", { y: -46, size: 23 }),
	],
);

/**
 * `UIRobQuestItem` sits on the button's own node, so `./` means this node and the other paths
 * begin below it. The rays come first among the children to lie behind the reward, and stay hidden
 * until the quest is complete.
 */
const quest = stretched(
	"quest",
	"button-purple",
	{
		width: 452,
		height: 92,
		components: [
			use(Widget, { bottom: 18, left: 12 }),
			use(Button),
			use(ButtonAudio),
			use(UIRobQuestItem, {
				bg: at("./", Sprite),
				bgFrames: [kitFrame("button-purple"), kitFrame("button-yellow")],
				iconCoin: at("./reward", UIIcon),
				coinNumLabel: at("./amount", Label),
				lvLabel: at("./task", RichText),
				receiveBtn: at("./", Button),
				skinNode: at("./rays"),
			}),
		],
	},
	[
		picture("rays", "rays", { x: -176, y: 8, scale: 0.6, color: "#FFF6C2", active: false }),
		node("reward", { x: -176, y: 10, width: 64, height: 64 }, [use(Sprite, { sizeMode: "custom" }), use(UIIcon)]),
		heading("amount", { x: -176, y: -22, size: 25, box: [92, 30] }),
		node("task", { x: 44, y: 5 }, [use(RichText, { fontSize: 27, outline: INK, wrapWidth: 330, align: "center" })]),
	],
);

/**
 * Giving `components` after spreading a button replaces its whole list. That is why the button's
 * own components are spread in again before the `Widget`: without them `hud/close` and
 * `hud/collect` would lose the `Button` that the view looks up.
 */
export default prefab(
	"Game",
	UIPrefabs.UIRobView.url,
	node(
		"UIRobView",
		SCREEN,
		[
			filling(),
			use(UIMapCtr, { mapContent: at(""), target: at("sea/map") }),
			use(UIRobView, {
				closeBtn: at("hud/close", Button),
				robLevelBtn: at("hud/level", Button),
				robLevelLabel: at("hud/level/level", Label),
				robProgressLabel: at("hud/level/exp/amount", Label),
				robProgress: at("hud/level/exp", ProgressBar),
				speedUpBtn: at("hud/faster", Button),
				onekeyObtain: at("hud/collect", Button),
				letftTimeLabel: at("hud/faster/time", Label),
				boat: at("sea/map/boat"),
				clouds: [at("sea/map/cloud1"), at("sea/map/cloud2"), at("sea/map/cloud3")],
			}),
			use(ViewAnimCtrl),
			use(BlockInputEvents),
		],
		[
			stretched("sea", "white", { ...SCREEN, color: SEA, components: [filling(), use(ViewAnimFade)] }, [land]),
			node(
				"hud",
				SCREEN,
				[use(SafeArea), use(ViewAnimFade)],
				[
					robCounters("coins", use(Widget, { top: 14, right: 14 })),
					level,
					faster,
					{
						...closeButton("close"),
						components: [...closeButton("close").components!, use(Widget, { top: 78, right: 14 })],
					},
					quest,
					{
						...button("collect", { color: "yellow", lang: "rob_collect_all", width: 252 }),
						components: [...button("collect", { color: "yellow" }).components!, use(Widget, { bottom: 16, right: 12 })],
					},
				],
			),
		],
	),
);
