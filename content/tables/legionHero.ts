import { LegionHeroRingAddType } from "../../src/core";
import type { Tables } from "../../src/tables";
import { eachLevel } from "./curves/curve";

/** A long parade makes a better ring: worth it to raise heroes who never lead. */
const bonuses: Readonly<Record<number, readonly [LegionHeroRingAddType, number]>> = {
	3: [LegionHeroRingAddType.AddLevel, 2],
	5: [LegionHeroRingAddType.AddQuality, 1],
	8: [LegionHeroRingAddType.AddLevel, 5],
};

/** The captain and up to eight who march behind. */
export default eachLevel(1, 9, (size) => {
	const [ringAdd, ringAddNum] = bonuses[size] ?? [LegionHeroRingAddType.None, 0];
	return { id: size, ringAdd, ringAddNum };
}) satisfies Tables["legionHero"];
