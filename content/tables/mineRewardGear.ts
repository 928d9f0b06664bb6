import type { Tables } from "../../src/tables";

/** Weights of gear of quality 1, 2, … in a box, down to so many metres. What was lost long ago was made with care. */
export default {
	70: { widget: [60, 32, 8] },
	140: { widget: [40, 38, 18, 4] },
	280: { widget: [20, 40, 28, 11, 1] },
	560: { widget: [0, 35, 38, 21, 6] },
	1050: { widget: [0, 15, 40, 32, 12, 1] },
	2100: { widget: [0, 0, 35, 40, 21, 4] },
} satisfies Tables["mineRewardGear"];
