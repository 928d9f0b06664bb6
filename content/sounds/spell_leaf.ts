import type { Sound } from "./kit/sound";
import { burst, glide, scatter } from "./kit/voices";

/** Leaves rustle, a twig creaks. */
export default {
	length: 0.36,
	loudness: 0.42,
	role: "common",
	tones: [
		...scatter(11, 0.28, (at, chance) =>
			burst([5200 - chance * 2000], { at, length: 0.05, volume: 0.5 + chance * 0.5, above: 1300 }),
		),
		{
			wave: "triangle",
			at: 0.04,
			length: 0.2,
			pitch: glide([260, 330, 300, 390], 0.2),
			volume: glide([0, 0.5, 0.15, 0.6, 0.1, 0.45, 0], 0.2),
			overtones: [0.4, 0.3],
			lowPass: 1800,
		},
	],
} satisfies Sound;
