import { ring, type Sound } from "./kit/sound";

/** A coin drops in, a little bell answers. Held buttons play it many times a second, so it is short and soft. */
export default {
	length: 0.2,
	loudness: 0.32,
	tones: [
		{
			wave: "sine",
			length: 0.16,
			pitch: [
				[0, 698],
				[0.03, 1046],
				[0.16, 1050],
			],
			volume: ring(1, 0.16),
			overtones: [0.3, 0.1],
		},
		{ wave: "noise", length: 0.02, volume: ring(0.25, 0.02), highPass: 3000, lowPass: 9000 },
	],
} satisfies Sound;
