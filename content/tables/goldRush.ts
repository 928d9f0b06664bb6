import type { Tables } from "../../src/tables";
import { enemies } from "../world";
import { amount, eachLevel } from "./curves/curve";
import { bossOf, difficulties, difficultyLevel, idleCoins } from "./curves/rushes";

const piggy = enemies.find(({ role }) => role === "gold")!;
/** The boss rush opens at level 15 and is measured by this table too. */
const madeFor = difficultyLevel(14);

/** A win is worth so many idle minutes. */
const rewardMinutes = 240;

export default eachLevel(1, difficulties, (difficulty) => {
	const level = madeFor(difficulty);
	const { health, attack } = bossOf(level);
	return {
		enemy: piggy.id,
		reward: amount(idleCoins(level, rewardMinutes)),
		multiAttack: amount(attack),
		// Forty seconds instead of thirty: he may be a little fatter than a lord of the campaign.
		multiHP: amount(health * 1.2),
	};
}) satisfies Tables["goldRush"];
