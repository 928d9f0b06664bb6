/*
 * Gives each toy one row per quality, with ids counting up from the toy's own, so toy ids must
 * leave room for all qualities.
 */
import type { Tables, ToyRow } from "../../src/tables";
import { toys } from "../world";
import { byId } from "./curves/curve";
import { toyQualities } from "./curves/toys";

export default byId(
	toys.flatMap((toy): ToyRow[] =>
		toyQualities.map(({ quality, skillUp, maxLevel, mergeOf }, index) => ({
			id: toy.id + index,
			quality,
			icon: toy.key,
			name: toy.key,
			heroId: toy.hero,
			skillUp,
			maxStrengLevel: maxLevel,
			qualityUp: mergeOf,
		})),
	),
) satisfies Tables["toy"];
