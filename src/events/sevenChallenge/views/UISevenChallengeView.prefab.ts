/*
 * Builds two prefabs: the row for a quest, and the challenge popup with its track of seven boxes,
 * seven tabs and seven pages. Heights are stacked downwards from the panel's upper edge, so a
 * change to one constant shifts what hangs below it. Components are bound to nodes by path, so the
 * node names must agree with those paths and with the names that the components look up
 * themselves.
 */
import { UIPrefabs } from "../../../core";
import { Button, Label, Layout, PageView, ProgressBar, RichText, Sprite, ToggleGroup } from "../../../engine";
import { at, type NodeSource, node, prefab, use } from "../../../engine/prefab";
import { questRow } from "../../../quests/questRow/questRow";
import { ListView, ToggleToPage } from "../../../ui";
import {
	bar,
	button,
	closeButton,
	gamePicture,
	heading,
	INK,
	list,
	type Place,
	picture,
	popup,
	stretched,
	tabBar,
} from "../../../ui/kit";
import { UIDayChallenge } from "./UIDayChallenge";
import { UIDayChallengeItem } from "./UIDayChallengeItem";
import { UIDayRewardItem } from "./UIDayRewardItem";
import { UISevenChallengeToggle } from "./UISevenChallengeToggle";
import { UISevenChallengeView } from "./UISevenChallengeView";

/**
 * Names the row prefab and is also the template of each day's list, so both uses must share this
 * one string.
 */
const QUEST = "UI/UIPrefabs/SevenChallenge/UIDayChallengeItem";
const PANEL = { width: 716, height: 1192 };
const VIEW = { width: 660, height: 214 };
const PAGE = { width: 660, height: 576 };
const TRACK = 620;
const BOX = 58;
/**
 * Positions count from the panel's centre, so its upper edge is at 1192 / 2 = 596.
 */
const TOP = PANEL.height / 2;
/** Of the boxes and of the tabs. */
const TRACK_Y = TOP - 60 - VIEW.height - 58;
/**
 * The track is at 596 - 60 - 214 - 58 = 264, which puts the tabs at 162.
 */
const TABS_Y = TRACK_Y - 102;

const days = [1, 2, 3, 4, 5, 6, 7];

/** What the picture has room for beside the marchers. */
function facts(name: string, place: Place): NodeSource {
	// An anchorX of 0 pins the left end, so a longer number or translation grows to the right,
	// away from the icon at -94.
	const line = (name: string, y: number, ...texts: NodeSource[]) =>
		node(name, { x: -70, y, anchorX: 0 }, [use(Layout, { resize: "container" })], texts);
	const size = 27;
	return stretched(name, "panel-plain", { ...place, width: 250, height: 106, color: "#4B3A86", opacity: 235 }, [
		picture("check", "check", { x: -94, y: 22, scale: 0.62 }),
		line(
			"quests",
			22,
			heading("title", { size, lang: "challenge_done" }),
			node("total", {}, [use(RichText, { fontSize: size, outline: INK })]),
		),
		picture("clock", "clock", { x: -94, y: -22, scale: 0.62 }),
		line("rest", -22, heading("title", { size, lang: "challenge_open" }), heading("days", { size })),
	]);
}

/**
 * No x is given, because UISevenChallengeView places the boxes when it loads, by the number of
 * quests that each one needs.
 */
function box(day: number): NodeSource {
	return node(
		`box${day}`,
		{ width: BOX, height: BOX + 20 },
		[
			use(UIDayRewardItem, {
				day,
				skinNode: at("./light"),
				icon: at("./icon", Button),
				numLabel: at("./number/text", Label),
				status: at("./opened"),
				lock: at("./lock"),
				dot: at("./dot"),
				line: at("./line"),
				rewardnumLabel: at("./count", Label),
			}),
		],
		[
			stretched("line", "white", { width: 5, height: 24, color: "#2E8B33" }),
			picture("light", "rays", { y: 22, scale: 0.3, color: "#FF9A2E" }),
			node("icon", { y: 22, width: BOX, height: BOX }, [
				use(Sprite, { sizeMode: "custom" }),
				use(Button, { transition: "none", isOnce: true }),
			]),
			heading("count", { x: 28, y: 2, size: 21, align: "right" }),
			picture("lock", "lock", { x: 27, y: 47, scale: 0.4 }),
			picture("dot", "badge", { x: 25, y: 44, scale: 0.6 }),
			picture("opened", "done", { x: 24, y: 2, scale: 0.72 }),
			stretched("number", "tag", { y: -42, width: 48, height: 30, color: "#8A5BE8" }, [
				heading("text", { size: 21, box: [42, 26] }),
			]),
		],
	);
}

