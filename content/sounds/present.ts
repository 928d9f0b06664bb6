import type { Sound } from "./kit/sound";
import { bells, burst, thump, whoosh } from "./kit/voices";

/** A lid flies open, and light comes out. */
export default {
	length: 1.2,
	loudness: 0.56,
	room: 0.3,
	tones: [
		thump([190, 110], { length: 0.14 }),
		burst([2600, 900], { length: 0.06, volume: 0.4 }),
		whoosh([1800, 7000], { at: 0.04, length: 0.5, volume: 0.16, above: 1200 }),
		...bells("F5 A5 C6 F6", 0.075, { at: 0.07, length: 0.75, volume: 0.6 }),
	],
} satisfies Sound;
