import { ASSET_TYPE } from "../../src/core";
import type { Tables } from "../../src/tables";
import { heroes } from "../world";

const { Diamond, SlimeExp: shard, ToyCoin: token, ToyChip: cogs, SlimeBreakExp: spore } = ASSET_TYPE;
const { SummonBox: box, SummonBoxBig: bigBox, SummonBoxSuper: hugeBox } = ASSET_TYPE;

const drummer = heroes.find(({ from }) => from === "challenge")!.id;

/** The boxes of the seven-day challenge. The drummer joins on the third day; the last box forgives two quests. */
export default {
	1: { number: 4, reward: [`${box}|1`] },
	2: { number: 8, reward: [`${shard}|10`, `${Diamond}|200`] },
	3: { number: 13, reward: [`${drummer}|1`] },
	4: { number: 18, reward: [`${bigBox}|1`] },
	5: { number: 23, reward: [`${token}|50`, `${cogs}|100`] },
	6: { number: 28, reward: [`${spore}|5`, `${shard}|30`, `${Diamond}|500`] },
	7: { number: 33, reward: [`${hugeBox}|1`, `${Diamond}|1000`] },
} satisfies Tables["extraReward"];
