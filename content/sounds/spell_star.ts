import type { Sound } from "./kit/sound";
import { bells } from "./kit/voices";

/** Three notes of glass, upwards. */
export default {
	length: 0.42,
	loudness: 0.32,
	room: 0.2,
	role: "common",
	tones: [...bells("F5 A5 D6", 0.055, { length: 0.3 }), ...bells("F6 A6 D7", 0.055, { length: 0.2, volume: 0.22 })],
} satisfies Sound;
