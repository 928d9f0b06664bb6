import type { Sound } from "./kit/sound";
import { bells, blip } from "./kit/voices";

/** A sparkling pop. */
export default {
	length: 0.22,
	loudness: 0.38,
	role: "common",
	tones: [
		blip([420, 1050], { length: 0.06, volume: 0.9 }),
		...bells("A6 D7", 0.04, { at: 0.035, length: 0.14, volume: 0.35 }),
	],
} satisfies Sound;
