import type { PropLevelRow, Tables } from "../../src/tables";
import { amount, type Curve, eachLevel, through } from "./curves/curve";

/**
 * Coins from each level to the next, up to level 100. From there on the game goes on by itself with a steady rise per
 * level, so each price ends just below the figure that it starts with.
 */
const prices: Readonly<Record<keyof PropLevelRow, Curve>> = {
	ATK: through({ 1: 5, 10: 14, 30: 45, 60: 95, 100: 154 }),
	HP: through({ 1: 4, 10: 10, 30: 30, 60: 62, 100: 99 }),
	"HP Recovery": through({ 1: 5, 10: 12, 30: 32, 60: 63, 100: 99 }),
	ASPD: through({ 1: 40, 50: 650, 100: 6290 }),
	"Critical Hit Chance": through({ 1: 40, 50: 650, 100: 6290 }),
	"Critical Hit Damage": through({ 1: 6, 10: 14, 30: 32, 60: 54, 100: 76 }),
	"Double Shot": through({ 1: 4000, 50: 100000, 100: 995000 }),
	"Triple Shot": through({ 1: 2e9, 50: 2e11, 100: 1.55e13 }),
};

export default eachLevel(
	1,
	100,
	(level) =>
		Object.fromEntries(
			Object.entries(prices).map(([stat, price]) => [stat, amount(Math.round(price(level)))]),
		) as PropLevelRow,
) satisfies Tables["propLevel"];
