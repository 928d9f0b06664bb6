import type { Tables } from "../../src/tables";
import { eachLevel } from "./curves/curve";

/** Blessings that it takes to the next level. The first one lifts each kind at once, so that everybody sees how it works. */
const blessings = [1, 3, 5, 8, 12, 16, 20, 25, 30, 40];

/** Percent at the first level, and what each further one adds. */
const bonuses = {
	/** Coins. */
	1: { first: 15, step: 6 },
	/** Attack. */
	2: { first: 11, step: 3 },
	/** The pace of skills: above 100, and never as much as 200. */
	3: { first: 111, step: 2 },
};

function levels({ first, step }: { readonly first: number; readonly step: number }) {
	return eachLevel(1, blessings.length, (level) => ({
		exp: blessings[level - 1],
		addition: first + step * (level - 1),
	}));
}

export default {
	1: levels(bonuses[1]),
	2: levels(bonuses[2]),
	3: levels(bonuses[3]),
} satisfies Tables["blessLevel"];
