import { ASSET_TYPE } from "../../../src/core";
import type { Task } from "./task";

const {
	Diamond,
	SlimeExp: shard,
	ToyCoin: token,
	AlchemyCoin: tincture,
	ToyChip: cogs,
	SlimeBreakExp: spore,
} = ASSET_TYPE;

/** The great stops, from land to land. */
const stops: readonly Task[] = [
	["level", 510, Diamond, 15000],
	["level", 540, spore, 40],
	["level", 580, Diamond, 20000],
	["level", 609, spore, 50],
	["level", 680, Diamond, 30000],
	["level", 740, spore, 60],
	["level", 800, Diamond, 100000],
];

/** What there is for the small ones, in turn. */
const rewards = [
	[cogs, 200],
	[token, 80],
	[Diamond, 1000],
	[tincture, 60],
	[shard, 100],
] as const;

/** From the fourth month to the end of the road: something every few days, the same three steps for ten levels. */
export const farRoad: readonly Task[] = Array.from({ length: 32 }, (_, round): readonly Task[] => {
	const level = 485 + 10 * round;
	const dug = 22000 + 2000 * round;
	const steps = [["dig", dug] as const, ["dig", dug + 1000] as const, ["level", level] as const];
	return [
		...steps.map((step, index): Task => [...step, ...rewards[(steps.length * round + index) % rewards.length]!]),
		...stops.filter(([, stop]) => stop > level && stop <= level + 10),
	];
}).flat();
