import { bossAttack, bossHealth, coins, idleKills, levelCount } from "./campaign";
import type { Curve } from "./curve";

export const difficulties = 50;

/**
 * Every rush borrows its strength from the campaign: a difficulty is made for players who stand at a certain level.
 * Difficulties rise by one with each win and there are two free tries a day, so who keeps at it arrives at his own level
 * within a week and from then on grows along.
 */
export function difficultyLevel(first: number, count = difficulties): Curve {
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
