import { vi } from "vitest";
import { ASSET_TYPE, GameConst, GlobalEvent, GuideType, LocalStorage } from "../core";
import type { TestGame } from "../core/testing";
import { globalEvents, touch } from "../engine";
import { GuideMgr } from "../guide";
import { entrances } from "../modes";
import { UserData } from "../player";
import { enrichSamplePlayer } from "../player/samplePlayer";
import { QuestChain } from "../quests";
import { GuideCfg } from "../tables";
import { switches } from "./debug/switches";
import { FRAME, playOn } from "./playOn";
import { findHand, startWholeGame } from "./wholeGame";

const { RobCoin1, RobCoin2, RobCoin3, AlchemyCoin, Break_SP, ToyCoin, ToyChip } = ASSET_TYPE;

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
		} else if (idle % 10 === 9) await playOn(game, steps().filter(isOpen));
	}
	return shown;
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
