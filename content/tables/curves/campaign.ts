import { type Curve, through } from "./curve";

/*
 * The campaign's knobs. Every curve runs over the 800 levels; the left figure is the level, the right one its value.
 * After turning one, look at `npm run economy`.
 */

export const grades = 16;
export const levelsPerGrade = 50;
export const levelCount = grades * levelsPerGrade;

/** Health of the level's boss. */
export const bossHealth: Curve = through({
	1: 100,
	10: 4000,
	40: 1e5,
	80: 1e6,
	200: 1e9,
	320: 1e12,
	600: 1e17,
	800: 1e20,
});

/** What a boss takes from the hero in a second. */
export const bossAttack: Curve = through({ 1: 4, 10: 40, 40: 250, 80: 1000, 200: 1e5, 320: 1e6, 600: 1e9, 800: 1e11 });

/** Coins of one ordinary enemy. */
export const coins: Curve = through({ 1: 3, 10: 20, 40: 200, 80: 5000, 200: 1e7, 320: 1e10, 600: 1e15, 800: 1e18 });

/** A minute of idling earns as much as so many ordinary enemies. */
export const idleKills = 6;

/** Ordinary enemies have so many times less than the boss. */
export const commonHealth = 6;
export const commonAttack = 5;

/** How much stands against the hero in an ordinary wave, in ordinary enemies. */
export const waveStrength: Curve = through({ 1: 2, 5: 3, 20: 4.5, 60: 6, 200: 7.5, 800: 9 });

/** The last level of every ten has a tougher boss, and that of a grade one to remember. */
export const tenthBoss = 1.15;
export const gradeBoss = 1.4;
