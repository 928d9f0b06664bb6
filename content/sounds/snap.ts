import type { Sound } from "./kit/sound";
import { blip, burst, thump, whoosh } from "./kit/voices";

/** A plant's jaws: they open, and shut. */
export default {
	length: 0.24,
	loudness: 0.46,
	role: "common",
	tones: [
		whoosh([700, 1900], { length: 0.09, volume: 0.4, above: 300, peak: 0.8 }),
		burst([4200, 1200], { at: 0.085, length: 0.04, above: 400 }),
		blip([760, 420], { at: 0.085, length: 0.07, volume: 0.7 }),
		thump([240, 130], { at: 0.09, length: 0.13, volume: 0.7 }),
	],
} satisfies Sound;
