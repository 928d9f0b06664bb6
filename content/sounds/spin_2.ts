import type { Sound } from "./kit/sound";
import { bells, blip } from "./kit/voices";

/** The wheel stands, and it is a prize. */
export default {
	length: 0.95,
	loudness: 0.62,
	room: 0.3,
	tones: [
		blip([700, 520], { length: 0.06, volume: 0.6 }),
		...bells("C5 F5 A5 C6", 0.075, { at: 0.06, length: 0.5, volume: 0.7 }),
		...bells("F6 A6 F6 A6", 0.09, { at: 0.36, length: 0.3, volume: 0.2 }),
	],
} satisfies Sound;
