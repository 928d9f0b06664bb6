import type { Sound } from "./kit/sound";
import { burst, glide } from "./kit/voices";

/** It buzzes, rises and breaks into a shout. */
export default {
	length: 0.72,
	loudness: 0.5,
	room: 0.15,
	role: "common",
	tones: [
		...[1, 1.5].map((ratio) => ({
			wave: "saw" as const,
			length: 0.68,
			pitch: glide([110 * ratio, 140 * ratio, 200 * ratio, 330 * ratio, 350 * ratio, 290 * ratio], 0.68),
			volume: glide([0, 0.3, 0.45, 0.8, 0.7, 0], 0.68),
			lowPass: glide([400, 700, 1300, 2600, 1800, 700], 0.68),
		})),
		burst([4200, 900], { at: 0.38, length: 0.22, volume: 0.4, above: 500 }),
	],
} satisfies Sound;
