import { hertz, type Sound } from "./kit/sound";
import { glide } from "./kit/voices";

/** Notes with their beginning and length. */
const call = [
	["C5", 0, 0.09],
	["F5", 0.1, 0.09],
	["A5", 0.2, 0.09],
	["C6", 0.3, 0.3],
] as const;

/** A tiny trumpet sounds the charge. */
export default {
	length: 0.66,
	loudness: 0.46,
	room: 0.2,
	role: "common",
	tones: call.map(([note, at, length]) => ({
		wave: "saw",
		at,
		length,
		pitch: glide([hertz(note) * 0.97, hertz(note), hertz(note)], length * 0.4),
		volume: glide([0, 0.8, 0.62, 0.55, 0.4, 0], length),
		lowPass: glide([900, 2700, 2200, 1500], length),
	})),
} satisfies Sound;
