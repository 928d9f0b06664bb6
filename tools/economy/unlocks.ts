/*
 * Turns a played run into the days on which systems open. Each row of the unlock table picks a
 * condition by its kind, which measures the moments one after the other until the threshold is
 * met.
 */
import levelUnlock from "../../content/tables/levelUnlock";
import { UNLOCKSYS_ID, UnlockSysType } from "../../src/core";
import { type Claim, chainClaims } from "./chain";
import { mineDepth } from "./plan";
import type { Moment } from "./player";

export interface Opening {
	readonly name: string;
	readonly condition: string;
	readonly day: number;
}

interface Condition {
	/** How far the player has come at some moment. */
	of(moment: Moment, claims: readonly Claim[]): number;
	text(value: number): string;
}

/** What a kind of condition counts, and how its threshold reads. */
const conditions: Readonly<Record<number, Condition>> = {
	[UnlockSysType.Level]: { of: ({ level }) => level, text: (value) => `level ${value}` },
	[UnlockSysType.MineDeep]: { of: ({ day }) => mineDepth(day), text: (value) => `${value} m deep` },
	[UnlockSysType.Task]: {
		// Thresholds of this kind start at 20000: after three claims this gives 20003, which meets
		// "quest 3".
		of: (moment, claims) => 20000 + claims.filter(({ day }) => day <= moment.day).length,
		text: (value) => `quest ${value - 20000}`,
	},
	[UnlockSysType.DoubleShot]: { of: ({ stats }) => stats[3], text: (value) => `attack speed ${value}` },
	[UnlockSysType.TripleShot]: { of: ({ stats }) => stats[6], text: (value) => `double shot ${value}` },
};

/** When each system opens for this player, in order. */
export function openings(moments: readonly Moment[]): Opening[] {
	const claims = chainClaims(moments);
	return Object.values(levelUnlock)
		.map(({ type, unlockType, unlockValue }) => {
			const { of, text } = conditions[unlockType];
			// Moments must be in order of time, since the first match counts. They are noted only
			// when a level or session ends, so a day can be slightly late; without a match it is
			// Infinity and sorts last.
			const moment = moments.find((one) => of(one, claims) >= unlockValue);
			return { name: UNLOCKSYS_ID[type], condition: text(unlockValue), day: moment?.day ?? Number.POSITIVE_INFINITY };
		})
		.toSorted((a, b) => a.day - b.day);
}
