import { ASSET_TYPE } from "../../src/core";
import type { Tables } from "../../src/tables";
import { card, goodsTable } from "./curves/goods";

const {
	Diamond,
	SlimeExp,
	AllKey,
	Sp,
	Tailt,
	Fork,
	ToyCoin,
	AlchemyCoin,
	RingChip,
	ToyChip,
	Break_SP,
	SlimeBreakExp,
	MinePickax,
	MineDrill,
	MineBomb,
} = ASSET_TYPE;
/** Hours of coins, and of takings. */
const sack = 5002;
const barrow = 5003;
const strongbox = 5012;

/** Prices in fair ribbons: who comes every day takes home some 1,000 a week, a winner three times as many. */
export default goodsTable([
	// The big prize hangs over the counter all week and is worth saving for.
	[
		[0],
		[
			[SlimeBreakExp, 10, 900, 10],
			[Break_SP, 20, 700, 10],
			[ToyCoin, 30, 800, 10],
		],
	],
	[
		[1, 2, 3, 4],
		[
			[Diamond, 300, 120, 10],
			[SlimeExp, 10, 80, 10],
			[Fork, 60, 90, 10],
			[Sp, 5, 100, 8],
			[Tailt, 50, 60, 10],
			[AlchemyCoin, 15, 100, 6],
			[RingChip, 40, 80, 8],
			[ToyChip, 30, 70, 8],
			[MinePickax, 30, 50, 10],
			[MineDrill, 3, 40, 6],
			[MineBomb, 3, 40, 6],
			[AllKey, 1, 150, 5],
			[sack, 1, 90, 8],
			[barrow, 1, 160, 5],
			[strongbox, 1, 110, 6],
		],
	],
	// Cards, of qualities that the player has seen; until then, useful things.
	[
		[5, 6, 7, 8],
		[
			[Diamond, 100, 45, 3],
			[SlimeExp, 5, 45, 3],
			[Fork, 25, 45, 3],
			[MinePickax, 20, 40, 3],
			[card("hammer"), 10, 60, 10],
			[card("rabbit"), 10, 60, 10],
			[card("thornblade"), 10, 60, 10],
			[card("mossmail"), 10, 60, 10],
			[card("bomb"), 5, 90, 8],
			[card("fox"), 5, 90, 8],
			[card("lampmace"), 5, 90, 8],
			[card("lampplate"), 5, 90, 8],
			[card("eye"), 3, 200, 6],
			[card("tinker"), 3, 200, 6],
			[card("clockblade"), 3, 200, 6],
			[card("clockmail"), 3, 200, 6],
			[card("blizzard"), 1, 300, 4],
			[card("golem"), 1, 300, 4],
			[card("starbreaker"), 1, 300, 4],
			[card("starmantle"), 1, 300, 4],
			[card("phoenix"), 1, 900, 2],
			[card("moonhare"), 1, 900, 2],
			[card("firstlight"), 1, 900, 2],
		],
	],
]) satisfies Tables["rankShop"];
