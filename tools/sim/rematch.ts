import { findHint, startWholeGame } from "../../src/app/wholeGame";
import { BATTLE_STATE, BattleWorld } from "../../src/battle";
import { GAME_LEVEL_TYPE, GlobalEvent, LocalStorage, MgrUi } from "../../src/core";
import type { TestGame } from "../../src/core/testing";
import { director, globalEvents, HoldButton, services } from "../../src/engine";
import { MgrGuide } from "../../src/guide";
import { BattleNormal } from "../../src/modes";
import { currentHelps, isHelpful, leadToHelp } from "../../src/player";

const FRAME = 1 / 30;
/** Milliseconds in which he does what he was told, and seconds for which he holds a button that can be held. */
const PATIENCE = 40_000;
const HOLD = 4;

/** The moment in which a boss has just beaten somebody. */
export interface Defeat {
	readonly save: Readonly<Record<string, unknown>>;
	readonly now: number;
}

/** Tells of everybody's first defeat by each boss. */
export function watchDefeats(onDefeat: (defeat: Defeat) => void): void {
	globalEvents.on(GlobalEvent.RestartLevel, () => {
		if (BattleNormal.Instance.boosFailTimes === 1) onDefeat({ save: LocalStorage.snapshot(), now: services.now() });
	});
}

/**
 * Goes on from a defeat in the whole game: follows the hand to a help, does no more than it asks for, and calls the boss
 * again. Answers whether that one falls, and what helped at first, the best first.
 */
export async function fightAgain({ save, now }: Defeat, help?: string) {
	const game = await startWholeGame({ now }, () => {
		services.log = { ...services.log, warn() {}, error() {} };
		LocalStorage.restore(save);
		LocalStorage.flush(true);
	});
	const isThere = () => director.sceneName === "Game" && BattleNormal.Instance.state === BATTLE_STATE.Battle;
	while (!isThere()) await game.run(1, FRAME);
	MgrGuide.Instance.skip();
	MgrUi.Instance.closeAll();
	const helps = currentHelps();
	if (help) await follow(game, help);
	return { helps, isWon: await beatBoss(game) };
}

async function follow(game: TestGame, help: string): Promise<void> {
	leadToHelp(help);
	const end = services.now() + PATIENCE;
	for (let idle = 0; services.now() < end && isHelpful(help); idle++) {
		await game.run(1, FRAME);
		const place = findHint();
		if (place) idle = 0;
		if (place?.getComponent(HoldButton)) await game.hold(place, HOLD);
		else if (place) game.tap(place);
		else if (idle > 2) MgrUi.Instance.closeAll(); // what has come of it lies above the way
	}
}

async function beatBoss(game: TestGame): Promise<boolean> {
	while (BattleWorld.Instance.currGameModeType !== GAME_LEVEL_TYPE.Normal) await game.run(1, FRAME);
	MgrUi.Instance.closeAll();
	const mode = BattleNormal.Instance;
	const { currLevel, boosFailTimes } = mode;
	while (mode.currLevel === currLevel && mode.boosFailTimes === boosFailTimes) {
		if (!mode.bossWave && mode.state === BATTLE_STATE.Battle) mode.challengeBoss();
		await game.run(1, FRAME);
	}
	return mode.currLevel > currLevel;
}
