import type { Sound } from "./kit/sound";
import { blip, burst } from "./kit/voices";

/** A splat, and two drops after it. */
export default {
	length: 0.28,
	loudness: 0.42,
	role: "common",
	tones: [
		burst([4200, 900], { length: 0.14, volume: 0.9, above: 350 }),
		blip([620, 260], { length: 0.08, volume: 0.6 }),
		blip([520, 1050], { at: 0.1, length: 0.06, volume: 0.4 }),
		blip([700, 1400], { at: 0.17, length: 0.05, volume: 0.25 }),
	],
} satisfies Sound;
