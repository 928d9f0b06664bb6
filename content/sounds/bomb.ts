import type { Sound } from "./kit/sound";
import { burst, scatter, thump } from "./kit/voices";

/** Underground: a dull bang, and stones that roll. */
export default {
	length: 0.6,
	loudness: 0.58,
	room: 0.2,
	role: "common",
	tones: [
		thump([230, 90, 65], { length: 0.4 }),
		burst([3200, 600, 260], { length: 0.36, volume: 0.9, above: 70 }),
		...scatter(7, 0.3, (at, chance) =>
			burst([1900 - chance * 700], { at: at + 0.18, length: 0.045, volume: 0.3 - chance * 0.16, above: 350 }),
		),
	],
} satisfies Sound;
