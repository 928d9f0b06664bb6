import type { Sound } from "./kit/sound";
import { blip, whoosh } from "./kit/voices";

/** "Pffoo": a puff through a pipe. */
export default {
	length: 0.2,
	loudness: 0.4,
	role: "common",
	tones: [
		whoosh([3200, 1500, 700], { length: 0.17, volume: 0.7, above: 400, peak: 0.12 }),
		blip([300, 560, 470, 340], { at: 0.02, length: 0.15, volume: 0.6 }),
	],
} satisfies Sound;
