/*
 * Layers soft thumps and fainter noise bursts, both scattered over the first second, under four
 * short cheers set at fixed times and pitches.
 */
import type { Sound, Tone } from "./kit/sound";
import { burst, glide, scatter, thump } from "./kit/voices";

/** "Hey!" from a very small throat. */
const cheer = (at: number, pitch: number): Tone => ({
	wave: "triangle",
	at,
	length: 0.24,
	pitch: glide([pitch * 0.8, pitch * 1.15, pitch * 1.1, pitch * 0.85], 0.24),
	volume: glide([0, 0.3, 0.26, 0.1, 0], 0.24),
	overtones: [0.5, 0.4, 0.15],
	lowPass: glide([900, 2600, 1300], 0.24),
});

/** Many tiny feet run past, cheering. */
export default {
	length: 1.15,
	loudness: 0.5,
	room: 0.1,
	role: "common",
	tones: [
		...scatter(30, 1, (at, chance) => {
			// The sine lets the steps swell from about 0.37 of their strength at the start to all
			// of it at 0.38 seconds, then fade out by 0.88; the cap at 1 keeps later volumes from
			// turning negative.
			const volume = Math.sin(Math.PI * Math.min(1, at + 0.12)) * (0.5 + chance * 0.4);
			return thump([380 + chance * 190, 210], { at, length: 0.07, volume });
		}),
		...scatter(15, 1, (at, chance) => burst([2200], { at, length: 0.03, volume: 0.12 + chance * 0.14, above: 500 })),
		cheer(0.12, 620),
		cheer(0.42, 780),
		cheer(0.5, 560),
		cheer(0.74, 700),
	],
} satisfies Sound;
