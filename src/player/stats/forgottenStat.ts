import { PROP_TYPE } from "../../core";
import { statCost, statValue } from "./statCurves";

const { ATK, HP, HPRecovery, ASPD, CriticalHitChance, CriticalHitDamage } = PROP_TYPE;

/** Those that everybody can train from the start. */
const COMMON_STATS = [ATK, HP, HPRecovery, ASPD, CriticalHitChance, CriticalHitDamage];
/** Seconds of a fight in which recovery counts as health. */
const FIGHT = 12;
/** The share of his own blows in all that he does to a boss: partners and skills keep a pace of their own. */
const OWN_BLOWS = 0.2;
/** What staying alive is worth beside hitting hard. */
const HEALTH = 0.7;
/** How many times as much a coin brings there as it does for the favourite. Who buys what helps most stays below. */
const FORGOTTEN = 2.5;

export interface TrainedStat {
	readonly level: number;
	readonly totalCost: string;
}

/**
 * The stat that the player has forgotten: a coin does far more there than for the one that he has spent most on. The
 * cheapest is not always the best: hard critical hits are worth little while there are hardly any. What can't rise any
 * more is not forgotten.
 */
export function forgottenStat(
	stats: ReadonlyMap<PROP_TYPE, TrainedStat>,
	canRise: (stat: PROP_TYPE) => boolean,
): PROP_TYPE | undefined {
	const levelOf = (stat: PROP_TYPE) => stats.get(stat)?.level ?? 1;
	const spentOn = (stat: PROP_TYPE) => Number(stats.get(stat)?.totalCost ?? 0);
	const gain = (stat: PROP_TYPE) =>
		(worth((one) => levelOf(one) + Number(one === stat)) - worth(levelOf)) / Number(statCost(stat, levelOf(stat)));
	const favourite = COMMON_STATS.reduce((most, stat) => (spentOn(stat) > spentOn(most) ? stat : most));
	const best = COMMON_STATS.filter(canRise).reduce((most, stat) => (gain(stat) > gain(most) ? stat : most));
	return gain(best) > FORGOTTEN * gain(favourite) ? best : undefined;
}

/** By what share so many more levels of a stat would make the hero stronger. */
export function growthOf(stats: ReadonlyMap<PROP_TYPE, TrainedStat>, stat: PROP_TYPE, levels: number): number {
	const levelOf = (one: PROP_TYPE) => stats.get(one)?.level ?? 1;
	return Math.exp(worth((one) => levelOf(one) + (one === stat ? levels : 0)) - worth(levelOf)) - 1;
}

/** How a hero of these levels does in a fight: each step up is a share that he gets stronger by. */
function worth(levelOf: (stat: PROP_TYPE) => number): number {
	const value = (stat: PROP_TYPE) => Number(statValue(stat, levelOf(stat)));
	const critical = 1 + (value(CriticalHitChance) / 100) * (value(CriticalHitDamage) / 100 - 1);
	const blows = value(ATK) * value(ASPD) ** OWN_BLOWS * critical;
	return Math.log(blows) + HEALTH * Math.log(value(HP) + FIGHT * value(HPRecovery));
}
