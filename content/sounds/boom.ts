import type { Sound } from "./kit/sound";
import { blip, burst, thump } from "./kit/voices";

/** A round explosion that bounces once. */
export default {
	length: 0.62,
	loudness: 0.62,
	room: 0.15,
	role: "common",
	tones: [
		thump([210, 85, 60], { length: 0.5 }),
		burst([4200, 700, 250], { length: 0.45, volume: 0.9, above: 60 }),
		blip([240, 410, 280], { at: 0.09, length: 0.2, volume: 0.25 }),
	],
} satisfies Sound;
