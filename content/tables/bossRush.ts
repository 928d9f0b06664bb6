import type { Tables } from "../../src/tables";
import { enemies } from "../world";
import { rounded } from "./curves/curve";

/**
 * All lords of the campaign in a row, within one minute. The first ones fall in passing, the last two take a third of the
 * time; together they are as tough as the golden pig of the same difficulty.
 */
const shares = [0.07, 0.08, 0.1, 0.12, 0.14, 0.16, 0.19, 0.24];

export default enemies
	.filter(({ role }) => role === "boss")
	.map(({ id }, wave) => ({
		enemy: id,
		multiAttack: rounded(0.5 + 0.1 * wave),
		multiHP: shares[wave],
	})) satisfies Tables["bossRush"];
