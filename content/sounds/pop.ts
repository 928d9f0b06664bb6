import type { Sound } from "./kit/sound";
import { blip, burst } from "./kit/voices";

/** A cork leaves its bottle. */
export default {
	length: 0.12,
	loudness: 0.42,
	role: "common",
	tones: [
		blip([310, 820, 980], { length: 0.09 }),
		burst([3200], { at: 0.004, length: 0.02, volume: 0.45, above: 500 }),
	],
} satisfies Sound;
