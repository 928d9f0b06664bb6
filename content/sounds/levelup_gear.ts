import type { Sound } from "./kit/sound";
import { bells, burst, clink, thump } from "./kit/voices";

/** A tap of the smith's hammer, and what was improved shines. */
export default {
	length: 0.5,
	loudness: 0.5,
	room: 0.2,
	tones: [
		...clink(1320, { length: 0.22, volume: 0.35 }),
		thump([300, 170], { length: 0.1, volume: 0.6 }),
		burst([5000, 1800], { length: 0.03, volume: 0.4, above: 800 }),
		...bells("F5 C6 F6", 0.06, { at: 0.07, length: 0.32, volume: 0.6 }),
	],
} satisfies Sound;
