/*
 * Builds the node trees of the title bars, one child per mode, and wires each title component to
 * the labels and bars below it. Wiring goes by path: the names given to nodes here are what the
 * at(...) paths look up, so a renamed node needs its path renamed too. battleTitles puts the
 * controller on the root, dungeonTitle picks the look for each titled fight, and the small
 * builders for clock, capsule and hurt bar are shared between the looks.
 */
import { ButtonAudio, GAME_LEVEL_TYPE } from "../../core";
import { Button, Label, ProgressBar, Sprite } from "../../engine";
import { at, type ComponentSource, frame, type NodeSource, node, use } from "../../engine/prefab";
import { AddCoinLabel } from "../../ui";
import { bar, heading, kitFrame, type Place, picture, stretched } from "../../ui/kit";
import { titledFights } from "../dungeons/list";
import { levelLine } from "../levels/levelLine";
import { BattleGoldRushTitle } from "./BattleGoldRushTitle";
import { BattleNormallTitle, WAVE_PROGRESS } from "./BattleNormallTitle";
import { BattleTitleCtrl } from "./BattleTitleCtrl";
import { BattleDwarvenKingTitle, BattleRankActivityTitle } from "./EndlessTitles";
import type { BattleWaveTitle } from "./WaveTitles";

const BAR_WIDTH = 410;
/**
 * Places on a bar are counted from its middle, so they run from -200 to 200.
 */
const BAR_LENGTH = BAR_WIDTH - 10;
const NAME_HEIGHT = 42;

interface TitleOptions extends Place {
	/** What the guide adds to the button that calls the boss. */
	bossButton?: ComponentSource[];
}

/** The title bars of all modes; the game shows that of the running one. They are 460 wide and 90 high, the bar at y 0. */
export function battleTitles(name: string, { bossButton = [], ...place }: TitleOptions = {}): NodeSource {
	// Both maps run over titledFights, so the controller gets its titles in the order in which it
	// pairs them with modes, and nameOf yields the same name for the path and for the child.
	return node(
		name,
		{ ...place },
		[
			use(BattleTitleCtrl, {
				normalTitle: at("./normal", BattleNormallTitle),
				dungeonTitles: titledFights.map(({ mode, title }) => at(`./${nameOf(mode)}`, title)),
			}),
		],
		[campaignTitle(bossButton), ...titledFights.map(dungeonTitle)],
	);
}

function battlePicture(name: string, pictureName: string, place: Place = {}): NodeSource {
	const spriteFrame = frame(`UI/Images/Battle/${pictureName}`, "Game");
	// Raw size: callers fit the picture with scale and give no size.
	return node(name, { ...place }, [use(Sprite, { sizeMode: "raw", spriteFrame })]);
}

