import type { Sound } from "./kit/sound";
import { bell, clink } from "./kit/voices";

/** A hand bell, rung once. */
export default {
	length: 0.55,
	loudness: 0.42,
	room: 0.2,
	tones: [bell("C6", { length: 0.5 }), ...clink(2510, { length: 0.3, volume: 0.22 })],
} satisfies Sound;
