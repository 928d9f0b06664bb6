import { ASSET_TYPE } from "../../src/core";
import type { PassRewardsRow, Tables } from "../../src/tables";
import { heroes } from "../world";
import assets from "./assets";
import { eachLevel } from "./curves/curve";
import hero from "./hero";
import pass from "./pass";

const {
	Diamond,
	SlimeExp: shard,
	GoldRushKey: piggykey,
	Tailt: quirk,
	Fork: fork,
	ToyCoin: token,
	RingChip: shavings,
	ToyChip: cogs,
	SlimeBreakExp: spore,
	MineCube: cube,
	MinePickax: pickaxe,
	MineDrill: drill,
	SummonBox: box,
	SummonBoxBig: bigBox,
	SummonBoxSuper: hugeBox,
} = ASSET_TYPE;

/** Stands for the hero of the season. */
const guest = 0;

/**
 * What everybody gets at each level, and what the videos of the premium pass add. The guest waits at the end of the free
 * side: whoever comes often enough meets them, without a single video.
 */
const levels: readonly (readonly [free: number, amount: number, premium: number, amount: number])[] = [
	[Diamond, 100, pickaxe, 30],
	[pickaxe, 10, Diamond, 200],
	[shard, 3, shard, 10],
	[cogs, 20, token, 20],
	[box, 1, Diamond, 300],
	[Diamond, 150, bigBox, 1],
	[token, 10, cogs, 60],
	[fork, 30, fork, 80],
	[shard, 4, shard, 12],
	[Diamond, 300, bigBox, 1],
	[pickaxe, 15, Diamond, 400],
	[quirk, 40, quirk, 100],
	[shavings, 20, drill, 3],
	[shard, 5, shavings, 60],
	[box, 1, spore, 5],
	[Diamond, 200, Diamond, 400],
	[token, 15, token, 30],
	[fork, 50, fork, 120],
	[cube, 40, shard, 15],
	[spore, 5, bigBox, 1],
	[Diamond, 250, Diamond, 500],
	[cogs, 40, cogs, 100],
	[shard, 8, piggykey, 2],
	[piggykey, 1, cube, 100],
	[bigBox, 1, spore, 10],
	[Diamond, 300, Diamond, 600],
	[token, 20, token, 50],
	[spore, 10, shard, 25],
	[Diamond, 1000, spore, 15],
	[guest, 1, hugeBox, 1],
];

/** Prices of relics and research run away from a player's first month, so these gifts run after them, by season. */
const growth = [1, 3, 6];
const growing: readonly number[] = [fork, cube];

function guestOf(season: number): number {
	return heroes.find(({ id, from }) => from === "pass" && hero[id].unlockCost === season)!.id;
}

function row(season: number, level: number): PassRewardsRow {
	const [free, freeAmount, premium, premiumAmount] = levels[level - 1];
	const itemOf = (item: number) => (item === guest ? guestOf(season) : item);
	const countOf = (item: number, count: number) => (growing.includes(item) ? count * growth[season - 1] : count);
	return {
		itemId1: itemOf(premium),
		count1: countOf(premium, premiumAmount),
		icon1: assets[itemOf(premium)].icon,
		itemId2: itemOf(free),
		count2: countOf(free, freeAmount),
		icon2: assets[itemOf(free)].icon,
	};
}

export default Object.fromEntries(
	Object.keys(pass)
		.map(Number)
		.map((season) => [season, eachLevel(1, levels.length, (level) => row(season, level))]),
) satisfies Tables["passRewards"];
