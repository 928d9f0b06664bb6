import { bossAttack, bossHealth, coins, idleKills, levelCount } from "./campaign";
import { type Curve, through } from "./curve";

export const difficulties = 50;

/**
 * Every rush borrows its strength from the campaign: a difficulty is made for players who stand at a certain level.
 * Difficulties rise by one with each win and there are two free tries a day, so the first steps are as wide as the first
 * days; later ones are small, and every few days one more is within reach.
 */
export const rushLevel: Curve = through({ 1: 20, 2: 42, 3: 75, 5: 105, 7: 128, 13: 190, [difficulties]: levelCount });

/** The same in even steps up to the end of the campaign, for what opens later and has one try a day. */
export function difficultyLevel(first: number, count: number): Curve {
	return (difficulty) => first + ((difficulty - 1) * (levelCount - first)) / (count - 1);
}

/** Health and blows of a boss whom a player of that campaign level can just beat, before the enemy's own figures. */
export function bossOf(level: number) {
	return { health: bossHealth(level) / 100, attack: bossAttack(level) / 10 };
}

/** What so many idle minutes earn at a campaign level. */
export function idleCoins(level: number, minutes: number): number {
	return coins(level) * idleKills * minutes;
}
