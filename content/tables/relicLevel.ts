import type { Tables } from "../../src/tables";
import { eachLevel, rounded } from "./curves/curve";
import { topLevel } from "./relic";

/**
 * Forks from level 1 to 2, by type. A relic of the hearth wakes up after 190 forks, two days of caves; each floor above
 * asks for more than twice as much.
 */
const first = [3, 7, 13, 25, 45, 75, 120];

export default eachLevel(1, first.length, (type) =>
	eachLevel(1, topLevel(type) - 1, (level) => rounded(Math.round(first[type - 1] * level ** 1.2), 2)),
) satisfies Tables["relicLevel"];
