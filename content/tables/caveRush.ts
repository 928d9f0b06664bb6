import type { CaveRushRow, Pair, Tables } from "../../src/tables";
import { enemies } from "../world";
import { amount, eachLevel } from "./curves/curve";
import { bossOf, difficulties, rushLevel } from "./curves/rushes";

const idOf = (key: string) => enemies.find((enemy) => enemy.key === key)!.id;
const wave = (counts: Readonly<Record<string, number>>) =>
	Object.entries(counts).map(([key, count]): Pair => `${idOf(key)}|${count}`);

/** Played at every difficulty: small things that pour out of the dark, and something large at the end. */
const waves = {
	wave1: wave({ batkin: 3, sootling: 2 }),
	wave2: wave({ gearbug: 3, puffcap: 1 }),
	wave3: wave({ batkin: 4, lampjaw: 2 }),
	wave4: wave({ thornrat: 4, hoodling: 2 }),
	wave5: wave({ obsidian: 1, batkin: 3 }),
};

/** The caves open after the other rushes, so their first difficulty is the second one of those. */
const headStart = 1;

/**
 * Five caves and all who live in them must be gone in forty seconds, a dozen of which go by walking. Shares of the health
 * that a campaign boss of the same level has.
 */
const enemyShare = 0.02;
const caveShare = 0.07;

/** Forks of the first difficulty, and what each further one adds. */
const firstReward = 30;
const rewardGrowth = 1.07;

export default eachLevel(1, difficulties, (difficulty): CaveRushRow => {
	const { health, attack } = bossOf(rushLevel(difficulty + headStart));
	return {
		...waves,
		caveId: idOf("cave"),
		reward: amount(Math.round(firstReward * rewardGrowth ** (difficulty - 1))),
		multiAttack: amount(attack / 5),
		multiHP: amount(health * enemyShare),
		caveHP: amount(health * caveShare),
	};
}) satisfies Tables["caveRush"];
