import type { LegionRushRow, Pair, Tables } from "../../src/tables";
import { commonAttack, commonHealth } from "./curves/campaign";
import { amount, eachLevel } from "./curves/curve";
import { bossOf, difficultyLevel } from "./curves/rushes";

const difficulties = 30;
/** The parade opens at level 108. */
const madeFor = difficultyLevel(105, difficulties);

/**
 * The first wave is half a campaign wave per head, for the troops are large. Then it grows faster than the crowd's gifts:
 * who sets off alone gets halfway, a full squad with a plan sees the end.
 */
const start = 0.5;
const growth = { attack: 1.1, health: 1.17 };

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
		multiAtk: amount((attack / commonAttack) * start),
		multiHP: amount((health / commonHealth) * start),
		multiAtkUP: growth.attack,
		multiHPUP: growth.health,
		reward: reward(difficulty),
	};
}) satisfies Tables["legionRush"];
