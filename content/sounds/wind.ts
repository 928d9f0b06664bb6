import type { Sound } from "./kit/sound";
import { glide, whoosh } from "./kit/voices";

/** A gust that howls round the corner and throws snow. */
export default {
	length: 0.85,
	loudness: 0.42,
	room: 0.15,
	role: "common",
	tones: [
		whoosh([500, 1300, 800, 1500, 500], { length: 0.84, above: 260, peak: 0.45 }),
		whoosh([7000], { at: 0.1, length: 0.6, volume: 0.14, above: 3500, peak: 0.5 }),
		{
			wave: "sine",
			length: 0.8,
			pitch: glide([430, 640, 560, 760, 480], 0.8),
			volume: glide([0, 0.09, 0.05, 0.1, 0], 0.8),
		},
	],
} satisfies Sound;
