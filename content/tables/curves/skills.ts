/**
 * How much a skill of each quality does at level 1, in hero attacks per second and enemy, over its whole cycle of acting
 * and cooling down. Heroes' own skills don't level, so they start higher.
 */
export const cardStrength = [0.35, 0.5, 0.7, 1, 1.5, 2.3, 3.5] as const;
export const heroStrength = [0.6, 0.8, 1.1, 1.6, 2.3, 3.3, 4.5] as const;
/** Each card level adds this share of level 1. */
export const skillGrowth = 0.1;
