/*
 * Builds the tree of nodes that surrounds the fight, as plain data and without touching a running
 * scene. The root carries the components, and below it one bar, 160 high and held to the upper
 * edge, contains the money counters, the blessings, two columns of buttons and a single settings
 * button. The helpers return subtrees that `hud` puts together, while `UIHud` gets paths to the
 * same nodes. Node names therefore tie both halves together: a path finds its button only as long
 * as the names agree.
 */
import { ASSET_TYPE, GuidePlace, RED_DOT } from "../../core";
import { Button, Label, Layout, SafeArea, Sprite, Widget } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { GuideTouch, TaskCompleteWeakGuide } from "../../guide";
import { LandMusic } from "../../modes";
import { UIPassHudMenu } from "../../store";
import { UIAssetFlyItem } from "../../ui";
import { heading, moneyCounters, stretched } from "../../ui/kit";
import { homePicture } from "../homePicture";
import { MakesWay } from "./MakesWay";
import { SideButtons } from "./SideButtons";
import { sideButton } from "./sideButton";
import { UIHud } from "./UIHud";

/**
 * Each entry serves three times: as node name, as picture name and as the last part of the path
 * given to `UIHud`. Their order here is also the order of `blessSprites`.
 */
const BLESSINGS = ["bless-1", "bless-2", "bless-3"];

/** Everything around the battle. Its columns close up where a feature is not open yet. */
export function hud(name: string): NodeSource {
	// The path starts at the root node and ends in the name given to `sideButton`, so "idle"
	// becomes "./top/right/idle". Moving a button to the other column means changing its helper
	// too.
	const right = (button: string) => at(`./top/right/${button}`, Button);
	const left = (button: string) => at(`./top/left/${button}`, Button);
	// `setBtn` takes two paths because two settings buttons are built: one in the left column and
	// one directly under "top". They may share a name since they have different parents. The
	// second stands outside the columns, so no grid places it and it needs its own `Widget`.
	// Within a column, the order of the list is the order in which the grid lays the buttons out.
	return node(
		name,
		{},
		[
			use(SafeArea),
			use(LandMusic),
			use(TaskCompleteWeakGuide),
			use(UIHud, {
				btnIdleChest: right("idle"),
				btnDailyQuest: left("quests"),
				btnRulette: left("wheel"),
				btnCollection: left("album"),
				btnBless: left("blessing"),
				btnPass: right("pass"),
				btnSevenChallenge: right("challenge"),
				btnMail: right("mail"),
				btnRankAct: right("ranking"),
				setBtn: [at("./top/settings", Button), left("settings")],
				btnGm: left("debug"),
				blessSprites: BLESSINGS.map((blessing) => at(`./top/blessings/${blessing}`, Sprite)),
			}),
		],
		[
			node(
				"top",
				{ height: 160 },
				[use(Widget, { top: 0, left: 0, right: 0 })],
				[
					moneyCounters("money"),
					blessings(),
					buttons("left", { left: 6 }, [
						sideButton("settings", { icon: "settings", lang: "hud_settings" }),
						sideButton("quests", {
							icon: "quests",
							lang: "hud_quests",
							redDot: RED_DOT.QUEST_ALL_DAILY,
							components: [use(GuideTouch, { id: GuidePlace.DailyQuests })],
						}),
						sideButton("wheel", {
							icon: "wheel",
							lang: "hud_wheel",
							redDot: RED_DOT.RouletteCount,
							components: [use(GuideTouch, { id: GuidePlace.Wheel })],
						}),
						sideButton("album", {
							icon: "album",
							lang: "hud_album",
							redDot: RED_DOT.CollectionAll,
							components: [use(GuideTouch, { id: GuidePlace.Album })],
						}),
						sideButton("blessing", {
							icon: "blessing",
							lang: "hud_blessing",
							redDot: RED_DOT.BlessCnt,
							components: [use(GuideTouch, { id: GuidePlace.Blessings })],
						}),
						sideButton("debug", { icon: "settings", lang: "hud_debug" }),
					]),
					// Beside the title's bar there is room for one.
					sideButton("settings", {
						icon: "settings",
						lang: "hud_settings",
						components: [use(Widget, { right: 10, top: 76 })],
					}),
					buttons("right", { right: 6 }, [
						sideButton("mail", { icon: "mail", lang: "hud_mail", redDot: RED_DOT.Mail }),
						sideButton("challenge", {
							icon: "challenge",
							lang: "hud_challenge",
							redDot: RED_DOT.SevenChallenge,
							components: [use(GuideTouch, { id: GuidePlace.Challenge })],
						}),
						sideButton("ranking", {
							icon: "ranking",
							lang: "hud_ranking",
							redDot: RED_DOT.Rank,
							components: placesOf(ASSET_TYPE.RankTicket, ASSET_TYPE.RankCoin),
						}),
						sideButton("pass", {
							icon: "pass",
							lang: "hud_pass",
							redDot: RED_DOT.PassHallMenu,
							foot: seasonEnd(),
							components: placesOf(ASSET_TYPE.PassExp),
						}),
						sideButton("idle", {
							icon: "idle",
							lang: "hud_idle",
							components: [use(GuideTouch, { id: GuidePlace.IdleChest })],
						}),
					]),
				],
			),
		],
	);
}

/** What has no counter on the main screen flies to where it is used. */
const placesOf = (...items: ASSET_TYPE[]) => items.map((assetType) => use(UIAssetFlyItem, { assetType }));

/** In the sky: further down they would cover the fight. */
function buttons(name: string, place: { left?: number; right?: number }, children: NodeSource[]): NodeSource {
	// From their edge on: what comes and goes stands last, and moves none of the others.
	const isFromRight = place.right !== undefined;
	// Only the presence of `right` counts, not its size: `{ right: 6 }` gives "end", `{ left: 6 }`
	// gives "start", and a right of 0 would still fill from the right.
	const align = isFromRight ? "end" : "start";
	// With the anchor at the top, a column whose height follows its buttons grows and shrinks at
	// its lower end, and the first row stays where it is.
	return node(
		name,
		{ anchorY: 1 },
		[
			use(MakesWay),
			use(SideButtons, place),
			use(Layout, { type: "grid", align, isFromRight, spacingX: 8, spacingY: 2, resize: "container" }),
		],
		children,
	);
}

/** The time left for the pass. */
function seasonEnd(): NodeSource {
	// The counter sits on the text node itself, so "./" is its own label. The text box of 84 by 24
	// leaves 4 free at either side of the tag and 1 above and below.
	return stretched("tag", "pill", { width: 92, height: 26 }, [
		heading("time", { size: 20, box: [84, 24], components: [use(UIPassHudMenu, { cdLabel: at("./", Label) })] }),
	]);
}

/** Lit while they run. */
function blessings(): NodeSource {
	// Starting 116 below the top and 34 high, the row ends at 150, still inside the bar's 160.
	return node(
		"blessings",
		{ width: 110, height: 34 },
		[use(Widget, { left: 8, top: 116 }), use(Layout, { spacingX: 3 })],
		BLESSINGS.map((blessing) => homePicture(blessing, blessing, { scale: 0.9 })),
	);
}
