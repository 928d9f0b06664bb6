import { bass, type Instrument, pluck, strings } from "./instruments";
import type { Sound, Tone } from "./sound";
import { bars, melody } from "./tune";

/**
 * The theme of the road: an evening walk, in F, slow enough to be forgotten and with a figure to remember. Every part is
 * dressed differently, and in the middle it rests. Each land has an arrangement of its own; all have the same length, so that
 * one can go on where another was.
 */
export const BEAT = 60 / 78;
const BAR = 4 * BEAT;

const CHORDS: Record<string, readonly string[]> = {
	F: ["F2", "F3", "A3", "C4"],
	"F/A": ["A2", "F3", "A3", "C4"],
	Am: ["A2", "E3", "A3", "C4"],
	Bb: ["Bb2", "F3", "Bb3", "D4"],
	C: ["C3", "E3", "G3", "C4"],
	Dm: ["D3", "F3", "A3", "D4"],
	Gm: ["G2", "G3", "Bb3", "D4"],
};

type Phrase = readonly [chord: string, melody: string];

const walk: readonly Phrase[] = [
	["F", "A5 1.5 G5 .5 F5 1 C5 1"],
	["Dm", "D5 1 E5 1 F5 2"],
	["Bb", "Bb5 1.5 A5 .5 G5 1 F5 1"],
	["C", "G5 2 E5 1 - 1"],
	["F/A", "A5 1.5 G5 .5 F5 1 C5 1"],
	["Dm", "D5 .5 E5 .5 F5 1 A5 2"],
	["Gm", "Bb5 1 A5 1 G5 1 F5 1"],
	["C", "E5 1 D5 1 C5 1 - 1"],
];

const lanterns: readonly Phrase[] = [
	["Bb", "F5 .5 G5 .5 A5 .5 Bb5 .5 D6 2"],
	["F/A", "C6 1 A5 1 F5 2"],
	["Gm", "G5 .5 A5 .5 Bb5 .5 C6 .5 D6 2"],
	["Dm", "A5 1.5 G5 .5 F5 2"],
	["Bb", "F5 .5 G5 .5 A5 .5 Bb5 .5 D6 1 C6 1"],
	["C", "Bb5 1 G5 1 E5 2"],
	["Am", "C6 1.5 A5 .5 E5 2"],
	["C", "G5 1 A5 .5 Bb5 .5 G5 1 - 1"],
];

const bench: readonly Phrase[] = [
	["Dm", "- 2 A5 2"],
	["Bb", "- 2 F5 1 D5 1"],
	["F/A", "- 2 C5 2"],
	["C", "- 4"],
	["Dm", "- 2 A5 1 Bb5 1"],
	["Bb", "- 2 D6 2"],
	["Gm", "- 2 C6 1 Bb5 1"],
	["C", "- 2 G5 2"],
];

const home: readonly Phrase[] = [
	["F", "A5 1.5 G5 .5 F5 1 C5 1"],
	["Dm", "D5 1 F5 1 E5 1 D5 1"],
	["Bb", "Bb5 1.5 A5 .5 G5 1 F5 1"],
	["C", "E5 1 F5 1 G5 2"],
	["F/A", "A5 1.5 G5 .5 F5 1 C5 1"],
	["Gm", "Bb4 1 C5 1 D5 2"],
	["C", "E5 1 D5 .5 E5 .5 G5 1 E5 1"],
	["F", "F5 4"],
];

/** Who plays the theme in a land. */
export interface Arrangement {
	/** Sings the first verse and the last. */
	readonly lead: Instrument;
	/** Takes over in between. */
	readonly second: Instrument;
	/** Answers above long notes, once. */
	readonly answer: Instrument;
	/** Octaves by which the melody is moved. */
	readonly register?: number;
	/** Four beats of percussion; silent at the start and in the middle. */
	readonly drums: (at: number, bar: number) => readonly Tone[];
}

interface Part {
	readonly phrases: readonly Phrase[];
	readonly voice: "lead" | "second";
	readonly isQuiet?: boolean;
	readonly hasDrums?: boolean;
	readonly hasAnswers?: boolean;
}

const PARTS: readonly Part[] = [
	{ phrases: walk, voice: "lead" },
	{ phrases: lanterns, voice: "lead", hasDrums: true },
	{ phrases: walk, voice: "second", hasDrums: true },
	{ phrases: bench, voice: "lead", isQuiet: true },
	{ phrases: lanterns, voice: "second", hasDrums: true, hasAnswers: true },
	{ phrases: home, voice: "lead", hasDrums: true },
];

/** Which notes of the chord the left hand picks, in half beats. */
const PICKING = [1, 2, 3, 2, 1, 3, 2, 3];

export function theme(arrangement: Arrangement): Sound {
	const all = PARTS.flatMap((part) => part.phrases.map((phrase) => ({ part, phrase })));
	return {
		length: all.length * BAR,
		loudness: 1.3,
		room: 0.5,
		role: "music",
		tones: bars(all, BAR, ({ part, phrase: [chord, notes] }, at, index) => [
			...accompaniment(CHORDS[chord], at, part, index === all.length - 1),
			...(part.hasDrums ? arrangement.drums(at, index) : []),
			...sung(notes, at, part, arrangement),
		]),
	};
}

/** In the last bar the hands come to rest, so that the beginning follows like a new breath. */
function accompaniment([root, ...upper]: readonly string[], at: number, { isQuiet }: Part, isLast: boolean): Tone[] {
	const picked = isQuiet ? [] : PICKING.slice(0, isLast ? 3 : undefined);
	return [
		bass(root, at, BAR, 0.5, 0),
		...(isLast || isQuiet ? [] : [bass(root, at + 2 * BEAT, BAR / 2, 0.4, 0)]),
		...upper.map((note, i) => strings(note, at, BAR, 0.045, [-0.6, 0.1, 0.6][i])),
		...picked.map((step, i) =>
			pluck(upper[step - 1], at + (i * BEAT) / 2, BEAT, i % 4 ? 0.13 : 0.18, i % 2 ? -0.35 : -0.15),
		),
	];
}

function sung(notes: string, start: number, { voice, hasAnswers }: Part, arrangement: Arrangement): Tone[] {
	const { register = 0, answer } = arrangement;
	const play = arrangement[voice];
	return melody(notes, { beat: BEAT, at: start }, (note, at, length) => {
		const moved = octaves(note, register);
		const tones = [play(moved, at, length, at === start ? 1 : 0.87, voice === "lead" ? 0.15 : -0.2)];
		if (hasAnswers && length > BEAT) tones.push(answer(octaves(moved, 1), at + BEAT, length, 0.25, 0.5));
		return tones;
	});
}

const octaves = (note: string, count: number) => note.replace(/\d/, (octave) => String(Number(octave) + count));
