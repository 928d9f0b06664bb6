import { bossAttack, bossHealth } from "../../content/tables/curves/campaign";
import { type Curve, rounded, through } from "../../content/tables/curves/curve";
import { promisedPace } from "./plan";
import { at, play } from "./player";

/** Seconds that the boss should take whom a player meets on time: quick at first, a close thing from the first day on. */
const bossSeconds = through({ 2: 9, 10: 11, 25: 15, 40: 18, 80: 25, 200: 26, 800: 26 });
/** Share of the health that such a fight costs. */
const bossCosts = 0.5;

const rounds = 30;

export interface Suggestion {
	readonly bossHealth: Readonly<Record<number, number>>;
	readonly bossAttack: Readonly<Record<number, number>>;
}

/**
 * Finds the campaign curves that keep the promised pace, whatever else has changed in the tables: again and again the
 * player walks through the campaign, and each boss is made as strong as the player is who should just beat him.
 */
export function suggest(): Suggestion {
	const days = promisedPace[promisedPace.length - 1][0];
	const health: Record<number, number> = { 1: bossHealth(1) };
	const attack: Record<number, number> = { 1: bossAttack(1) };
	for (const [, level] of promisedPace) {
		health[level] = bossHealth(level);
		attack[level] = bossAttack(level);
	}
	for (let round = 0; round < rounds; round++) {
		const share = (wanted: Curve, designed: Curve) => (level: number) => wanted(level) / designed(level);
		const moments = play(days, {
			health: share(through(health), bossHealth),
			attack: share(through(attack), bossAttack),
		});
		for (const [day, level] of promisedPace) {
			const { fighter } = at(moments, day);
			const seconds = bossSeconds(level);
			// Half the way each time, or the curves would swing.
			health[level] = Math.sqrt(health[level] * fighter.bossDamage * seconds);
			attack[level] = Math.sqrt(attack[level] * (fighter.recovery + (bossCosts * fighter.health) / seconds));
		}
	}
	const tidy = (points: Readonly<Record<number, number>>) =>
		Object.fromEntries(Object.entries(points).map(([level, value]) => [level, rounded(value, 2)]));
	return { bossHealth: tidy(health), bossAttack: tidy(attack) };
}