/**
 * A page starts inactive, so that the pages do not all show at once in the same place.
 */
function page(day: number): NodeSource {
	return node(
		`day${day}`,
		{ ...PAGE, active: false },
		[use(UIDayChallenge, { day, listView: at("./list", ListView) })],
		[list("list", { ...PAGE, template: QUEST, spacing: { x: 0, y: 8 }, margin: { x: 0, y: 6, width: 0, height: 6 } })],
	);
}

/**
 * Tabs and pages are both made from `days` in the same order, so a tab's index is also that of its
 * page, and one less than its day.
 */
const tabs = days.map((day) => ({
	name: `day${day}`,
	lang: `day_${day}`,
	components: [use(UISevenChallengeToggle, { day, redDot: at("./corner/dot"), lock: at("./lock") })],
	children: [
		picture("lock", "lock", { x: 32, y: 28, scale: 0.55 }),
		// Small, so that it leaves the day's name free: a dot that pulses has no size of its own.
		node("corner", { x: 36, y: 28, scale: 0.6 }, [], [picture("dot", "badge", { active: false })]),
	],
}));

/**
 * Stands 74 above the panel's lower edge: 74 - 596 = -522.
 */
const claimAll = button("claimAll", {
	y: 74 - TOP,
	width: 320,
	color: "yellow",
	lang: "challenge_claim_all",
	isOnce: true,
});

/**
 * The pages are centred at 162 - 40 - 288 = -166 and end at -454, where the line closes them off
 * above the buttons at -522. The claim button is copied with one more child, "redpoint", which the
 * view finds by that name. The empty path in at("", ToggleToPage) means the popup's own node,
 * where that component sits beside the view.
 */
export default [
	prefab("Game", QUEST, questRow("UIDayChallengeItem", UIDayChallengeItem)),
	prefab(
		"Game",
		UIPrefabs.SevenChallenge.url,
		popup(
			"UISevenChallengeView",
			{ ...PANEL, title: "system_SevenChallenge", cross: closeButton("close") },
			[
				use(UISevenChallengeView, {
					toggleToPage: at("", ToggleToPage),
					totalProLabel: at("panel/facts/quests/total", RichText),
					remainTimeLabel: at("panel/facts/rest/days", Label),
					progressBar: at("panel/track", ProgressBar),
					obtainAll: at("panel/claimAll", Button),
					btnGm: at("panel/finish", Button),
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
				gamePicture("view", "UI/Images/Days/challenge", { y: TOP - 56 - VIEW.height / 2 }),
				facts("facts", { x: -188, y: TOP - 56 - VIEW.height / 2 - 30 }),
				bar("track", { y: TRACK_Y, width: TRACK, color: "green", trough: "light" }, days.map(box)),
				tabBar("tabs", { y: TABS_Y, width: 670 }, tabs),
				node(
					"pages",
					{ ...PAGE, y: TABS_Y - 40 - PAGE.height / 2 },
					[use(PageView, { content: at("./content"), turningTime: 0 })],
					[node("content", PAGE, [], days.map(page))],
				),
				stretched("line", "line", { y: TABS_Y - 40 - PAGE.height, width: PAGE.width, height: 5 }),
				{ ...claimAll, children: [...claimAll.children!, picture("redpoint", "badge", { x: 148, y: 34 })] },
				button("finish", { x: 270, y: 74 - TOP, width: 110, size: "small", color: "grey", text: "GM" }),
			],
		),
	),
];
