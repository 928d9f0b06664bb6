import type { Tables } from "../../src/tables";
import { qualityOdds } from "./curves/odds";

/**
 * Toys of quality 2 to 6 by summon level, in millionths; the seventh is only ever made by hands, from two of the sixth.
 */
export default qualityOdds({
	first: [800_000, 180_000, 20_000, 0, 0, 0],
	last: [250_000, 330_000, 250_000, 130_000, 40_000, 0],
}) satisfies Tables["toySummon"];
