import levelUnlock from "../../content/tables/levelUnlock";
import { UNLOCKSYS_ID, UnlockSysType } from "../../src/core";
import { chainQuests, mineDepth } from "./plan";
import type { Moment } from "./player";

export interface Opening {
	readonly name: string;
	readonly condition: string;
	readonly day: number;
}

/** What a kind of condition counts, and how its threshold reads. */
const conditions: Readonly<
	Record<number, { readonly of: (moment: Moment) => number; readonly text: (value: number) => string }>
> = {
	[UnlockSysType.Level]: { of: ({ level }) => level, text: (value) => `level ${value}` },
	[UnlockSysType.MineDeep]: { of: ({ day }) => mineDepth(day), text: (value) => `${value} m deep` },
	[UnlockSysType.Task]: { of: ({ day }) => 20000 + chainQuests(day), text: (value) => `quest ${value - 20000}` },
	[UnlockSysType.DoubleShot]: { of: ({ stats }) => stats[3], text: (value) => `attack speed ${value}` },
	[UnlockSysType.TripleShot]: { of: ({ stats }) => stats[6], text: (value) => `double shot ${value}` },
};

/** When each system opens for this player, in order. */
export function openings(moments: readonly Moment[]): Opening[] {
	return Object.values(levelUnlock)
		.map(({ type, unlockType, unlockValue }) => {
			const { of, text } = conditions[unlockType];
			const moment = moments.find((one) => of(one) >= unlockValue);
			return { name: UNLOCKSYS_ID[type], condition: text(unlockValue), day: moment?.day ?? Number.POSITIVE_INFINITY };
		})
		.toSorted((a, b) => a.day - b.day);
}
