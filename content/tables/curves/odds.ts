import constants from "../const";
import { eachLevel } from "./curve";

const million = 1_000_000;

interface Odds {
	/** Weights at the lowest and at the highest summon level. */
	readonly first: readonly number[];
	readonly last: readonly number[];
}

/** Weights for every summon level, moving evenly from the first list to the last; each list adds up to a million. */
export function qualityOdds({ first, last }: Odds): Record<number, readonly number[]> {
	const top = constants.SUMMON_LVUP_COUNTS.length + 1;
	return eachLevel(1, top, (level) => {
		const share = (level - 1) / (top - 1);
		const weights = first.map((from, index) => Math.round((from + (last[index] - from) * share) / 1000) * 1000);
		// What rounding lost or won goes to the commonest.
		weights[0] += million - weights.reduce((sum, weight) => sum + weight, 0);
		return weights;
	});
}
