import { hertz, type Sound } from "./kit/sound";
import { bell } from "./kit/voices";

/** A warm chord that opens like a lantern's shutter. */
export default {
	length: 0.5,
	loudness: 0.42,
	room: 0.25,
	role: "common",
	tones: [
		...["F4", "C5", "A5"].map((note, i) => ({
			wave: "sine" as const,
			at: i * 0.02,
			length: 0.44,
			pitch: hertz(note),
			volume: [
				[0, 0],
				[0.13, 0.7 - i * 0.12],
				[0.24, 0.4 - i * 0.06],
				[0.44, 0],
			] as const,
			overtones: [0.25, 0.12],
		})),
		bell("F6", { at: 0.12, length: 0.28, volume: 0.2 }),
	],
} satisfies Sound;
