import type { Sound } from "./kit/sound";
import { burst, thump } from "./kit/voices";

/** "Tss": something is singed. */
export default {
	length: 0.22,
	loudness: 0.38,
	role: "common",
	tones: [
		burst([7000, 3000], { length: 0.2, volume: 0.7, above: 1900 }),
		burst([1400, 500], { length: 0.09, volume: 0.7, above: 200 }),
		thump([260, 140], { length: 0.1, volume: 0.45 }),
	],
} satisfies Sound;
