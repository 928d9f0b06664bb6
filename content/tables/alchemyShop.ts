import { ASSET_TYPE } from "../../src/core";
import type { Tables } from "../../src/tables";
import { card, goodsTable } from "./curves/goods";

const {
	Diamond,
	SlimeExp,
	BossRushKey,
	GoldRushKey,
	CaveRushKey,
	DwarvenKing,
	AllKey,
	Sp,
	Tailt,
	Fork,
	ToyCoin,
	ToyChip,
	MineCube,
	MinePickax,
	MineDrill,
	MineBomb,
} = ASSET_TYPE;
/** Hours of coins, and of takings. */
const purse = 5001;
const sack = 5002;
const satchel = 5011;

/**
 * Prices in glow tincture. Some hundred drops a day are free, and a hero takes thirty, so everything here is weighed
 * against a hero that is a little less finished.
 */
export default goodsTable([
	[
		[1, 2, 3, 4],
		[
			[AllKey, 1, 90, 4],
			[BossRushKey, 1, 45, 8],
			[GoldRushKey, 1, 15, 8],
			[CaveRushKey, 1, 20, 8],
			[DwarvenKing, 1, 20, 8],
			[purse, 1, 8, 10],
			[sack, 1, 20, 6],
			[satchel, 1, 10, 8],
		],
	],
	[
		[3, 4, 5, 6, 7, 8],
		[
			[Diamond, 100, 15, 8],
			[SlimeExp, 4, 12, 10],
			[MineCube, 20, 12, 10],
			[Fork, 25, 15, 10],
			[Sp, 2, 15, 6],
			[Tailt, 25, 10, 8],
			[ToyCoin, 3, 20, 6],
			[ToyChip, 15, 12, 8],
		],
	],
	[
		[7, 8, 9, 10, 11, 12],
		[
			[MinePickax, 15, 8, 4],
			[MineDrill, 1, 6, 4],
			[MineBomb, 1, 6, 4],
			[Diamond, 50, 9, 3],
			[SlimeExp, 2, 7, 3],
			[MineCube, 8, 6, 3],
			[card("stomp"), 10, 10, 8],
			[card("badger"), 10, 10, 8],
			[card("arrows"), 8, 12, 8],
			[card("hedgehog"), 8, 12, 8],
			[card("hatchet"), 8, 12, 8],
			[card("leather"), 8, 12, 8],
			[card("piggyback"), 5, 15, 7],
			[card("baker"), 5, 15, 7],
			[card("icicle"), 5, 15, 7],
			[card("frostcloak"), 5, 15, 7],
			[card("rocks"), 3, 25, 5],
			[card("owl"), 3, 25, 5],
			[card("moonsickle"), 3, 25, 5],
			[card("mothrobe"), 3, 25, 5],
			[card("firefield"), 1, 40, 3],
			[card("jelly"), 1, 40, 3],
			[card("stagaxe"), 1, 40, 3],
			[card("antlermail"), 1, 40, 3],
		],
	],
]) satisfies Tables["alchemyShop"];
