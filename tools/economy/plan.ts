import { type Curve, through } from "../../content/tables/curves/curve";
import { ASSET_TYPE } from "../../src/core";

const HOUR = 1 / 24;

/** A curve over the days since the first start. Days count by shares too: an hour at first brings what a week does later. */
function overTime(points: Readonly<Record<number, number>>): Curve {
	const place = (day: number) => Math.log(Math.max(day, 1 / 1440));
	const curve = through(Object.fromEntries(Object.entries(points).map(([day, value]) => [place(Number(day)), value])));
	return (day) => curve(place(day));
}

/** The pace that the game is made for, as days since the first start and campaign levels. */
export const promisedPace: readonly (readonly [day: number, level: number])[] = [
	[1.2 / 1440, 2],
	[10 / 1440, 10],
	[25 / 1440, 22],
	[HOUR, 40],
	[1, 80],
	[3, 130],
	[7, 200],
	[14, 255],
	[30, 320],
	[60, 400],
	[90, 460],
	[180, 600],
	[400, 800],
];

/*
 * The written schedule: what comes from systems that the model doesn't play. When one of them lands, measure it and mend
 * its line here.
 */

/** Cards drawn of each kind, gear, partners and skills alike: shop, gifts, quests and the king's rewards. */
export const cardsDrawn = overTime({ [HOUR / 12]: 3, [HOUR / 8]: 11, [HOUR]: 25, 1: 70, 7: 280, 30: 1000, 180: 5500 });
/** Those among them, of all kinds together, that nobody pays for: from Grumble, the parade and the idle chest. */
export const cardsWon = overTime({ [HOUR]: 3, 1: 20, 7: 210, 30: 1200, 180: 7600 });
/** Experience shards, most of them from the mine. */
export const shards = overTime({ [HOUR]: 10, 1: 50, 7: 340, 30: 1300, 180: 7500 });
/** Attack of the traits that one holds on to, and the slots that belong together. */
export const traitPercent = overTime({ [HOUR]: 0.1, 1: 8, 7: 25, 30: 60, 180: 130 });
/** Level of the toy in hand. */
export const toyLevel = overTime({ 1: 1, 7: 8, 30: 22, 180: 42 });
/** Percent of attack and health from what is collected more slowly. */
export const relicPercent = overTime({ [HOUR]: 0.1, 1: 5, 7: 40, 30: 150, 180: 1500 });
export const treasurePercent = overTime({ 1: 0.1, 7: 20, 30: 100, 180: 800 });
export const ringPercent = overTime({ 1: 0.1, 7: 10, 30: 60, 180: 300 });

/** Metres dug, tiles cleared on the way, and levels of research done. */
export const mineDepth = overTime({ [HOUR]: 15, 1: 45, 7: 180, 30: 600 });
export const tilesDug = overTime({ [HOUR / 2]: 5, [0.6 * HOUR]: 75, 1: 170, 7: 650, 30: 2500 });
export const researches = overTime({ [0.6 * HOUR]: 1, 1: 4, 7: 12, 30: 28 });
/** What lies in an average tile. */
export const tileFinds = [
	[ASSET_TYPE.Diamond, 0.8],
	[ASSET_TYPE.SlimeExp, 0.28],
] as const;
export const relicsFound = overTime({ [4 * HOUR]: 1, 1: 3, 7: 6.5, 30: 14 });
/** How far players come in the Dark Hollow, and in the Long Parade with its one baton a day. */
export const hollowDifficulty = overTime({ 0.35: 1, 1.5: 3, 3: 5, 7: 11, 14: 17, 30: 24 });
export const paradeDifficulty = overTime({ 2: 1, 5: 3, 10: 5.5, 30: 10 });

/** Coins of a day's rushes, chests and quests, in idle minutes. */
export const extraMinutes = 400;

/** When somebody plays, in minutes since the first start: an hour at once, then a little three times a day. */
export function* sessions(days: number): Generator<{ readonly from: number; readonly minutes: number }> {
	const firstDay = [
		[0, 60],
		[240, 25],
		[480, 25],
		[780, 30],
	];
	const laterDays = [
		[0, 12],
		[300, 10],
		[720, 20],
	];
	for (let day = 0; day < days; day++)
		for (const [from, minutes] of day === 0 ? firstDay : laterDays) yield { from: day * 1440 + from, minutes };
}
