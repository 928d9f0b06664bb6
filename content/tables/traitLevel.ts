import type { Tables } from "../../src/tables";

/** Chance of each grade in millionths, from F to SS: one in ten is worth a second look, one in a thousand a dance. */
const rates = [420_000, 270_000, 160_000, 90_000, 40_000, 15_000, 4_000, 1_000];

export default Object.fromEntries(
	rates.map((rate, index) => [index + 1, { quality: index + 1, rate }]),
) satisfies Tables["traitLevel"];
