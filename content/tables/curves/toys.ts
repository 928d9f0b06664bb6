import { type Curve, through } from "./curve";

/**
 * What a toy's quality is good for: percent for its hero's skill, room to grow, and how many toys make one of the next
 * quality. The page shows them one quality lower, as Common to Mythic.
 */
export const toyQualities = [
	{ quality: 2, skillUp: 10, maxLevel: 10, mergeOf: 3 },
	{ quality: 3, skillUp: 18, maxLevel: 16, mergeOf: 3 },
	{ quality: 4, skillUp: 30, maxLevel: 23, mergeOf: 3 },
	{ quality: 5, skillUp: 50, maxLevel: 31, mergeOf: 3 },
	{ quality: 6, skillUp: 80, maxLevel: 40, mergeOf: 2 },
	{ quality: 7, skillUp: 130, maxLevel: 50, mergeOf: 0 },
] as const;

/** Percent of attack and health that the toy in hand adds at each of its levels. */
export const toyAttack: Curve = through({ 1: 4, 10: 14, 23: 45, 40: 130, 50: 220 });
export const toyHealth: Curve = through({ 1: 6, 10: 20, 23: 60, 40: 170, 50: 300 });

/** Chips from each level to the next. */
export const toyChips: Curve = through({ 1: 5, 10: 30, 23: 120, 40: 500, 50: 1000 });
