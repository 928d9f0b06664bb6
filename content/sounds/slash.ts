import type { Sound } from "./kit/sound";
import { blip, whoosh } from "./kit/voices";

/** A blade through the air, with a hint of steel. */
export default {
	length: 0.17,
	loudness: 0.34,
	role: "common",
	tones: [
		whoosh([1800, 6500, 2200], { length: 0.16, above: 900, peak: 0.35 }),
		blip([2300, 3100], { at: 0.03, length: 0.11, volume: 0.05 }),
	],
} satisfies Sound;
