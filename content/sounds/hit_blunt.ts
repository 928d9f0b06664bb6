import type { Sound } from "./kit/sound";
import { blip, burst, thump } from "./kit/voices";

/** A knock on wood. */
export default {
	length: 0.14,
	loudness: 0.42,
	role: "common",
	tones: [
		blip([560, 430], { length: 0.08, volume: 0.8 }),
		blip([1180, 1050], { length: 0.04, volume: 0.25 }),
		thump([200, 120], { length: 0.12, volume: 0.7 }),
		burst([2600], { length: 0.015, volume: 0.4 }),
	],
} satisfies Sound;
