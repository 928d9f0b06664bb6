import { ASSET_TYPE } from "../../src/core";
import type { Pair, Tables } from "../../src/tables";
import { eachLevel, rounded, through } from "./curves/curve";

const levels = 30;

/** Experience to the next level: half an hour of one grove at first, in the end a week of many places. */
const experience = through({ 1: 30, 3: 200, 6: 1000, 10: 4000, 20: 30000, 30: 120000 });

/** Rewards take turns, so that every kind of player finds something to look forward to; every fifth level brings a box. */
const gifts: readonly (readonly [item: ASSET_TYPE, first: number, perLevel: number])[] = [
	[ASSET_TYPE.Diamond, 100, 20],
	[ASSET_TYPE.SlimeExp, 3, 1],
	[ASSET_TYPE.MinePickax, 20, 2],
	[ASSET_TYPE.Fork, 20, 15],
];
const boxes = [
	ASSET_TYPE.SummonBox,
	ASSET_TYPE.SummonBox,
	ASSET_TYPE.SummonBoxBig,
	ASSET_TYPE.SummonBoxBig,
	ASSET_TYPE.SummonBoxSuper,
	ASSET_TYPE.SummonBoxSuper,
];

function reward(level: number): readonly Pair[] {
	// Everybody starts at level 1, so it lists what they start with.
	if (level === 1) return [`${ASSET_TYPE.RobBuild1}|1`];
	if (level % 5 === 0) return [`${boxes[level / 5 - 1]}|1`];
	const [item, first, perLevel] = gifts[(level % 5) - 1];
	return [`${item}|${first + perLevel * level}`];
}

export default eachLevel(1, levels, (level) => ({
	id: level,
	plunderLevel: level,
	needExp: rounded(experience(level), 2),
	plunderAdd: level === 1 ? 0 : 3,
	reward: reward(level),
})) satisfies Tables["plunderLevel"];
