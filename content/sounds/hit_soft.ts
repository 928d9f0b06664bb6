import type { Sound } from "./kit/sound";
import { burst, thump } from "./kit/voices";

/** A thud on a cushion. */
export default {
	length: 0.16,
	loudness: 0.4,
	role: "common",
	tones: [thump([250, 120, 95], { length: 0.15 }), burst([1500, 400], { length: 0.08, volume: 0.8, above: 120 })],
} satisfies Sound;
