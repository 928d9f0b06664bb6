import { vi } from "vitest";
import { BattleWorld } from "../battle";
import {
	ASSET_TYPE,
	GAME_LEVEL_TYPE,
	GameConst,
	GlobalEvent,
	GuideType,
	LocalStorage,
	MgrUi,
	SpecialGuideEnum as Step,
	WAYS,
} from "../core";
import type { TestGame } from "../core/testing";
import { director, globalEvents, type Node, Toggle, touch } from "../engine";
import { GuideMgr } from "../guide";
import { bringIntoSight } from "../guide/places";
import { MINE_TILE_STATUS } from "../mine";
import { UIMineItem } from "../mine/views/UIMineItem";
import { entrances, MgrLegionRush } from "../modes";
import { HeroData, UserData } from "../player";
import { enrichSamplePlayer } from "../player/samplePlayer";
import { QuestChain } from "../quests";
import { GuideCfg, HeroCfg, HeroExpCfg } from "../tables";
import { switches } from "./debug/switches";
import { findHand, startWholeGame } from "./wholeGame";

const { RobCoin1, RobCoin2, RobCoin3, AlchemyCoin, Break_SP, ToyCoin, ToyChip } = ASSET_TYPE;

/** Seconds, as on a phone that saves its battery. */
const FRAME = 1 / 30;

/** A player who can pay for everything and wins every fight, and has done nothing of it. */
export async function startRich() {
	const game = await startWholeGame();
	enrichSamplePlayer();
	Object.assign(switches, { isMiao: true, isWudi: true });
	for (const coin of [RobCoin1, RobCoin2, RobCoin3]) UserData.Instance.addItem(coin, 100000);
	for (const { dungeon } of entrances) UserData.Instance.addItem(dungeon.key, 10);
	UserData.Instance.setItem(AlchemyCoin, 0); // there must be room for today's
	UserData.Instance.setItem(Break_SP, 0); // they come with the levels beyond a break
	GuideMgr.instance.skipAll();
	QuestChain.Instance.gotoQuest(GameConst.GUIDE_END);
	QuestChain.Instance.complete();
	QuestChain.Instance.receive(GameConst.GUIDE_END);
	await startAgain(game);
	return game;
}

export async function startAgain(game: TestGame): Promise<void> {
	LocalStorage.flush(true);
	globalEvents.emit(GlobalEvent.Restart);
	await game.run(10, FRAME);
}

const steps = () => GuideCfg.Instance.getCfg().flatMap(({ id, type }) => (type === GuideType.Special ? [id] : []));
const isOpen = (id: number) => !GuideMgr.instance.isCompleteSpecialGuide(id);

/** More taps on one place lead nowhere: the next place of that lesson is missing. */
const MOST_TAPS = 30;

/**
 * Does what the hand asks for until nobody asks any more, and answers the steps that were shown. `disturb` comes in between,
 * once at each step.
 */
export async function followHand(game: TestGame, disturb = async () => {}): Promise<ReadonlySet<number>> {
	const shown = new Set<number>();
	const taps = new Map<number, number>();
	const isLost = () => Math.max(0, ...taps.values()) > MOST_TAPS;
	for (let idle = 0; idle < 400 && !isLost() && steps().some(isOpen); idle++) {
		await game.run(0.5, FRAME);
		const hand = findHand();
		const step = GuideMgr.instance.getCurTask()?.id ?? 0;
		if (hand) {
			idle = 0;
			const isNew = !shown.has(step);
			shown.add(step);
			if (isNew) await disturb();
			else {
				taps.set(step, (taps.get(step) ?? 0) + 1);
				touch.tap(hand);
			}
		} else if (idle % 10 === 9) await playOn(game);
	}
	return shown;
}

/** The player puts away what tells of a gain, ends his fights, and then does what leads to the next lesson. */
async function playOn(game: TestGame): Promise<void> {
	const popup = MgrUi.Instance.viewList.findLast((view) => view.parent?.name !== "pages");
	const mode = BattleWorld.Instance.currGameModeType;
	if (mode === GAME_LEVEL_TYPE.LegionRush) await march(game, popup);
	else if (mode !== GAME_LEVEL_TYPE.Normal) return;
	else if (popup && popup.name !== "UIRobView") MgrUi.Instance.closeView(popup);
	else if (MgrUi.Instance.viewList.length > 0) MgrUi.Instance.closeAll();
	else await deeds[steps().find((step) => isOpen(step) && step in deeds) ?? 0]?.(game);
}

