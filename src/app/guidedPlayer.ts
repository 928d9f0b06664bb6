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
	UIPrefabs,
} from "../core";
import type { TestGame } from "../core/testing";
import { globalEvents, type Node, touch } from "../engine";
import { GuideMgr } from "../guide";
import { MgrBreakMastery, MgrHero } from "../heroes";
import { HeroData, UserData } from "../player";
import { enrichSamplePlayer } from "../player/samplePlayer";
import { QuestChain } from "../quests";
import { MgrRing } from "../relics";
import { GuideCfg } from "../tables";
import { startWholeGame } from "./wholeGame";

const { RobCoin1, RobCoin2, RobCoin3, Fork, AlchemyCoin, ToyCoin, ToyChip } = ASSET_TYPE;

/** Seconds, as on a phone that saves its battery. */
const FRAME = 1 / 30;

/** Lets the hero learn, and break through where he can't grow any further. */
const raiseHero = (isHighEnough: () => boolean) => {
	const { battleId } = HeroData.Instance;
	for (let i = 0; i < 500 && !isHighEnough(); i++) {
		if (MgrHero.Instance.isCanBreak(battleId)) HeroData.Instance.break(battleId);
		else HeroData.Instance.addExp(battleId, 1000);
	}
};
/** What has to happen for lessons that don't begin by themselves, by their first steps. */
const causes: Readonly<Record<number, () => void>> = {
	900: () => GuideMgr.instance.checkSpecial(900),
	1001: () => GuideMgr.instance.checkSpecial(1001),
	1200: () => {
		const data = { asset: Fork, count: 10, type: GAME_LEVEL_TYPE.CaveRush };
		void MgrUi.Instance.openViewAsync(UIPrefabs.BossLevelReward, { data });
	},
	1401: () => {
		const { id } = MgrRing.Instance.createRing({ quality: 2, ringLevel: 1 });
		const data = { wave: 3, ringId: id, gifts: [] };
		void MgrUi.Instance.openViewAsync(UIPrefabs.LegionEndView, { data });
	},
	1801: () => {
		raiseHero(() => MgrHero.Instance.getFirstBreakHeroId() > 0);
		MgrHero.Instance.checkGuide();
	},
	1901: () => {
		raiseHero(() => MgrHero.Instance.getOver100HeroId() > 0);
		MgrBreakMastery.Instance.checkGuide();
	},
};

/** A player who can pay for everything, and has done nothing of it. */
export async function startRich() {
	const game = await startWholeGame();
	enrichSamplePlayer();
	for (const coin of [RobCoin1, RobCoin2, RobCoin3]) UserData.Instance.addItem(coin, 100000);
	UserData.Instance.setItem(AlchemyCoin, 0); // there must be room for today's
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

/** The guide's hand, if the player sees it. */
export function findHand(): Node | null {
	const overlay = MgrUi.Instance.node.children.find((one) => one.name === "GuideUI" && one.active);
	const hand = overlay?.getChildByName("finger");
	return hand?.active && overlay!.opacity > 0 && hand.opacity > 0 ? hand : null;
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
		} else if (idle % 10 === 9) lookAround();
	}
	return shown;
}

/** The player puts away what tells of a gain, leaves dungeons, and plays on until something new happens. */
function lookAround(): void {
	const popup = MgrUi.Instance.viewList.findLast((view) => view.parent?.name !== "pages");
	if (popup && popup.name !== "UIRobView") MgrUi.Instance.closeView(popup);
	else if (BattleWorld.Instance.currGameModeType !== GAME_LEVEL_TYPE.Normal) void BattleWorld.Instance.exitBossLevel();
	else if (MgrUi.Instance.viewList.length > 0) MgrUi.Instance.closeAll();
	else causes[steps().find((step) => isOpen(step) && step in causes) ?? 0]?.();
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
