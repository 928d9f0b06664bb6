import type { Tables } from "../../src/tables";

/** Trait points for a re-roll, by number of locked slots. The ten that everybody starts with pay for the first one. */
export default {
	0: { cost: 10 },
	1: { cost: 15 },
	2: { cost: 25 },
	3: { cost: 45 },
	// Four that fit together are there soon; after that, points are for polishing the fifth.
	4: { cost: 25 },
} satisfies Tables["traitCost"];
