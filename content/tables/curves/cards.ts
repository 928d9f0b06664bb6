import type { CardLevelRow, Tables } from "../../../src/tables";
import { eachLevel, rounded } from "./curve";

const cardLevels = 20;

/** Copies that a card takes from this level to the next. Rare cards are content with fewer. */
function copies(quality: number, level: number): number {
	if (level === cardLevels) return 0;
	const modesty = [1, 1, 1, 0.9, 0.8, 0.7, 0.6][quality - 1];
	return Math.ceil(0.85 * modesty * level);
}

interface Collection {
	/** Percent that an owned card of each quality gives at level 1. */
	readonly owned: readonly number[];
	/** Each further level adds this share of level 1. */
	readonly growth: number;
}

/** The levels of a kind of cards, by quality. */
export function cardLevelTable({ owned, growth }: Collection): Tables["skillLevel"] {
	return Object.fromEntries(
		owned.map((first, index) => [
			index + 1,
			eachLevel(
				1,
				cardLevels,
				(level): CardLevelRow => ({
					cost: copies(index + 1, level),
					owned: rounded(first * (1 + growth * (level - 1))),
				}),
			),
		]),
	);
}
