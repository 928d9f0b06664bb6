import type { Tables } from "../../src/tables";
import { enemies } from "../world";
import { amount, eachLevel, through } from "./curves/curve";
import { bossOf, difficulties, idleCoins, rushLevel } from "./curves/rushes";

const piggy = enemies.find(({ role }) => role === "gold")!;
/**
 * A win is worth so many idle minutes: an hour or less on the first day, when hours are long, and four from the second day on. The
 * boss rush is as hard as this one at each difficulty.
 */
const rewardMinutes = through({ 1: 60, 2: 45, 4: 240, 50: 240 });

export default eachLevel(1, difficulties, (difficulty) => {
	const level = rushLevel(difficulty);
	const { health, attack } = bossOf(level);
	return {
		enemy: piggy.id,
		reward: amount(idleCoins(level, rewardMinutes(difficulty))),
		multiAttack: amount(attack),
		// Forty seconds instead of thirty: he may be a little fatter than a lord of the campaign.
		multiHP: amount(health * 1.2),
	};
}) satisfies Tables["goldRush"];