function campaignTitle(bossButton: ComponentSource[]): NodeSource {
	// The marks stand where the bar ends in each wave: 0.11 gives (0.11 - 0.5) * 400 = -156, and
	// 0.55 gives 20. The last wave's mark is left out because the boss's picture stands at that
	// end. The bars of waves and time share one place, as BattleNormallTitle shows only one of
	// them. bossPlace is a node of its own beside the button, so the button's pulsing does not
	// change what the guide lights up.
	return node(
		"normal",
		{},
		[
			use(BattleNormallTitle, {
				levelNameLabel: at("./level/grade", Label),
				levelIdLabel: at("./level/number", Label),
				levelLine: at("./level"),
				levelProgress: at("./waves", ProgressBar),
				cdTimeProgress: at("./time", ProgressBar),
				flame: at("./time/flame"),
				lordHealth: at("./health", ProgressBar),
				lordShare: at("./health/share", Label),
				secondsLabel: at("./time/seconds", Label),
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
			bar("health", { width: BAR_WIDTH, color: "red", y: -34, scale: 0.62 }, [
				battlePicture("skull", "boss", { x: -BAR_LENGTH / 2, y: 2, scale: 0.95 }),
				heading("share", { size: 38, align: "left", x: BAR_LENGTH / 2 + 14 }),
			]),
			bar("time", { width: BAR_WIDTH, color: "yellow" }, [
				battlePicture("snuffer", "snuffer", { x: -BAR_LENGTH / 2, y: 2, scale: 0.9 }),
				picture("flame", "bar-flame", { x: BAR_LENGTH / 2, y: 8, scale: 0.7 }),
				// Clear of the buttons below.
				picture("fire", "bar-flame", { x: 214, y: 28, scale: 1.24 }),
				heading("seconds", { size: 29, x: 214, y: 14 }),
			]),
			stretched("loop", "pill", { width: 250, height: 42, x: -88 }, [
				battlePicture("icon", "loop", { x: -100, scale: 0.9 }),
				heading("text", { lang: "level_loop", size: 24, x: 18, box: [180, 34] }),
			]),
			node("bossPlace", { x: 128, y: 3, width: 190, height: 90 }),
			node(
				"boss",
				{ x: 128, y: 3, width: 122, height: 58, scale: 1.2 },
				[
					use(Sprite, { type: "sliced", sizeMode: "custom", spriteFrame: kitFrame("button-red") }),
					use(Button, { transition: "sprite", pressedSprite: kitFrame("button-red-pressed") }),
					use(ButtonAudio),
					...bossButton,
				],
				[heading("label", { lang: "level_boss", size: 26, y: 4, box: [96, 42] })],
			),
			levelLine("level", { size: 30, y: NAME_HEIGHT }),
		],
	);
}

// Dungeons

/** Titles that look different from those of waves. */
const ownLooks = new Map<unknown, (nodeName: string) => NodeSource>([
	[BattleGoldRushTitle, goldTitle],
	[BattleDwarvenKingTitle, kingTitle],
	[BattleRankActivityTitle, rankingTitle],
]);

function dungeonTitle({ mode, title }: (typeof titledFights)[number]): NodeSource {
	const look = ownLooks.get(title);
	// A title without a look of its own is taken for one of waves, whatever its class. One with
	// other fields than titleLabel, progressLabel and cdTimeLabel needs an entry in ownLooks.
	return look ? look(nameOf(mode)) : waveTitle(nameOf(mode), title as typeof BattleWaveTitle);
}

/** "goldRush" */
function nameOf(mode: GAME_LEVEL_TYPE): string {
	// A numeric enum maps its values back to their names.
	const name = GAME_LEVEL_TYPE[mode];
	return name[0].toLowerCase() + name.slice(1);
}

const name = (): NodeSource => heading("name", { size: 30, y: NAME_HEIGHT, box: [BAR_WIDTH, 40] });

interface CapsuleOptions extends Place {
	width: number;
	/** Beside the text's label. */
	components?: ComponentSource[];
}

/** A dark capsule with a picture at its left end and a text, "text", in it. */
function capsule(name: string, icon: NodeSource, { components, width, ...place }: CapsuleOptions): NodeSource {
	// The icon sits 8 inside the left end and the text gets a box 70 narrower than the capsule: a
	// width of 150 puts the icon at -67 and leaves a box of 80.
	return stretched(name, "pill", { height: 42, width, ...place }, [
		node("icon", { x: 8 - width / 2 }, [], [icon]),
		heading("text", { size: 26, x: 12, box: [width - 70, 36], components }),
	]);
}

const clock = (place: Place): NodeSource =>
	capsule("time", picture("clock", "clock", { scale: 0.72 }), { width: 150, ...place });

/**
 * Paths from the title's node; they fit the names that waveTitle gives its children.
 */
const waveParts = {
	titleLabel: at("./name", Label),
	progressLabel: at("./waves/text", Label),
	cdTimeLabel: at("./time/text", Label),
};

function waveTitle(nodeName: string, title: typeof BattleWaveTitle): NodeSource {
	return node(
		nodeName,
		{},
		[use(title, waveParts)],
		[
			name(),
			capsule("waves", battlePicture("boss", "boss", { scale: 0.8 }), { width: 150, x: -90 }),
			clock({ x: 100 }),
		],
	);
}

/**
 * The counter is a component on the same node as the capsule's label, hence the path ./gold/text
 * for it.
 */
function goldTitle(nodeName: string): NodeSource {
	const counter = capsule("gold", battlePicture("coin", "icon-coin", { scale: 0.8 }), {
		width: 190,
		x: -90,
		components: [use(AddCoinLabel)],
	});
	return node(
		nodeName,
		{},
		[
			use(BattleGoldRushTitle, {
				difficultyLabel: at("./name", Label),
				goldCountLabel: at("./gold/text", AddCoinLabel),
				cdTimeLabel: at("./time/text", Label),
			}),
		],
		[name(), counter, clock({ x: 120 })],
	);
}

/** What is left of the boss's level, and how high that is. */
function hurtBar(children: NodeSource[] = []): NodeSource {
	return bar("hurt", { width: BAR_WIDTH, color: "purple" }, [
		battlePicture("boss", "boss", { x: -BAR_LENGTH / 2, y: 2, scale: 0.95 }),
		heading("level", { size: 26, x: BAR_LENGTH / 2 - 24 }),
		...children,
	]);
}

const endless = {
	levelLabel: at("./hurt/level", Label),
	hurtProgress: at("./hurt", ProgressBar),
	cdTimeLabel: at("./time/text", Label),
};
/**
 * One description serves both endless titles, since their clocks stand in the same place above the
 * bar.
 */
const clockAbove = clock({ x: 130, y: NAME_HEIGHT });

function kingTitle(nodeName: string): NodeSource {
	return node(
		nodeName,
		{},
		[use(BattleDwarvenKingTitle, { ...endless, damageLabel: at("./hurt/damage", Label) })],
		[hurtBar([heading("damage", { size: 24 })]), clockAbove],
	);
}

/**
 * Name and clock share the line above the bar: measured from their middles, the name's box spans
 * -170 to 26 and the clock 55 to 205.
 */
function rankingTitle(nodeName: string): NodeSource {
	return node(
		nodeName,
		{},
		[use(BattleRankActivityTitle, { ...endless, titleLabel: at("./name", Label) })],
		[heading("name", { size: 29, x: -72, y: NAME_HEIGHT - 2, box: [196, 40] }), hurtBar(), clockAbove],
	);
}
