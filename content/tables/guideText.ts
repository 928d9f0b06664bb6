import type { Tables } from "../../src/tables";

/** Stories in pages. */
export default {
	/** How it began. */
	1: { text: ["guide_story_1", "guide_story_2", "guide_story_3"] },
} satisfies Tables["guideText"];
