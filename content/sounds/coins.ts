import type { Sound } from "./kit/sound";
import { clink } from "./kit/voices";

/** A handful of coins lands on others, the last ones higher. */
export default {
	length: 0.55,
	loudness: 0.45,
	room: 0.1,
	tones: [1850, 2090, 1960, 2340, 2620].flatMap((pitch, i) =>
		clink(pitch, { at: i * 0.055, length: 0.26, volume: 0.55 + 0.08 * i }),
	),
} satisfies Sound;
