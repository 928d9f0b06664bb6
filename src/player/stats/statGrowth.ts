import { PROP_TYPE } from "../../core";
import { statValue } from "./statCurves";

const { ATK, HP, HPRecovery, ASPD, CriticalHitChance, CriticalHitDamage } = PROP_TYPE;

/** Those that everybody can train from the start. */
export const COMMON_STATS = [ATK, HP, HPRecovery, ASPD, CriticalHitChance, CriticalHitDamage];
/** Seconds of a boss's fight, in which recovery counts as health. */
const FIGHT = 20;
/** The share of his own blows in all that he does to a boss: partners and skills keep a pace of their own. */
const OWN_BLOWS = 0.2;
/** What staying alive is worth beside hitting hard. */
const HEALTH = 0.7;

/** By what share so many more levels of a stat would make the hero stronger. */
export function growthOf(levelOf: (stat: PROP_TYPE) => number, stat: PROP_TYPE, levels: number): number {
	return Math.exp(worth((one) => levelOf(one) + (one === stat ? levels : 0)) - worth(levelOf)) - 1;
}

/** How a hero of these levels does in a fight: each step up is a share that he gets stronger by. */
function worth(levelOf: (stat: PROP_TYPE) => number): number {
	const value = (stat: PROP_TYPE) => Number(statValue(stat, levelOf(stat)));
	const critical = 1 + (value(CriticalHitChance) / 100) * (value(CriticalHitDamage) / 100 - 1);
	const blows = value(ATK) * value(ASPD) ** OWN_BLOWS * critical;
	return Math.log(blows) + HEALTH * Math.log(value(HP) + FIGHT * value(HPRecovery));
}
