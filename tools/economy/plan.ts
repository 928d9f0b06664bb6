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
 * The written schedule: what the model has of systems that it doesn't play. The simulated player does play them all, and
 * `npm run sim` prints what he has come to beside these lines. Mend them when he keeps to other ones.
 */

/** Cards drawn of each kind, gear, partners and skills alike: shop, gifts, quests and the king's rewards. */
export const cardsDrawn = overTime({
	[HOUR / 12]: 3,
	[HOUR / 8]: 11,
	[HOUR]: 45,
	1: 95,
	3: 170,
	7: 420,
	30: 1360,
	90: 4100,
	180: 8500,
});
/** Those among them, of all kinds together, that nobody pays for: from Grumble, the parade and the idle chest. */
export const cardsWon = overTime({ [HOUR]: 16, 1: 60, 7: 450, 30: 1800, 180: 10000 });
/** Experience shards, most of them from the mine. */
export const shards = overTime({ [HOUR / 2]: 5, [HOUR]: 80, 1: 150, 7: 760, 30: 3900, 90: 12200, 180: 24000 });
/** Heroes in the roster. */
export const heroes = overTime({ 1: 2.1, 3: 4.1, 7: 6, 30: 10, 180: 16 });
/** Attack of the traits that one holds on to, and the slots that belong together. */
export const traitPercent = overTime({ [HOUR]: 10, 1: 60, 90: 70, 180: 75 });
/** Level of the toy in hand. */
export const toyLevel = overTime({ 1: 9, 7: 16, 30: 25, 90: 38, 180: 43 });
/** Percent of attack and health from what is collected more slowly. */
export const relicPercent = overTime({ [HOUR]: 0.1, 1: 4, 4: 11, 7: 80, 14: 200, 30: 240, 180: 1500 });
export const treasurePercent = overTime({ 1: 0.5, 7: 9, 14: 90, 30: 180, 90: 440, 180: 1000 });
export const ringPercent = overTime({ 1: 0.1, 2: 5, 7: 20, 14: 30, 30: 90, 90: 110, 180: 200 });

/** Metres dug, tiles cleared on the way, and levels of research done. */
export const mineDepth = overTime({ [HOUR / 2]: 6, [HOUR]: 160, 1: 270, 7: 900, 30: 3000, 90: 9900 });
export const tilesDug = overTime({
	[HOUR / 2]: 5,
	[0.7 * HOUR]: 180,
	[HOUR]: 270,
	1: 500,
	7: 1600,
	30: 6100,
	60: 13400,
	90: 20600,
});
export const researches = overTime({ [0.7 * HOUR]: 1, [HOUR]: 3, 1: 13, 7: 30, 30: 80, 60: 99, 180: 103 });
/** What lies in an average tile. */
export const tileFinds = [
	[ASSET_TYPE.Diamond, 1.6],
	[ASSET_TYPE.SlimeExp, 0.4],
] as const;
export const relicsFound = overTime({ [4 * HOUR]: 2, 1: 6, 7: 13, 30: 24, 90: 28 });
/** How far players come in the Dark Hollow, and in the Long Parade with its one baton a day. */
export const hollowDifficulty = overTime({ 0.35: 1, 1.5: 3, 3: 6, 7: 12, 14: 18, 30: 25 });
export const paradeDifficulty = overTime({ 2: 1, 5: 4, 10: 7, 30: 11 });

/** Coins of a day's rushes, chests and quests, in idle minutes. */
export const extraMinutes = 400;

/** Minutes since the day began, and how long somebody plays then. */
type Sitting = readonly [from: number, minutes: number];

/** When somebody plays: his first day, and all others. */
export interface Rhythm {
	readonly firstDay: readonly Sitting[];
	readonly laterDays: readonly Sitting[];
}

/** An hour at once, then a little three times a day. */
const usual: Rhythm = {
	firstDay: [
		[0, 60],
		[240, 25],
		[480, 25],
		[780, 30],
	],
	laterDays: [
		[0, 12],
		[300, 10],
		[720, 20],
	],
};

/** All sittings of so many days, in minutes since the first start. */
export function* sessions(
	days: number,
	{ firstDay, laterDays } = usual,
): Generator<{ readonly from: number; readonly minutes: number }> {
	for (let day = 0; day < days; day++)
		for (const [from, minutes] of day === 0 ? firstDay : laterDays) yield { from: day * 1440 + from, minutes };
}
