import { ring, type Sound } from "./kit/sound";

/** A soft wooden tick with a little drop in it. */
export default {
	length: 0.14,
	loudness: 0.36,
	tones: [
		{
			wave: "sine",
			length: 0.12,
			pitch: [
				[0, 980],
				[0.03, 620],
				[0.12, 560],
			],
			volume: ring(1, 0.12),
			overtones: [0.25, 0.08],
		},
		{ wave: "noise", length: 0.02, volume: ring(0.35, 0.02), lowPass: 4200, highPass: 900 },
	],
} satisfies Sound;
