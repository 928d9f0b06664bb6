import { BATTLE_STATE, BattleWorld } from "../../../src/battle";
import { GAME_LEVEL_TYPE } from "../../../src/core";
import { BattleNormal, entrances, MgrLevel } from "../../../src/modes";
import { MgrUser } from "../../../src/player";
import { amountOf, type Habit, isOpen, VISIT } from "./habit";

/** The parade has a habit of its own. */
const dungeons = entrances.filter(({ mode }) => mode !== GAME_LEVEL_TYPE.LegionRush);

/** Who has lost tries the same again when he is so many times as strong, and wins below it meanwhile. */
const STRONGER = 1.15;

/** Whether the campaign runs, and nothing in it that a player would not walk away from. */
export function isFreeToGo(): boolean {
	const { bossWave, state } = BattleNormal.Instance;
	const isAtHome = BattleWorld.Instance.currGameModeType === GAME_LEVEL_TYPE.Normal;
	return isAtHome && !bossWave && state === BATTLE_STATE.Battle;
}

export const keysOf = (mode: GAME_LEVEL_TYPE): number => amountOf(MgrLevel.Instance.getBossLevelKey(mode));

interface Attempt {
	readonly difficulty: number;
	readonly power: number;
	readonly keys: number;
}

/** Uses the keys of the day, one dungeon after the other. */
export function visitingDungeons(): Habit {
	const attempts = new Map<GAME_LEVEL_TYPE, Attempt>();
	return async () => {
		if (!isFreeToGo()) return 0;
		const levels = MgrLevel.Instance;
		const power = Number(MgrUser.Instance.calcTotalAtk());
		for (const { mode, opens } of dungeons) {
			if (!isOpen(opens) || keysOf(mode) === 0) continue;
			const highest = levels.getMaxDifficulty(mode);
			const last = attempts.get(mode);
			// A key is spent on a victory only.
			const isTooHard = last?.difficulty === highest && last.keys === keysOf(mode) && power < last.power * STRONGER;
			if (isTooHard && highest === 1) continue;
			const difficulty = isTooHard ? highest - 1 : highest;
			levels.setCurDifficulty(mode, difficulty);
			if (!isTooHard) attempts.set(mode, { difficulty, power, keys: keysOf(mode) });
			if (await levels.enterBossLevel(mode)) return VISIT;
		}
		return 0;
	};
}
