import type { Sound } from "./kit/sound";
import { bells, burst, scatter } from "./kit/voices";

/** Cold glitter, and frost that crackles. */
export default {
	length: 0.5,
	loudness: 0.42,
	room: 0.25,
	role: "common",
	tones: [
		...bells("D6 A6 F6 C7", 0.045, { length: 0.34, volume: 0.6 }),
		...scatter(9, 0.26, (at, chance) => burst([9000], { at, length: 0.014, volume: 0.25 + chance * 0.3, above: 3200 })),
	],
} satisfies Sound;
