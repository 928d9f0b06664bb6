import type { Sound } from "./kit/sound";
import { blip, whoosh } from "./kit/voices";

/** Something small leaves the hand. */
export default {
	length: 0.15,
	loudness: 0.32,
	role: "common",
	tones: [
		whoosh([900, 2600, 1000], { length: 0.14, above: 350, peak: 0.3 }),
		blip([330, 520], { length: 0.09, volume: 0.16 }),
	],
} satisfies Sound;
