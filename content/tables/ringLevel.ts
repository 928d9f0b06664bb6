import type { Tables } from "../../src/tables";
import { eachLevel, rounded } from "./curves/curve";

/** Percent of attack and health that a ring of each quality gives at level 1. */
const qualities = { 2: 2.5, 3: 4, 4: 7, 5: 12, 6: 24, 7: 45 };
/** Each further level adds this share of level 1. */
const growth = 0.12;
/** The highest difficulty of the parade, the bonus of a full squad and all polishing together stay below. */
const levels = 60;

export default Object.fromEntries(
	Object.entries(qualities).map(([quality, first]) => [
		quality,
		eachLevel(1, levels, (level) => {
			const bonus = rounded(first * (1 + growth * (level - 1)));
			return { atkUP: bonus, hpUP: bonus };
		}),
	]),
) satisfies Tables["ringLevel"];
