import type { Tables } from "../../src/tables";
import { qualityOdds } from "./curves/odds";

/** Gear, partners and skills of quality 1 to 7, in millionths: the first summons open what the last ones make common. */
export default qualityOdds({
	first: [700_000, 258_000, 40_000, 2_000, 0, 0, 0],
	last: [150_000, 250_000, 270_000, 200_000, 95_000, 30_000, 5_000],
}) satisfies Tables["summonWidget"];
