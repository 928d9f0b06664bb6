import type { Sound } from "./kit/sound";
import { bells, blip, scatter } from "./kit/voices";

/** Something glitters in the dirt. */
export default {
	length: 0.5,
	loudness: 0.4,
	room: 0.15,
	tones: [
		...bells("F6 A6 C7", 0.055, { length: 0.34, volume: 0.7 }),
		...scatter(5, 0.3, (at, chance) =>
			blip([3200 + chance * 1800, 3600 + chance * 1800], { at: at + 0.08, length: 0.05, volume: 0.12 }),
		),
	],
} satisfies Sound;
