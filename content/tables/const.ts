import type { Tables } from "../../src/tables";

export default {
	/** Draws that lift a summon pool to its next level: the first on the first day, the last after half a year. */
	SUMMON_LVUP_COUNTS: [30, 60, 120, 240, 450, 800, 1400, 2400, 4000],
	/** Chain quests count from here, as unlock conditions do. */
	CHAIN_QUEST_DEFAULT_ID: 20001,
} satisfies Tables["const"];
