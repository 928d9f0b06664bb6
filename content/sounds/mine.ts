import type { Sound } from "./kit/sound";
import { burst, clink, scatter, thump } from "./kit/voices";

/** A pickaxe in the rock, and crumbs that fall. */
export default {
	length: 0.3,
	loudness: 0.46,
	tones: [
		...clink(1580, { length: 0.12, volume: 0.25 }),
		thump([280, 150], { length: 0.11, volume: 0.8 }),
		burst([5200, 1200], { length: 0.05, volume: 0.8, above: 500 }),
		...scatter(5, 0.18, (at, chance) =>
			burst([2800 - chance * 900], { at: at + 0.07, length: 0.03, volume: 0.28 - chance * 0.14, above: 600 }),
		),
	],
} satisfies Sound;
