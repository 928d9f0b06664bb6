import { ring, type Sound } from "./kit/sound";
import { glide, whoosh } from "./kit/voices";

/** The string of a little bow, and the arrow that leaves it. */
export default {
	length: 0.24,
	loudness: 0.42,
	role: "common",
	tones: [
		{
			wave: "triangle",
			length: 0.2,
			pitch: glide([355, 300, 318, 308, 311], 0.16),
			volume: ring(1, 0.2),
			overtones: [0.5, 0.35, 0.2],
			lowPass: glide([3800, 900], 0.14),
		},
		whoosh([2200, 4800, 2000], { at: 0.01, length: 0.13, volume: 0.35, above: 900, peak: 0.25 }),
	],
} satisfies Sound;
