import { ASSET_TYPE } from "../../src/core";
import { MINE_REWARD_TYPE, type MineRewardRow, type Tables } from "../../src/tables";

const {
	Coin,
	Diamond,
	SlimeExp: shard,
	RingChip: shavings,
	ToyChip: cogs,
	ToyCoin: token,
	MineCube: cube,
	MinePickax,
	MineDrill,
	MineBomb,
	RobCoin1: penny,
	RobCoin2: shilling,
	RobCoin3: crown,
} = ASSET_TYPE;

/** What it may be, how many, and how likely beside the others. */
type Chance = readonly [item: ASSET_TYPE, count: number, weight: number];

function oneOf(...chances: Chance[]): MineRewardRow {
	return { rewards: chances.map(([id, count, weight]) => ({ type: MINE_REWARD_TYPE.Asset, id, count, weight })) };
}

/** By kind of find. A find never disappoints, and one in ten makes you call somebody over. */
export default {
	// firecracker
	1: oneOf([MineBomb, 1, 9], [MineBomb, 3, 1]),
	// box: gear that suits the depth
	2: {
		rewards: [
			{ type: MINE_REWARD_TYPE.Gear, id: 0, count: 1, weight: 9 },
			{ type: MINE_REWARD_TYPE.Gear, id: 0, count: 5, weight: 1 },
		],
	},
	// bronze
	3: oneOf([penny, 150, 6], [cogs, 4, 4], [penny, 1500, 1]),
	// coins: for beginners, who still turn each one over; a lucky find must not decide their first hour
	4: oneOf([Coin, 1000, 9], [Coin, 3000, 1]),
	// drill
	5: oneOf([MineDrill, 1, 9], [MineDrill, 2, 1]),
	// experience
	6: oneOf([shard, 1, 6], [shard, 2, 3], [shard, 5, 1]),
	// diamonds
	7: oneOf([Diamond, 25, 6], [Diamond, 40, 3], [Diamond, 150, 1]),
	// gold
	8: oneOf([crown, 20, 6], [token, 2, 4], [crown, 150, 1]),
	// pickaxes
	9: oneOf([MinePickax, 4, 9], [MinePickax, 12, 1]),
	// silver
	10: oneOf([shilling, 60, 6], [shavings, 8, 4], [shilling, 500, 1]),
	// wax cubes: loose, and in cages of bronze, gold and silver
	11: oneOf([cube, 4, 9], [cube, 15, 1]),
	12: oneOf([cube, 9, 9], [cube, 30, 1]),
	13: oneOf([cube, 40, 9], [cube, 150, 1]),
	14: oneOf([cube, 20, 9], [cube, 75, 1]),
} satisfies Tables["mineReward"];
