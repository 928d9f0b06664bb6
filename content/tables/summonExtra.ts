import type { Tables } from "../../src/tables";

/** Draws with a promise, in millionths by quality: at least Rare, at least Epic, at least Legendary. */
export default {
	1: [0, 0, 780_000, 180_000, 35_000, 5_000, 0],
	2: [0, 0, 0, 850_000, 130_000, 19_000, 1_000],
	3: [0, 0, 0, 0, 880_000, 110_000, 10_000],
} satisfies Tables["summonExtra"];
