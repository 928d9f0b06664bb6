/*
 * Layers three rising bells with a higher C6 and a hiss that enter while the third still rings.
 */
import { hertz, ring, type Sound } from "./kit/sound";

/** Three bells up and a sparkle: something new is open. */
const bells = (["C5", "F5", "A5"] as const).map((note, i) => ({
	wave: "sine" as const,
	at: i * 0.11,
	length: 0.9 - i * 0.1,
	pitch: hertz(note),
	volume: ring(0.8, 0.9 - i * 0.1),
	overtones: [0.35, 0.12, 0.05],
}));

/**
 * Later bells are shorter, so all three end close together, at 0.9, 0.91 and 0.92 seconds; the C6
 * ends last, at 0.94.
 */
export default {
	length: 1.15,
	loudness: 0.62,
	room: 0.3,
	tones: [
		...bells,
		{ wave: "sine", at: 0.34, length: 0.6, pitch: hertz("C6"), volume: ring(0.4, 0.6), overtones: [0.2] },
		{ wave: "noise", at: 0.3, length: 0.4, volume: ring(0.12, 0.4), highPass: 5200 },
	],
} satisfies Sound;
