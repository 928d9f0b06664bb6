import type { Sound } from "./kit/sound";
import { clink } from "./kit/voices";

/** A handful of coins lands on others, the last ones higher. */
export default {
	length: 0.55,
	loudness: 0.34,
	room: 0.1,
	tones: [1390, 1570, 1470, 1760, 1970].flatMap((pitch, i) =>
		clink(pitch, { at: i * 0.055, length: 0.26, volume: 0.55 + 0.08 * i }),
	),
} satisfies Sound;
