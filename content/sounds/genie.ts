import { hertz, type Sound } from "./kit/sound";
import { bells, glide, whoosh } from "./kit/voices";

/** Out of the lamp: smoke, a strange chord, a few sparks. */
export default {
	length: 0.95,
	loudness: 0.46,
	room: 0.4,
	role: "common",
	tones: [
		whoosh([600, 2600, 900], { length: 0.5, volume: 0.6, above: 300, peak: 0.4 }),
		...["D4", "A4", "F5", "B5"].map((note, i) => ({
			wave: "sine" as const,
			at: 0.1 + i * 0.05,
			length: 0.65,
			pitch: glide(
				[0.985, 1.005, 0.995, 1.005, 1].map((bend) => hertz(note) * bend),
				0.6,
			),
			volume: glide([0, 0.4, 0.32, 0.14, 0], 0.65),
			overtones: [0.2, 0.1],
		})),
		...bells("E6 G#6 B6", 0.07, { at: 0.36, length: 0.3, volume: 0.16 }),
	],
} satisfies Sound;
