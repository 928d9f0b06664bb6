import { ring, type Sound } from "./kit/sound";

/** A punch on a cushion and a small squeak: it hurts, but not much. */
export default {
	length: 0.26,
	loudness: 0.45,
	role: "common",
	tones: [
		{
			wave: "sine",
			length: 0.2,
			pitch: [
				[0, 330],
				[0.06, 190],
				[0.2, 130],
			],
			volume: ring(1, 0.2),
			overtones: [0.3],
		},
		{
			wave: "noise",
			length: 0.07,
			volume: ring(0.7, 0.07),
			lowPass: [
				[0, 3600],
				[0.07, 500],
			],
			highPass: 160,
		},
		{
			wave: "triangle",
			at: 0.03,
			length: 0.14,
			pitch: [
				[0, 620],
				[0.05, 780],
				[0.14, 430],
			],
			volume: ring(0.1, 0.14),
			lowPass: 2600,
		},
	],
} satisfies Sound;
