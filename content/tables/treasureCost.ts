import { ASSET_TYPE } from "../../src/core";
import type { Pair, Tables } from "../../src/tables";
import { treasures } from "../world";
import { amount, rounded } from "./curves/curve";

const { RobCoin1: penny, RobCoin2: shilling, RobCoin3: crown } = ASSET_TYPE;

/** Pennies for the first treasure, which a lesson lets everybody buy. */
export const firstTreasure = 2500;
/** What a treasure of the first type costs, by its place on the shelf. */
const prices: readonly Readonly<Record<number, number>>[] = [
	{ [penny]: firstTreasure },
	{ [penny]: 80000, [shilling]: 5000 },
	{ [shilling]: 60000, [crown]: 4000 },
	{ [penny]: 3e6, [shilling]: 200000, [crown]: 40000 },
];
/** Each type is dearer than the one before it. */
const typeGrowth = 1.6;

/** "item|amount" for everything that so many times the price of a treasure comes to. */
export function priceOf(index: number, times = 1): readonly Pair[] {
	const type = treasures[index].type;
	return Object.entries(prices[index % 4]).map(
		([coin, price]): Pair => `${Number(coin)}|${amount(rounded(price * typeGrowth ** (type - 1) * times, 2))}`,
	);
}

export default Object.fromEntries(
	treasures.map(({ id }, index) => [id, { costNum: priceOf(index) }]),
) satisfies Tables["treasureCost"];
