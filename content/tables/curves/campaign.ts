import { type Curve, through } from "./curve";

/*
 * The campaign's knobs. Every curve runs over the 800 levels; the left figure is the level, the right one its value.
 * After turning one, look at `npm run economy`.
 */

const grades = 16;
export const levelsPerGrade = 50;
export const levelCount = grades * levelsPerGrade;

/**
 * First levels of the sixteen stretches of the road, after which the world sets its places and their inhabitants; every
 * second one brings a new land. They begin short, so that there is something new to see every ten minutes of the first hour, on
 * the first evening and on each of the first days, and grow long when a player has made himself at home.
 */
const stretches = [1, 9, 18, 26, 32, 38, 43, 60, 92, 134, 176, 230, 300, 385, 480, 610];

/** The stretch of the road, 1 to 16, that a level lies on. */
export function stretchOf(level: number): number {
	return stretches.findLastIndex((first) => first <= level) + 1;
}

/**
 * Health of the level's boss. This and the next curve decide the pace; `npm run economy -- --suggest` works out what they
 * must be to keep it after other tables have changed.
 */
export const bossHealth: Curve = through({
	1: 100,
	4: 1600,
	7: 12e3,
	10: 40e3,
	16: 100e3,
	22: 300e3,
	30: 900e3,
	40: 3.2e6,
	50: 7e6,
	80: 50e6,
	130: 1.6e9,
	165: 15e9,
	200: 170e9,
	255: 8e12,
	320: 2e15,
	400: 1.1e18,
	460: 40e18,
	600: 10e21,
	800: 1.3e24,
});

/** What a boss takes from the hero in a second. */
export const bossAttack: Curve = through({
	1: 4,
	10: 50,
	22: 130,
	40: 500,
	80: 4200,
	130: 15e3,
	200: 110e3,
	255: 900e3,
	320: 17e6,
	400: 450e6,
	460: 2.2e9,
	600: 60e9,
	800: 1.4e12,
});

/** Coins of one ordinary enemy. */
export const coins: Curve = through({
	1: 3,
	10: 12,
	20: 30,
	40: 125,
	80: 900,
	200: 2e5,
	320: 2e7,
	600: 2e12,
	800: 1e16,
});

/** A minute of idling earns as much as so many ordinary enemies. */
export const idleKills = 6;

/** Ordinary enemies have so many times less than the boss. */
export const commonHealth = 6;
export const commonAttack = 5;

/** How much stands against the hero in an ordinary wave, in ordinary enemies. */
export const waveStrength: Curve = through({ 1: 2, 5: 4, 20: 5.5, 60: 6.5, 200: 7.5, 800: 9 });

/** The last level of every ten has a tougher boss, and that of a grade one to remember. */
export const tenthBoss = 1.08;
export const gradeBoss = 1.2;
