import { ButtonAudio } from "../../core";
import { Button, Label, ProgressBar, Sprite } from "../../engine";
import { at, frame, type NodeSource, node, use } from "../../engine/prefab";
import { bar, heading, kitFrame, type Place, picture, stretched } from "../../ui/kit";
import { levelLine } from "../levels/levelLine";
import { BattleNormallTitle, WAVE_PROGRESS } from "./BattleNormallTitle";
import { BattleTitleCtrl } from "./BattleTitleCtrl";

const BAR_WIDTH = 410;
const BAR_LENGTH = BAR_WIDTH - 10;

const battlePicture = (name: string, pictureName: string, place: Place = {}): NodeSource =>
	node(name, { ...place }, [
		use(Sprite, { sizeMode: "raw", spriteFrame: frame(`UI/Images/Battle/${pictureName}`, "Game") }),
	]);

/** The title bars of all modes; the game shows that of the running one. They are 460 wide and 90 high, the bar at y 0. */
export function battleTitles(name: string, place: Place = {}): NodeSource {
	return node(
		name,
		{ ...place },
		[use(BattleTitleCtrl, { normalTitle: at("./normal", BattleNormallTitle) })],
		[campaignTitle()],
	);
}

function campaignTitle(): NodeSource {
	return node(
		"normal",
		{},
		[
			use(BattleNormallTitle, {
				levelNameLabel: at("./level/grade", Label),
				levelIdLabel: at("./level/number", Label),
				levelProgress: at("./waves", ProgressBar),
				cdTimeProgress: at("./time", ProgressBar),
				flame: at("./time/flame"),
				loopFlg: at("./loop"),
				btnBoss: at("./boss", Button),
				bossGuideNode: at("./bossPlace"),
			}),
		],
		[
			bar("waves", { width: BAR_WIDTH, color: "red" }, [
				...WAVE_PROGRESS.slice(0, -1).map((share, wave) =>
					battlePicture(`stop${wave}`, "stop", { x: (share - 0.5) * BAR_LENGTH }),
				),
				battlePicture("boss", "boss", { x: BAR_LENGTH / 2, y: 2, scale: 0.95 }),
			]),
			bar("time", { width: BAR_WIDTH, color: "yellow" }, [
				battlePicture("snuffer", "snuffer", { x: -BAR_LENGTH / 2 - 6, y: 2 }),
				picture("flame", "bar-flame", { x: BAR_LENGTH / 2, y: 8, scale: 0.8 }),
			]),
			stretched("loop", "pill", { width: 250, height: 42, x: -80 }, [
				battlePicture("icon", "loop", { x: -100, scale: 0.9 }),
				heading("text", { lang: "level_loop", size: 24, x: 18, box: [180, 34] }),
			]),
			node("bossPlace", { x: 142, width: 190, height: 90 }),
			node(
				"boss",
				{ x: 142, width: 122, height: 58, scale: 1.2 },
				[
					use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("button-red") }),
					use(Button, { transition: "sprite", pressedSprite: kitFrame("button-red-pressed") }),
					use(ButtonAudio),
				],
				[heading("label", { lang: "level_boss", size: 26, y: 4, box: [96, 42] })],
			),
			levelLine("level", { size: 30, y: 42 }),
		],
	);
}
