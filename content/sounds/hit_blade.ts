import type { Sound } from "./kit/sound";
import { burst, clink, thump } from "./kit/voices";

/** Metal on cloth. */
export default {
	length: 0.15,
	loudness: 0.4,
	role: "common",
	tones: [
		burst([6500, 1600], { length: 0.06, volume: 0.8, above: 600 }),
		thump([240, 130], { length: 0.11, volume: 0.6 }),
		...clink(1950, { length: 0.1, volume: 0.14 }),
	],
} satisfies Sound;
