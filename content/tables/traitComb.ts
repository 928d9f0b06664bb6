import type { Tables, TraitComboRow } from "../../src/tables";
import { byId } from "./curves/curve";

/** Slots that a step takes. Two come by themselves, three take patience, five are a boast. */
const steps = [2, 3, 5];

/** Percent at each step, by kind: wick, wax, oil, tinder, glass. */
const bonuses = [
	[5, 15, 60],
	[8, 25, 100],
	[5, 15, 60],
	[10, 35, 150],
	[8, 25, 100],
];

export default byId(
	bonuses.flatMap((values, index): TraitComboRow[] =>
		values.map((value, step) => ({ id: index * steps.length + step + 1, kind: index + 1, count: steps[step], value })),
	),
) satisfies Tables["traitComb"];
