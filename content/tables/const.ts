import type { Tables } from "../../src/tables";
import { firstQuest, questId } from "./quests/place";

export default {
	/** Draws that lift a summon pool to its next level: the first on the first day, the last after half a year. */
	SUMMON_LVUP_COUNTS: [30, 60, 120, 240, 450, 800, 1400, 2400, 4000],
	CHAIN_QUEST_DEFAULT_ID: firstQuest,
	/** Up to this quest a finger points at what the quest bar asks for. */
	GUIDE_END: questId("level 83"),
} satisfies Tables["const"];
