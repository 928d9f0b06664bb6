import type { Tables } from "../../src/tables";

/** Weights of gear of quality 1, 2, … in a box, down to so many metres. What was lost long ago was made with care. */
export default {
	200: { widget: [60, 32, 8] },
	450: { widget: [40, 38, 18, 4] },
	900: { widget: [20, 40, 28, 11, 1] },
	1800: { widget: [0, 35, 38, 21, 6] },
	3500: { widget: [0, 15, 40, 32, 12, 1] },
	7000: { widget: [0, 0, 35, 40, 21, 4] },
} satisfies Tables["mineRewardGear"];
