import type { Sound } from "./kit/sound";
import { burst, glide } from "./kit/voices";

/** One turn of the great corkscrew through a row of stone. Seven follow each other closely. */
export default {
	length: 0.2,
	loudness: 0.42,
	tones: [
		{
			wave: "saw",
			length: 0.19,
			pitch: glide([150, 210, 180], 0.19),
			volume: glide([0, 0.7, 0.3, 0.7, 0.3, 0.6, 0.2, 0], 0.19),
			lowPass: 1300,
		},
		burst([3200, 1400], { length: 0.15, volume: 0.7, above: 450 }),
	],
} satisfies Sound;
