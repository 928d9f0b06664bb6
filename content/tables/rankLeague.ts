import { RANK_UP_TYPE } from "../../src/core";
import type { Pair, RankLeagueRow, Tables } from "../../src/tables";
import rank from "./rank";

const { Up, Keep, Down } = RANK_UP_TYPE;
const players = rank[1].rankPlayerNum;

interface Plan {
	/** Last places that go up, and that stay; the others go down. */
	readonly up: number;
	readonly keep: number;
	/**
	 * How many fights a day the rival in the first place and the one in the last try to win, and with what luck in
	 * percent. A player has two free tickets a day; each league up takes one more fight, or better ones.
	 */
	readonly tries: readonly [first: number, last: number];
	readonly luck: readonly [first: number, last: number];
	/**
	 * Level of the Champion on Monday, and so many levels he is tougher than it says. Who climbs a league a week meets one
	 * whom he can just beat by the weekend; who stayed below would fell him within seconds a week later. So half the field
	 * goes up, and only who hardly fights goes down.
	 */
	readonly boss: number;
}

const plans: readonly Plan[] = [
	{ up: 8, keep: players, tries: [2, 1], luck: [55, 25], boss: 0 },
	{ up: 8, keep: 15, tries: [3, 1], luck: [60, 30], boss: 4 },
	{ up: 8, keep: 15, tries: [4, 1], luck: [65, 35], boss: 9 },
	{ up: 10, keep: 15, tries: [5, 2], luck: [70, 35], boss: 12 },
	{ up: 0, keep: 17, tries: [6, 2], luck: [75, 40], boss: 15 },
];

/** "place|figure" for all places, falling from the first to the last. */
function byPlace([first, last]: readonly [number, number]): readonly Pair[] {
	return Array.from({ length: players }, (_, index): Pair => {
		const figure = first + ((last - first) * index) / (players - 1);
		return `${index + 1}|${Math.round(figure)}`;
	});
}

function row({ up, keep, tries, luck, boss }: Plan): RankLeagueRow {
	const ranges: readonly [RANK_UP_TYPE, number, number][] = [
		[Up, 1, up],
		[Keep, up + 1, keep],
		[Down, keep + 1, players],
	];
	return {
		upRank: ranges.filter(([, first, last]) => first <= last).map(([move, first, last]) => `${move}|${first}-${last}`),
		aiTimeMax: byPlace(tries),
		aiTimeProbability: byPlace(luck),
		// Who runs away from the field wakes up the one behind.
		aiTimeCondition: [500, 1500, 4000],
		aiTimeUp: [10, 20, 30],
		bossRealLevel: boss,
	};
}

export default Object.fromEntries(plans.map((plan, index) => [index + 1, row(plan)])) satisfies Tables["rankLeague"];
