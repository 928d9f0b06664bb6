import type { Sound } from "./kit/sound";
import { burst, scatter, thump, whoosh } from "./kit/voices";

/** A flame catches and roars softly. */
export default {
	length: 0.46,
	loudness: 0.42,
	role: "common",
	tones: [
		whoosh([500, 2800, 1200, 500], { length: 0.44, above: 160, peak: 0.28 }),
		thump([150, 230, 120], { length: 0.32, volume: 0.25 }),
		...scatter(7, 0.36, (at, chance) =>
			burst([6000], { at: at + 0.05, length: 0.012, volume: 0.3 + chance * 0.3, above: 1800 }),
		),
	],
} satisfies Sound;
