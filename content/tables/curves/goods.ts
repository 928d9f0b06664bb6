import type { ASSET_TYPE } from "../../../src/core";
import type { RankShopRow } from "../../../src/tables";
import { type Entry, gear, partners, skillCards } from "../../world";

/** A thing on offer: what, how many, for how much, and how often it turns up. */
export type Good = readonly [item: ASSET_TYPE | number, count: number, price: number, weight: number];

/** A card by its key. */
export function card(key: string): number {
	const all: readonly Entry[] = [...gear, ...partners, ...skillCards];
	return all.find((entry) => entry.key === key)!.id;
}

/** The goods of a shop, by the places where they may lie. */
export function goodsTable(
	shelves: readonly (readonly [places: readonly number[], goods: readonly Good[]])[],
): Readonly<Record<number, RankShopRow>> {
	const rows = shelves.flatMap(([places, goods]) =>
		goods.map(([item, count, price, weight]) => ({
			rankShopPos: places,
			rankShopId: item,
			rankShopNum: count,
			rankShopCost: price,
			rankShopWeight: weight,
		})),
	);
	return Object.fromEntries(rows.map((row, index) => [index + 1, { id: index + 1, ...row }]));
}
