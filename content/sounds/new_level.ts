import type { Sound } from "./kit/sound";
import { bells, burst, thump } from "./kit/voices";

/** A little fanfare on bells, with a drum under its last note: on we go! */
export default {
	length: 1.1,
	loudness: 0.7,
	room: 0.25,
	tones: [
		...bells("C5 C5 F5 A5", 0.1, { length: 0.6, volume: 0.6 }),
		...bells("C6 C6 F6 A6", 0.1, { length: 0.6, volume: 0.3 }),
		thump([300, 170], { at: 0.3, length: 0.2, volume: 0.6 }),
		burst([6000, 3000], { at: 0.3, length: 0.25, volume: 0.2, above: 3000 }),
	],
} satisfies Sound;
