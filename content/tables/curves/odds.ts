import constants from "../const";
import { eachLevel } from "./curve";

const million = 1_000_000;

interface Odds {
	/** Weights at the lowest and at the highest summon level. */
	readonly first: readonly number[];
	readonly last: readonly number[];
}

/** From this place on, each quality comes later than the one before it. */
const firstLate = 3;

/**
 * Weights for every summon level, moving from the first list to the last; each list adds up to a million. Common qualities
 * move evenly. What is rare keeps for the last levels: it is worth so much that a lucky first day would spoil the month.
 */
export function qualityOdds({ first, last }: Odds): Record<number, readonly number[]> {
	const top = constants.SUMMON_LVUP_COUNTS.length + 1;
	return eachLevel(1, top, (level) => {
		const share = (level - 1) / (top - 1);
		const weights = first.map((from, index) => {
			const progress = share ** Math.max(1, index + 2 - firstLate);
			return Math.round((from + (last[index] - from) * progress) / 1000) * 1000;
		});
		// What rounding lost or won goes to the commonest.
		weights[0] += million - weights.reduce((sum, weight) => sum + weight, 0);
		return weights;
	});
}
