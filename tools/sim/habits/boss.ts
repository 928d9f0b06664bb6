import { BATTLE_STATE, BattleWorld } from "../../../src/battle";
import { GlobalEvent } from "../../../src/core";
import { globalEvents, services } from "../../../src/engine";
import { BattleNormal } from "../../../src/modes";
import { MgrUser } from "../../../src/player";
import { type Habit, TAP } from "./habit";

/** After so many seconds in the loop everybody tries the boss again, whatever they think of their chances. */
const LONGEST_WAIT = 240;

/** Calls the boss again: as soon as the hero is as much stronger as he was too weak, or simply after so many seconds. */
export function callingBoss(patience = LONGEST_WAIT, canJudge = true): Habit {
	/** How much of the last boss was beaten, and how strong the hero was then. */
	let lastFight = { beaten: 1, power: 0 };
	let lostAt = 0;
	globalEvents.on(GlobalEvent.RestartLevel, () => {
		lostAt = services.now();
	});
	return () => {
		const mode = BattleNormal.Instance;
		const power = Number(MgrUser.Instance.calcTotalAtk());
		const [boss] = BattleWorld.Instance.enemys;
		if (mode.bossWave) {
			if (boss) lastFight = { beaten: 1 - Number(boss.hp) / Number(boss.maxHp), power };
			return 0;
		}
		if (!mode.loop || mode.state !== BATTLE_STATE.Battle) return 0;
		const isStrong = canJudge && power * lastFight.beaten > lastFight.power;
		if (!isStrong && services.now() - lostAt < 1000 * patience) return 0;
		mode.challengeBoss();
		return TAP;
	};
}
