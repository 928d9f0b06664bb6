import prop from "../../content/tables/prop";
import propLevel from "../../content/tables/propLevel";
import { NumberPlus, PROP_TYPE } from "../../src/core";
import type { Fighter } from "./fight";
import { attackPlan, companyPlan, edgePlan } from "./strength";

/** The eight stats that coins raise: what a level adds, and the price above level 100 with its steady rise. */
const stats = [
	{ prop: PROP_TYPE.ATK, column: "ATK", step: 10, price: 155, rise: 1.0053 },
	{ prop: PROP_TYPE.HP, column: "HP", step: 10, price: 100, rise: 1.0053 },
	{ prop: PROP_TYPE.HPRecovery, column: "HP Recovery", step: 0.7, price: 100, rise: 1.0053 },
	{ prop: PROP_TYPE.ASPD, column: "ASPD", step: 0.01, price: 6300, rise: 1.03 },
	{ prop: PROP_TYPE.CriticalHitChance, column: "Critical Hit Chance", step: 0.1, price: 6300, rise: 1.033 },
	{ prop: PROP_TYPE.CriticalHitDamage, column: "Critical Hit Damage", step: 1, price: 77, rise: 1.0053 },
	{ prop: PROP_TYPE.DoubleShot, column: "Double Shot", step: 0.1, price: 1e6, rise: 1.015 },
	{ prop: PROP_TYPE.TripleShot, column: "Triple Shot", step: 0.1, price: 1.56e13, rise: 1.08 },
] as const;

const tablePrices = stats.map(({ column }) =>
	Object.values(propLevel).map((row) => Number(NumberPlus.decode(row[column]))),
);

export type StatLevels = readonly number[];
export const newHero: StatLevels = stats.map(() => 1);

export function price(stat: number, level: number): number {
	const { price, rise } = stats[stat];
	return level <= 100 ? tablePrices[stat][level - 1] : price * rise ** (level - 100);
}

function highestLevel(stat: number): number {
	return prop[stats[stat].prop].levelMax || Number.POSITIVE_INFINITY;
}

/** The hero with what he has bought, on a day when his collections give what the plan says. */
export function fighter(levels: StatLevels, day: number): Fighter {
	const value = (stat: number) => Number(prop[stats[stat].prop].base) + stats[stat].step * (levels[stat] - 1);
	const [attack, health, recovery, speed, crit, critDamage, double, triple] = stats.map((_, stat) => value(stat));
	const all = Object.values(attackPlan).reduce((product, source) => product * (1 + source(day) / 100), 1);
	const armour = 1 + attackPlan.weapons(day) / 100;
	const critical = 1 + (Math.min(100, crit + 1) / 100) * (critDamage / 100 - 1);
	const tripleRate = Math.min(1, triple / 100);
	const shots = 1 + 2 * tripleRate + Math.max(0, Math.min(1, double / 100) - tripleRate);
	const company = companyPlan.partners(day) + companyPlan.skills(day);
	const damage = attack * all * critical * (speed * shots + company) * (1 + edgePlan(day) / 200);
	return {
		damage,
		bossDamage: damage * (1 + edgePlan(day) / 200),
		strikes: speed * (1 + companyPlan.partners(day)),
		health: health * armour * all ** 0.3,
		recovery: recovery * armour * all ** 0.3,
	};
}

/** What players buy next: whatever brings most for its price; health counts a little less than damage. */
function worth(levels: StatLevels, day: number): number {
	const { damage, health, recovery } = fighter(levels, day);
	return Math.log(damage) + 0.7 * Math.log(health + 12 * recovery);
}

/** Spends the coins as a player would; returns what is left. */
export function spend(levels: number[], coins: number, day: number): number {
	for (;;) {
		const now = worth(levels, day);
		let best = -1;
		let bestGain = 0;
		for (let stat = 0; stat < levels.length; stat++) {
			const level = levels[stat];
			if (level >= highestLevel(stat) || price(stat, level) > coins) continue;
			levels[stat]++;
			const gain = (worth(levels, day) - now) / price(stat, level);
			levels[stat]--;
			if (gain > bestGain) [best, bestGain] = [stat, gain];
		}
		if (best < 0) return coins;
		// Far up, a few levels at a time: one of thousands changes nothing.
		const many = Math.max(1, Math.floor(levels[best] / 100));
		for (let k = 0; k < many && levels[best] < highestLevel(best) && price(best, levels[best]) <= coins; k++) {
			coins -= price(best, levels[best]);
			levels[best]++;
		}
	}
}
