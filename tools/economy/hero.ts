import prop from "../../content/tables/prop";
import propLevel from "../../content/tables/propLevel";
import { NumberPlus, PROP_TYPE } from "../../src/core";
import type { Fighter } from "./fight";
import type { Strength } from "./strength";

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

/** The hero with what he has bought and what he has collected. */
export function fighter(levels: StatLevels, strength: Strength): Fighter {
	const value = (stat: number) => Number(prop[stats[stat].prop].base) + stats[stat].step * (levels[stat] - 1);
	const { factor, sum, partners, skills } = strength;
	const percent = (type: PROP_TYPE) => 1 + sum(type) / 100;
	const attack = value(0) * factor(PROP_TYPE.ATK);
	const speed = value(3) * percent(PROP_TYPE.ASPD);
	// A chance of c hits in c + 1 of 100.
	const criticalRate = Math.min(100, value(4) + sum(PROP_TYPE.CriticalHitChance) + 1) / 100;
	const critical = 1 + criticalRate * ((value(5) + sum(PROP_TYPE.CriticalHitDamage)) / 100 - 1);
	// One roll serves both: a double shot is what a triple shot leaves over.
	const triple = Math.min(100, value(7) * percent(PROP_TYPE.TripleShot)) / 100;
	const double = Math.min(100, value(6) * percent(PROP_TYPE.DoubleShot)) / 100;
	const shots = 1 + 2 * triple + Math.max(0, double - triple);
	const blows =
		speed * shots * percent(PROP_TYPE.NormalAtk) * critical +
		partners * percent(PROP_TYPE.PartnerAtk) * percent(PROP_TYPE.PartnerAspd) +
		skills * percent(PROP_TYPE.SkillHurtAdd) * critical;
	const maxHealth = value(1) * factor(PROP_TYPE.HP);
	return {
		damage: attack * blows,
		bossDamage: attack * blows * percent(PROP_TYPE.BossDamageAmount),
		strikes: speed + partners,
		health: maxHealth,
		// What raises health raises what comes back of it.
		recovery:
			value(2) * percent(PROP_TYPE.HPRecovery) * factor(PROP_TYPE.HP) +
			(maxHealth * sum(PROP_TYPE.HPRecoveryRate)) / 100,
	};
}

/** What players buy next: whatever brings most for its price; health counts a little less than damage. */
function worth(levels: StatLevels, strength: Strength): number {
	const { damage, health, recovery } = fighter(levels, strength);
	return Math.log(damage) + 0.7 * Math.log(health + 12 * recovery);
}

/** Spends the coins as a player would on the stats that are open; returns what is left. */
export function spend(
	levels: number[],
	coins: number,
	strength: Strength,
	isOpen: (stat: number) => boolean = () => true,
): number {
	for (;;) {
		const now = worth(levels, strength);
		let best = -1;
		let bestGain = 0;
		for (let stat = 0; stat < levels.length; stat++) {
			const level = levels[stat];
			if (level >= highestLevel(stat) || price(stat, level) > coins || !isOpen(stat)) continue;
			levels[stat]++;
			const gain = (worth(levels, strength) - now) / price(stat, level);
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
