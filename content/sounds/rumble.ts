import type { Sound } from "./kit/sound";
import { burst, glide, scatter } from "./kit/voices";

/** The earth shakes, stones knock together. */
export default {
	length: 0.72,
	loudness: 0.55,
	role: "common",
	tones: [
		{
			wave: "noise",
			length: 0.7,
			volume: glide([0, 1, 0.45, 1, 0.4, 0.85, 0.35, 0.6, 0.2, 0], 0.7),
			lowPass: 420,
			highPass: 70,
		},
		...scatter(8, 0.55, (at, chance) =>
			burst([1100 + chance * 700], { at, length: 0.04, volume: 0.16 + chance * 0.16, above: 300 }),
		),
	],
} satisfies Sound;