/** What makes the game begin lessons that wait neither for a system nor for a quest, by their first steps. */
const deeds: Readonly<Record<number, (game: TestGame) => Promise<void>>> = {
	900: dig,
	1001: dig,
	1200: (game) => enterDungeon(game, [Step.TouchCaveRushMenu, Step.TouchCaveRushButton]),
	1401: (game) => enterDungeon(game, [Step.TouchLegionRushMenu, Step.TouchLegionRushButton]),
	1801: (game) => raiseHero(game, 0),
	1901: (game) => raiseHero(game, 1),
};

/** Taps one place after another, as soon as it is there. */
async function walk(game: TestGame, way: readonly number[]): Promise<void> {
	for (const id of way) {
		await game.run(1, FRAME);
		const place = GuideMgr.instance.getGuideNode(id);
		if (!place?.activeInHierarchy) return;
		bringIntoSight(place);
		await game.run(0.5, FRAME);
		touch.tap(place);
	}
}

/** Its own lesson leads there first. */
async function enterDungeon(game: TestGame, way: readonly [menu: number, entrance: number]): Promise<void> {
	if (!isOpen(way[1])) await walk(game, way);
}

async function dig(game: TestGame): Promise<void> {
	await walk(game, [Step.TouchMineMenu, Step.TouchMine]);
	await game.run(1, FRAME);
	const tiles = director.scene!.getComponentsInChildren(UIMineItem);
	for (const { node, status } of tiles) {
		if (status !== MINE_TILE_STATUS.Open || !node.activeInHierarchy) continue;
		touch.tap(node);
		await game.run(0.3, FRAME);
	}
}

/** Takes one gift of the crowd after another, and goes home with a ring. */
async function march(game: TestGame, popup: Node | undefined): Promise<void> {
	const gift = popup?.getComponentInChildren(Toggle);
	if (gift && popup!.name === "UILegionSelectPropView") touch.tap(gift.node);
	await game.run(0.5, FRAME);
	const hasRing = MgrLegionRush.Instance.getCurRingId() >= 0;
	const buttons = [hasRing ? "exit" : "enter", "enter", "close"].map((name) => popup?.getChildByPath(`panel/${name}`));
	const button = buttons.find((one) => one?.activeInHierarchy);
	if (button) touch.tap(button);
}

/** Weeks pass until the hero needs only one more shard for the last level before his break, or so many levels beyond. */
async function raiseHero(game: TestGame, beyond: number): Promise<void> {
	const { battleId } = HeroData.Instance;
	const { level, exp } = HeroData.Instance.getData(battleId)!;
	let missing = -exp;
	for (let one = level; one < HeroCfg.Instance.get(battleId)!.maxLevel + beyond; one++) {
		missing += HeroExpCfg.Instance.get(one)!;
	}
	if (missing > 1) HeroData.Instance.addExp(battleId, missing - 1);
	else await walk(game, WAYS.raiseHero);
}

/** What the lessons are for; the rest are doors on the way there and back. */
export const goals = () => GuideCfg.Instance.getCfg().flatMap(({ id, doors }) => (doors ? [id] : []));

/** What `attendLessons` answers when nothing is wrong. */
export const ALL_TAUGHT = { open: [], unseen: [], presents: [ToyCoin, ToyChip] };

/**
 * Lets a rich player go through every lesson, with something in between at each step. Answers the steps that are still open,
 * the goals that nobody has seen, and the presents that were paid.
 */
export async function attendLessons(disturb: (game: TestGame) => Promise<void>) {
	const game = await startRich();
	const pay = vi.spyOn(UserData.prototype, "addItem");
	const shown = await followHand(game, () => disturb(game));
	const paid = pay.mock.calls.filter(([item, count]) => count === 100 && [ToyCoin, ToyChip].includes(item));
	pay.mockRestore();
	return {
		open: steps().filter(isOpen),
		unseen: goals().filter((step) => !shown.has(step)),
		presents: paid.map(([item]) => item),
	};
}
