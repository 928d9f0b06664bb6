import type { Tables } from "../../src/tables";
import { relics } from "../world";
import { eachLevel, rounded, through } from "./curves/curve";

/** Forks for a find, by how many were found before. One cave pays for the first; the whole house takes two months. */
const price = through({ 0: 20, 7: 100, 15: 400, 27: 3500 });

const idOf = (key: string) => relics.find((relic) => relic.key === key)!.id;
/** Finds that are no accident: the story begins with a spark and ends with the last candle. */
const fixed: Readonly<Record<number, readonly number[]>> = {
	0: [idOf("tinderbox")],
	[relics.length - 1]: [idOf("lastcandle")],
};

export default eachLevel(0, relics.length - 1, (found) => ({
	cost: rounded(price(found), 2),
	relicId: fixed[found] ?? [],
})) satisfies Tables["relicCost"];
