import type { LegionRushRow, Pair, Tables } from "../../src/tables";
import { commonAttack, commonHealth } from "./curves/campaign";
import { amount, eachLevel } from "./curves/curve";
import { bossOf, difficultyLevel } from "./curves/rushes";

const difficulties = 30;
/** The parade opens at level 108. */
const madeFor = difficultyLevel(105, difficulties);

/**
 * The first wave is half a campaign wave per head, for the troops are large. Then blows grow faster than the crowd's gifts:
 * who sets off alone gets halfway, a full squad with a plan sees the end. Health grows slowly, as no clock ends the march of
 * a squad that can neither win nor fall.
 */
const start = { attack: 0.5, health: 0.4 };
const growth = { attack: 1.2, health: 1.08 };

/** Cards for a parade that arrives. */
function reward(difficulty: number): readonly Pair[] {
	const quality = Math.min(6, 2 + Math.floor(difficulty / 7));
	return [
		`${quality - 1}|6`,
		`${quality}|${2 + (difficulty % 7)}`,
		...(difficulty % 7 > 3 ? [`${quality + 1}|1` as const] : []),
	];
}

export default eachLevel(1, difficulties, (difficulty): LegionRushRow => {
	const { health, attack } = bossOf(madeFor(difficulty));
	return {
		multiAtk: amount((attack / commonAttack) * start.attack),
		multiHP: amount((health / commonHealth) * start.health),
		multiAtkUP: growth.attack,
		multiHPUP: growth.health,
		reward: reward(difficulty),
	};
}) satisfies Tables["legionRush"];
