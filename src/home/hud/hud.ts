import { LowerHalf } from "../../battle";
import { QUEST_ACTIVE_ID, RED_DOT } from "../../core";
import { Button, Label, Layout, SafeArea, Sprite, Widget } from "../../engine";
import { at, type NodeSource, node, use } from "../../engine/prefab";
import { TaskCompleteWeakGuide } from "../../guide";
import { LandMusic } from "../../modes";
import { UIPassHudMenu } from "../../store";
import { heading, moneyCounters } from "../../ui/kit";
import { homePicture } from "../homePicture";
import { playerCard } from "../player/playerCard";
import { sideButton } from "./sideButton";
import { UIHud } from "./UIHud";

const BLESSINGS = ["bless-1", "bless-2", "bless-3"];
const COLUMN_WIDTH = 92;

/** Everything around the battle. Its columns close up where a feature is not open yet. */
export function hud(name: string): NodeSource {
	const right = (button: string) => at(`./top/right/${button}`, Button);
	const left = (button: string) => at(`./top/left/${button}`, Button);
	return node(
		name,
		{},
		[
			use(SafeArea),
			use(LandMusic),
			use(UIHud, {
				btnIdleChest: at("./lower/corner/idle", Button),
				btnDailyQuest: left("quests"),
				btnRulette: left("wheel"),
				btnCollection: left("album"),
				btnBless: left("blessing"),
				btnPass: right("pass"),
				btnSevenChallenge: right("challenge"),
				btnMail: right("mail"),
				btnRankAct: right("ranking"),
				setBtn: [right("settings"), left("settings")],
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
					playerCard("player", { x: -321, y: 24 }),
					moneyCounters("money"),
					blessings(),
					column("left", { left: 6, top: 158 }, [
						sideButton("settings", { icon: "settings", lang: "hud_settings" }),
						sideButton("quests", {
							...{ icon: "quests", lang: "hud_quests", redDot: RED_DOT.QUEST_ALL_DAILY },
							components: [use(TaskCompleteWeakGuide, { activities: [QUEST_ACTIVE_ID.DailyQuest], hand: "right" })],
						}),
						sideButton("wheel", { icon: "wheel", lang: "hud_wheel", redDot: RED_DOT.RouletteCount }),
						sideButton("album", { icon: "album", lang: "hud_album", redDot: RED_DOT.CollectionAll }),
						sideButton("blessing", { icon: "blessing", lang: "hud_blessing", redDot: RED_DOT.BlessCnt }),
						sideButton("debug", { icon: "settings", lang: "hud_debug" }),
					]),
					column("right", { right: 6, top: 76 }, [
						sideButton("settings", { icon: "settings", lang: "hud_settings" }),
						sideButton("mail", { icon: "mail", lang: "hud_mail", redDot: RED_DOT.Mail }),
						sideButton("pass", { icon: "pass", lang: "hud_pass", redDot: RED_DOT.PassHallMenu, foot: seasonEnd() }),
						sideButton("challenge", { icon: "challenge", lang: "hud_challenge", redDot: RED_DOT.SevenChallenge }),
						sideButton("ranking", { icon: "ranking", lang: "hud_ranking", redDot: RED_DOT.Rank }),
					]),
				],
			),
			node(
				"lower",
				{},
				[use(LowerHalf)],
				[
					node(
						"corner",
						{ width: 84, height: 80 },
						[use(Widget, { top: -132, right: 8 })],
						[
							sideButton("idle", {
								...{ icon: "idle", lang: "hud_idle" },
								components: [use(TaskCompleteWeakGuide, { activities: [QUEST_ACTIVE_ID.ObtainReceive], hand: "left" })],
							}),
						],
					),
				],
			),
		],
	);
}

function column(
	name: string,
	place: { left?: number; right?: number; top: number },
	buttons: NodeSource[],
): NodeSource {
	return node(
		name,
		{ width: COLUMN_WIDTH, anchorY: 1 },
		[use(Widget, place), use(Layout, { type: "vertical", spacingY: 2, resize: "container" })],
		buttons,
	);
}

/** The time left for the pass. */
function seasonEnd(): NodeSource {
	return heading("time", { size: 18, box: [92, 24], components: [use(UIPassHudMenu, { cdLabel: at("./", Label) })] });
}

/** Lit while they run. */
function blessings(): NodeSource {
	return node(
		"blessings",
		{ width: 110, height: 34 },
		[use(Widget, { left: 8, top: 116 }), use(Layout, { spacingX: 3 })],
		BLESSINGS.map((blessing) => homePicture(blessing, blessing, { scale: 0.9 })),
	);
}
