/*
 * Builds twelve bars, one for each row of HOLLOW, into a single list of tones that loops as music.
 * A row feeds a drone, eight crystal notes, two heartbeats and a whistled tune, all timed from the
 * start of its bar. The drips are scattered over the whole piece instead and keep to no beat.
 */
import { hertz, ring, type Sound, type Tone } from "./kit/sound";
import { bars, melody } from "./kit/tune";
import { blip, scatter, thump } from "./kit/voices";

/** Inside the hollow: crystals hum, water drips, and something large has a slow heart. */
const BEAT = 60 / 104;
const BAR = 4 * BEAT;

/**
 * A tune alternates notes and lengths in beats, "-" being a rest, and has to fill four beats: "- 2
 * B4 1 E5 1" is 2 + 1 + 1.
 */
const HOLLOW: readonly (readonly [drone: string, crystals: string, tune: string])[] = [
	["E2", "E4 B4 G4 B4", "- 2 B4 1 E5 1"],
	["E2", "E4 B4 A4 B4", "F5 1.5 E5 .5 B4 2"],
	["C2", "E4 C5 G4 C5", "- 1 G4 1 C5 1 E5 1"],
	["D2", "F#4 A4 D5 A4", "D5 2 A4 2"],
	["E2", "E4 B4 G4 B4", "- 2 E5 1 G5 1"],
	["F2", "F4 C5 A4 C5", "A5 1.5 G5 .5 F5 2"],
	["C2", "E4 C5 G4 C5", "E5 1 G5 1 C5 2"],
	["B1", "D#4 A4 F#4 B4", "D#5 2 B4 2"],
	["A1", "E4 A4 C5 A4", "C5 1 E5 1 A5 2"],
	["G1", "D4 B4 G4 B4", "B5 1.5 A5 .5 G5 2"],
	["F2", "F4 C5 A4 C5", "F5 1 A4 1 C5 2"],
	["B1", "D#4 A4 F#4 B4", "- 1 F#4 1 A4 1 D#5 1"],
];

const crystal = (note: string, at: number, volume: number, pan: number): Tone => ({
	wave: "sine",
	at,
	length: 1.6,
	pitch: 2 * hertz(note),
	pan,
	volume: ring(volume, 1.6),
	overtones: [0.04, 0.3, 0.02, 0.12],
});

/**
 * Two saws 0.4% apart drift against each other, about once in three seconds on E2. The 0.6 seconds
 * beyond the bar fade out while the next drone swells, so the bass leaves no gap.
 */
const drone = (note: string, at: number): Tone[] =>
	[1, 1.004].map((tuning, i) => ({
		wave: "saw",
		at,
		length: BAR + 0.6,
		pitch: hertz(note) * tuning,
		pan: i ? 0.5 : -0.5,
		lowPass: 420,
		volume: [
			[0, 0],
			[0.5, 0.22],
			[BAR, 0.2],
			[BAR + 0.6, 0],
		],
	}));

/** A whistle from somewhere deeper in. */
const voice = (note: string, at: number, length: number): Tone => ({
	wave: "triangle",
	at,
	length: length + 0.4,
	pitch: hertz(note),
	lowPass: 1600,
	pan: 0.1,
	volume: [
		[0, 0],
		[0.1, 0.3],
		[length, 0.2],
		[length + 0.4, 0],
	],
});

/**
 * The second, softer beat comes 0.36 of a beat later, about 0.21 seconds.
 */
const heart = (at: number): Tone[] =>
	[0, 0.36].map((late, i) => thump([90, 50], { at: at + late * BEAT, length: 0.35, volume: i ? 0.55 : 0.85 }));

export default {
	length: HOLLOW.length * BAR,
	loudness: 1.1,
	room: 0.8,
	role: "music",
	tones: [
		...bars(HOLLOW, BAR, ([low, crystals, tune], at) => [
			...drone(low, at),
			...[0, 2].flatMap((beat) => heart(at + beat * BEAT)),
			...[...crystals.split(" "), ...crystals.split(" ")].map((note, i) =>
				crystal(note, at + (i * BEAT) / 2, i % 4 ? 0.1 : 0.16, i % 2 ? 0.45 : -0.45),
			),
			...melody(tune, { beat: BEAT, at }, voice),
		]),
		...scatter(14, HOLLOW.length * BAR - 1, (at, chance) => ({
			...blip([900 + 700 * chance, 1500 + 900 * chance], { at, length: 0.09, volume: 0.16 }),
			pan: chance * 2 - 1,
		})),
	],
} satisfies Sound;
