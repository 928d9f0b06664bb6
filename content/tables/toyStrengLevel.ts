/*
 * Lists attack, health and chip cost for each strengthen level of a toy.
 */
import type { Tables } from "../../src/tables";
import { eachLevel, rounded } from "./curves/curve";
import { toyAttack, toyChips, toyHealth, toyQualities } from "./curves/toys";

/**
 * All qualities share one table, so it must reach the largest `maxLevel` among them.
 */
const top = Math.max(...toyQualities.map(({ maxLevel }) => maxLevel));

export default eachLevel(1, top, (level) => ({
	atkUp: rounded(toyAttack(level), 2),
	hpUp: rounded(toyHealth(level), 2),
	costNum: Math.round(rounded(toyChips(level), 2)),
})) satisfies Tables["toyStrengLevel"];
