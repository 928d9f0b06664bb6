import type { Sound } from "./kit/sound";
import { bell, burst, thump, whoosh } from "./kit/voices";

/** Two heavy steps, a rush of air, and a gong: somebody large blocks the road. */
export default {
	length: 1.3,
	loudness: 0.8,
	room: 0.3,
	tones: [
		thump([150, 62], { length: 0.3, volume: 0.7 }),
		thump([150, 58], { at: 0.22, length: 0.3, volume: 0.8 }),
		whoosh([600, 2600], { at: 0.26, length: 0.22, volume: 0.5 }),
		thump([190, 70, 48], { at: 0.46, length: 0.7 }),
		burst([5200, 900], { at: 0.46, length: 0.2, volume: 0.7, above: 120 }),
		...["D3", "A3", "Eb4"].map((note) => bell(note, { at: 0.46, length: 0.8, volume: 0.35 })),
	],
} satisfies Sound;
