import { type Amount, NumberPlus, PROP_TYPE } from "../../core";
import { PropCfg, PropLevelCfg } from "../../tables";

interface StatCurve {
	/** What each level adds. */
	readonly step: number;
	/** Small figures that are added as plain numbers. */
	readonly isPlain?: boolean;
	/** Beyond the table a level costs `price` × `growth` ^ (level − 100). */
	readonly price: Amount;
	readonly growth: number;
}

/** The last level whose price is in the table. */
const LISTED_LEVELS = 100;

const curves: Readonly<Partial<Record<PROP_TYPE, StatCurve>>> = {
	[PROP_TYPE.ATK]: { step: 10, price: 155, growth: 1.0053 },
	[PROP_TYPE.HP]: { step: 10, price: 100, growth: 1.0053 },
	[PROP_TYPE.HPRecovery]: { step: 0.7, price: 100, growth: 1.0053 },
	[PROP_TYPE.ASPD]: { step: 0.01, isPlain: true, price: 6300, growth: 1.03 },
	[PROP_TYPE.CriticalHitChance]: { step: 0.1, isPlain: true, price: 6300, growth: 1.033 },
	[PROP_TYPE.CriticalHitDamage]: { step: 1, price: 77, growth: 1.0053 },
	[PROP_TYPE.DoubleShot]: { step: 0.1, isPlain: true, price: NumberPlus.decode("1B"), growth: 1.015 },
	[PROP_TYPE.TripleShot]: { step: 0.1, isPlain: true, price: NumberPlus.decode("15.6D"), growth: 1.08 },
};

/** The eight stats that coins raise, in the order in which they are listed. */
export const BASE_STATS: readonly PROP_TYPE[] = Object.keys(curves).map(Number);

/** The stat's own value at a level. */
export function statValue(type: PROP_TYPE, level: number): string {
	const { step, isPlain } = curves[type]!;
	const base = PropCfg.Instance.get(type)?.base ?? 0;
	const growth = step * (level - 1);
	return isPlain ? String(Number(base) + growth) : NumberPlus.add(base, growth);
}

/** Coins from this level to the next. */
export function statCost(type: PROP_TYPE, level: number): string {
	if (level <= LISTED_LEVELS) return String(PropLevelCfg.Instance.get(type, level));
	const { price, growth } = curves[type]!;
	return NumberPlus.mul(price, growth ** (level - LISTED_LEVELS));
}

/** About how many levels from this one on so many coins pay for. */
export function levelsFor(type: PROP_TYPE, level: number, coins: Amount): number {
	const { growth } = curves[type]!;
	const firstPrices = Number(coins) / Number(statCost(type, level));
	return Math.log(1 + firstPrices * (growth - 1)) / Math.log(growth);
}
