/*
 * Plays the sixteen bars of WALTZ twice over as one looping piece. Each row becomes a bar: tuba
 * and thump on the first beat, the chord and a rattle on the other two, and the pipe with the tune
 * above them. The index of the bar decides how full it sounds, so both rounds share the same
 * notes.
 */
import { hertz, ring, type Sound, type Tone } from "./kit/sound";
import { bars, melody } from "./kit/tune";
import { burst, thump } from "./kit/voices";

/** The organ of the merry-go-round: a waltz, a little out of breath. */
const BEAT = 60 / 168;
const BAR = 3 * BEAT;

/**
 * A tune has to fill three beats, as .5 + .5 + 1 + 1 does. A chord needs exactly three notes,
 * because there are three pan positions to hand out.
 */
const WALTZ: readonly (readonly [bass: string, chord: string, tune: string])[] = [
	["G2", "B3 D4 G4", "G4 .5 B4 .5 D5 1 D5 1"],
	["D3", "B3 D4 G4", "E5 .5 D5 .5 B4 2"],
	["D2", "C4 D4 F#4", "A4 .5 C5 .5 F#5 1 E5 1"],
	["A2", "C4 D4 F#4", "D5 2 - 1"],
	["D2", "C4 D4 F#4", "A4 .5 C5 .5 E5 1 E5 1"],
	["A2", "C4 D4 F#4", "F#5 .5 E5 .5 C5 2"],
	["G2", "B3 D4 G4", "B4 .5 D5 .5 G5 1 F#5 1"],
	["D3", "B3 D4 G4", "G5 2 - 1"],
	["C3", "C4 E4 G4", "E5 .5 G5 .5 C6 1 B5 1"],
	["G2", "C4 E4 G4", "A5 .5 G5 .5 E5 2"],
	["G2", "B3 D4 G4", "D5 .5 G5 .5 B5 1 A5 1"],
	["D3", "B3 D4 G4", "G5 2 - 1"],
	["A2", "C#4 E4 G4", "C#5 .5 E5 .5 A5 1 G5 1"],
	["D3", "C4 D4 F#4", "F#5 1 E5 1 D5 1"],
	["G2", "B3 D4 G4", "B4 .5 D5 .5 G5 1 D5 1"],
	["D2", "C4 D4 F#4", "F#4 1 A4 1 D5 1"],
];
/** Once alone, once with everybody. */
const ROUNDS = [...WALTZ, ...WALTZ];

/** A pipe: its breath sways a little. */
const pipe = (note: string, at: number, length: number): Tone => {
	const pitch = hertz(note);
	// Stopping a tenth early leaves a gap, so that repeated notes, such as the two D5 in the first
	// bar, are heard apart.
	const breath = length * 0.9;
	// The pitch changes sides every twelfth of a second. The extra point carries the curve to the
	// end: a note of one beat sounds for 0.32 seconds and gets five points, the last at 0.33.
	return {
		wave: "square",
		at,
		length: breath,
		pan: 0.15,
		lowPass: 2400,
		pitch: Array.from(
			{ length: Math.ceil(breath * 12) + 1 },
			(_, i) => [i / 12, pitch * (i % 2 ? 1.005 : 0.996)] as const,
		),
		volume: [
			[0, 0],
			[0.03, 0.13],
			[breath * 0.8, 0.1],
			[breath, 0],
		],
	};
};

const chime = (note: string, at: number): Tone => ({
	wave: "sine",
	at,
	length: 0.8,
	pitch: 2 * hertz(note),
	pan: -0.4,
	volume: ring(0.14, 0.8),
	overtones: [0.2, 0.1],
});

const reed = (note: string, at: number, pan: number): Tone => ({
	wave: "triangle",
	at,
	length: BEAT * 0.55,
	pitch: hertz(note),
	pan,
	volume: ring(0.2, BEAT * 0.6),
	lowPass: 2000,
});

const tuba = (note: string, at: number): Tone => ({
	wave: "triangle",
	at,
	length: BEAT * 0.85,
	pitch: hertz(note),
	volume: ring(0.7, BEAT),
	overtones: [0.3],
	lowPass: 700,
});

export default {
	length: ROUNDS.length * BAR,
	loudness: 1.25,
	room: 0.4,
	role: "music",
	tones: bars(ROUNDS, BAR, ([bass, chord, tune], at, index) => {
		// True from bar 16, where the second round begins: the rattle grows louder and a chime
		// doubles the pipe an octave higher.
		const isFull = index >= WALTZ.length;
		return [
			tuba(bass, at),
			thump([110, 65], { at, length: 0.25, volume: 0.5 }),
			...[1, 2].flatMap((beat) => [
				...chord.split(" ").map((note, i) => reed(note, at + beat * BEAT, [-0.5, 0, 0.5][i])),
				burst([7000, 4000], { at: at + beat * BEAT, length: 0.06, volume: isFull ? 0.22 : 0.12, above: 3000 }),
			]),
			...melody(tune, { beat: BEAT, at }, (note, time, length) => [
				pipe(note, time, length),
				...(isFull ? [chime(note, time)] : []),
			]),
		];
	}),
} satisfies Sound;
