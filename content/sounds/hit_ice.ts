import type { Sound } from "./kit/sound";
import { blip, burst } from "./kit/voices";

/** An icicle breaks, its pieces tinkle. */
export default {
	length: 0.26,
	loudness: 0.38,
	role: "common",
	tones: [
		burst([7500, 2500], { length: 0.05, volume: 0.8, above: 1500 }),
		...[2350, 3150, 2790, 3720].map((pitch, i) =>
			blip([pitch], { at: i * 0.032, length: 0.12, volume: 0.32 - i * 0.05 }),
		),
	],
} satisfies Sound;
