import { ASSET_TYPE } from "../../src/core";
import type { RouletteRow, Tables } from "../../src/tables";

const {
	Diamond,
	SlimeExp: shard,
	GoldRushKey: piggykey,
	ToyCoin: token,
	ToyChip: cogs,
	MinePickax: pickaxe,
} = ASSET_TYPE;

/** The places in their order: item, amount, and the chance in percent. Great and small stand side by side, so that it is never a far miss. */
const places: readonly (readonly [item: ASSET_TYPE, count: number, chance: number])[] = [
	[Diamond, 1000, 1],
	[shard, 2, 16],
	[Diamond, 50, 20],
	[piggykey, 1, 6],
	[cogs, 10, 14],
	[Diamond, 200, 6],
	[pickaxe, 8, 15],
	[Diamond, 100, 12],
	[token, 5, 10],
];

export default places.map(
	([asset, count, widget], index): RouletteRow => ({ id: index + 1, widget, asset, count }),
) satisfies Tables["roulette"];
