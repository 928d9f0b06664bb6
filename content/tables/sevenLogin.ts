import { ASSET_TYPE } from "../../src/core";
import type { SevenLoginRow, Tables } from "../../src/tables";
import { card } from "./curves/goods";

const { Diamond, SlimeExp: shard, Fork, ToyCoin: token, MinePickax: pickaxe, MineBomb: firecracker } = ASSET_TYPE;

function gifts(...all: readonly (readonly [item: number, count: number])[]): SevenLoginRow {
	return { name: all.map(([item]) => item), count: all.map(([, count]) => count) };
}

/** Seven mornings. Each gives what the next day is about, and the last one brings a friend for life. */
export default {
	1: gifts([Diamond, 300]),
	2: gifts([shard, 10], [Diamond, 200]),
	3: gifts([pickaxe, 30], [firecracker, 3], [Diamond, 200]),
	4: gifts([token, 30], [Diamond, 200]),
	5: gifts([Fork, 60], [shard, 10]),
	6: gifts([Diamond, 500]),
	7: gifts([card("stag"), 1], [Diamond, 1000]),
} satisfies Tables["sevenLogin"];
