import type { Sound } from "./kit/sound";
import { burst, scatter, thump } from "./kit/voices";

/** One clap, close by. */
export default {
	length: 0.95,
	loudness: 0.68,
	room: 0.35,
	role: "common",
	tones: [
		...scatter(5, 0.07, (at) => burst([8500, 2000], { at, length: 0.05, volume: 0.8, above: 700 })),
		burst([2800, 700, 300], { at: 0.05, length: 0.8, volume: 0.9, above: 90 }),
		thump([160, 70], { at: 0.04, length: 0.55, volume: 0.8 }),
	],
} satisfies Sound;
