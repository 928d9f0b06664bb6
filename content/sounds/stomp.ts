import type { Sound } from "./kit/sound";
import { blip, burst, thump } from "./kit/voices";

/** Something heavy and squashy lands. */
export default {
	length: 0.34,
	loudness: 0.58,
	role: "common",
	tones: [
		thump([200, 90, 70], { length: 0.3 }),
		burst([1700, 350], { length: 0.13, volume: 0.8, above: 80 }),
		blip([250, 430, 300], { at: 0.07, length: 0.13, volume: 0.25 }),
	],
} satisfies Sound;
