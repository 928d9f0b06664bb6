/*
 * Turns the sixteen rows of MARCH into a loop of about 28 seconds. In each bar the bass repeats
 * its note in eighths, the strings answer between the beats, and the horn plays the tune with the
 * box an octave above it. The drums follow the index of the bar instead of the row, so their
 * pattern runs in groups of four bars.
 */
import { hertz, ring, type Sound, type Tone } from "./kit/sound";
import { bars, melody } from "./kit/tune";
import { burst, thump } from "./kit/voices";

/** Behind the doors of the dungeons: the walk through town has become a march in minor, with drums that press on. */
const BEAT = 60 / 138;
const BAR = 4 * BEAT;

/** Bass, the chord above it, and the tune. */
const MARCH: readonly (readonly [bass: string, chord: string, tune: string])[] = [
	["D2", "D4 F4 A4", "D5 1 A4 .5 D5 .5 F5 1 E5 1"],
	["D2", "D4 F4 A4", "D5 1.5 C5 .5 A4 2"],
	["Bb1", "D4 F4 Bb4", "Bb4 1 D5 .5 F5 .5 A5 1 G5 1"],
	["C2", "E4 G4 C5", "E5 1 C5 1 G5 2"],
	["D2", "D4 F4 A4", "F5 1 D5 .5 F5 .5 A5 1 G5 1"],
	["Bb1", "D4 F4 Bb4", "F5 1.5 E5 .5 D5 2"],
	["G1", "D4 G4 Bb4", "G5 1 F5 .5 E5 .5 D5 1 Bb4 1"],
	["A1", "C#4 E4 A4", "C#5 1 E5 1 A5 2"],
	["F2", "C4 F4 A4", "A5 1.5 G5 .5 F5 1 C5 1"],
	["C2", "E4 G4 C5", "E5 1 G5 1 C6 2"],
	["D2", "D4 F4 A4", "A5 1.5 F5 .5 D5 1 F5 1"],
	["A1", "C4 E4 A4", "E5 1 C5 1 A4 2"],
	["Bb1", "D4 F4 Bb4", "Bb4 .5 D5 .5 F5 .5 Bb5 .5 A5 1 G5 1"],
	["F2", "C4 F4 A4", "F5 1 A5 1 C6 2"],
	["G1", "D4 G4 Bb4", "Bb5 1 A5 1 G5 1 D5 1"],
	["A1", "C#4 E4 A4", "E5 1 C#5 1 A4 2"],
];

/**
 * It starts a little above silence for a firm attack, while the filter opens within 0.07 seconds
 * and then closes slowly. Notes must last longer than 0.1 seconds, or the points of the volume
 * curve fall out of order.
 */
const horn = (note: string, at: number, length: number): Tone => ({
	wave: "saw",
	at,
	length: length * 0.92,
	pitch: hertz(note),
	pan: 0.1,
	volume: [
		[0, 0.05],
		[0.05, 0.2],
		[length * 0.5, 0.14],
		[length * 0.92, 0],
	],
	lowPass: [
		[0, 900],
		[0.07, 2300],
		[length, 1300],
	],
});

/** The music box of the town, far above. */
const box = (note: string, at: number): Tone => ({
	wave: "sine",
	at,
	length: 0.9,
	pitch: 2 * hertz(note),
	pan: -0.3,
	volume: ring(0.09, 0.9),
	overtones: [0.1, 0.2],
});

/**
 * Just short of half a beat, so that the eight equal notes of a bar stay separate.
 */
const bassNote = (note: string, at: number): Tone => ({
	wave: "triangle",
	at,
	length: BEAT * 0.48,
	pitch: hertz(note),
	volume: ring(0.3, BEAT * 0.5),
	overtones: [0.5, 0.3, 0.15],
	lowPass: 1400,
});

const strings = (note: string, at: number, pan: number): Tone => ({
	wave: "saw",
	at,
	length: BEAT * 0.4,
	pitch: hertz(note),
	pan,
	volume: ring(0.1, BEAT * 0.42),
	lowPass: 1500,
});

const big = (at: number, volume: number): Tone[] => [
	thump([210, 120], { at, length: 0.4, volume }),
	burst([1200, 200], { at, length: 0.07, volume: volume * 0.3 }),
];
const small = (at: number, volume: number): Tone[] => [
	thump([230, 170], { at, length: 0.12, volume: volume * 0.7 }),
	burst([5200, 2200], { at, length: 0.13, volume: volume * 0.55, above: 900 }),
];

/**
 * Every fourth bar (index 3, 7, 11, 15) ends in a roll of four strokes that swells from 0.42 to
 * 0.6 and leads into the next group, or from the last bar back to the start of the loop. Other
 * bars have a single stroke there, at 0.42.
 */
function drums(start: number, index: number): Tone[] {
	const time = (beat: number) => start + beat * BEAT;
	const roll = index % 4 === 3 ? [3, 3.25, 3.5, 3.75] : [3];
	return [
		...[0, 1.5, 2].flatMap((beat) => big(time(beat), beat ? 0.6 : 0.85)),
		...small(time(1), 0.5),
		...roll.flatMap((beat, i) => small(time(beat), 0.42 + i * 0.06)),
	];
}

export default {
	length: MARCH.length * BAR,
	loudness: 1.1,
	room: 0.35,
	role: "music",
	tones: bars(MARCH, BAR, ([bass, chord, tune], at, index) => [
		...Array.from({ length: 8 }, (_, i) => bassNote(bass, at + (i * BEAT) / 2)),
		...[0.5, 1.5, 2.5, 3.5].flatMap((beat) =>
			chord.split(" ").map((note, i) => strings(note, at + beat * BEAT, [-0.5, 0, 0.5][i])),
		),
		...melody(tune, { beat: BEAT, at }, (note, time, length) => [horn(note, time, length), box(note, time)]),
		...drums(at, index),
	]),
} satisfies Sound;
