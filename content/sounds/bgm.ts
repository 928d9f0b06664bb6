import { hertz, ring, type Sound, type Tone } from "./kit/sound";

/**
 * An evening walk through town: a music box over soft strings, in F, slow enough to be forgotten. Every part is dressed
 * differently, and in the middle it rests. The last bar rings out, so that the beginning follows like a new breath.
 */
const BEAT = 60 / 78;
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

interface Phrase {
	readonly chord: string;
	/** Notes with their beats: "A4 1 C5 1 F5 2"; "-" is a rest. */
	readonly melody: string;
}

const walk: readonly Phrase[] = [
	{ chord: "F", melody: "A4 1 C5 1 F5 1.5 E5 .5" },
	{ chord: "Dm", melody: "D5 2 A4 1 - 1" },
	{ chord: "Bb", melody: "Bb4 1 D5 1 F5 1 D5 1" },
	{ chord: "C", melody: "C5 3 - 1" },
	{ chord: "F/A", melody: "A4 1 C5 1 F5 1.5 G5 .5" },
	{ chord: "Dm", melody: "A5 1.5 F5 .5 D5 1 - 1" },
	{ chord: "Gm", melody: "Bb4 1 D5 1 G4 1 Bb4 1" },
	{ chord: "C", melody: "C5 2 G4 1 - 1" },
];

const lanterns: readonly Phrase[] = [
	{ chord: "Bb", melody: "D5 1.5 F5 .5 Bb5 1 A5 1" },
	{ chord: "F/A", melody: "A5 1 F5 1 C5 2" },
	{ chord: "Gm", melody: "Bb4 1 D5 1 G5 1.5 F5 .5" },
	{ chord: "Dm", melody: "F5 1 D5 1 A4 2" },
	{ chord: "Bb", melody: "D5 1 F5 1 Bb5 1.5 A5 .5" },
	{ chord: "C", melody: "G5 2 E5 1 C5 1" },
	{ chord: "Am", melody: "E5 1 C5 1 A4 2" },
	{ chord: "C", melody: "G4 1 C5 1 E5 1 - 1" },
];

const bench: readonly Phrase[] = [
	{ chord: "Dm", melody: "- 2 A5 2" },
	{ chord: "Bb", melody: "- 2 F5 1 D5 1" },
	{ chord: "F/A", melody: "- 2 C5 2" },
	{ chord: "C", melody: "- 4" },
	{ chord: "Dm", melody: "- 2 A5 1 D6 1" },
	{ chord: "Bb", melody: "- 2 Bb5 2" },
	{ chord: "Gm", melody: "- 2 G5 1 D5 1" },
	{ chord: "C", melody: "- 2 E5 2" },
];

const home: readonly Phrase[] = [
	{ chord: "F", melody: "F5 1.5 E5 .5 C5 1 A4 1" },
	{ chord: "Dm", melody: "D5 1 F5 1 A5 1 - 1" },
	{ chord: "Bb", melody: "Bb5 1.5 A5 .5 F5 1 D5 1" },
	{ chord: "C", melody: "E5 2 G5 1 - 1" },
	{ chord: "F/A", melody: "A5 1 F5 1 C5 1.5 D5 .5" },
	{ chord: "Gm", melody: "D5 1 Bb4 1 G4 1 Bb4 1" },
	{ chord: "C", melody: "C5 1 E5 1 G5 1 E5 1" },
	{ chord: "F", melody: "F5 4" },
];

const box = (note: string, at: number, volume: number, pan: number): Tone => ({
	wave: "sine",
	at,
	length: 1.9,
	pitch: hertz(note),
	volume: ring(volume, 1.9),
	overtones: [0.08, 0.22, 0.02, 0.05],
	pan,
});

const flute = (note: string, at: number, length: number): Tone => {
	const pitch = hertz(note);
	const breath = length + 0.25;
	return {
		wave: "triangle",
		at,
		length: breath,
		pitch: Array.from({ length: Math.ceil(breath * 11) }, (_, i) => {
			const sway = i < 4 ? 0 : i % 2 ? 0.004 : -0.004;
			return [i / 11, pitch * (1 + sway)] as const;
		}),
		volume: [
			[0, 0],
			[0.09, 0.26],
			[length * 0.8, 0.2],
			[breath, 0],
		],
		lowPass: 1500,
		pan: -0.2,
	};
};

const pluck = (note: string, at: number, volume: number, pan: number): Tone => ({
	wave: "triangle",
	at,
	length: 0.9,
	pitch: hertz(note),
	volume: ring(volume, 0.9),
	lowPass: [
		[0, 1900],
		[0.3, 700],
	],
	pan,
});

const string = (note: string, at: number, length: number, pan: number): Tone => ({
	wave: "saw",
	at,
	length: length + 0.9,
	pitch: hertz(note) * (1 + pan * 0.004),
	volume: [
		[0, 0],
		[0.8, 0.045],
		[length, 0.045],
		[length + 0.9, 0],
	],
	lowPass: 780,
	pan,
});

const bass = (note: string, at: number): Tone => ({
	wave: "sine",
	at,
	length: 1.5,
	pitch: hertz(note),
	volume: ring(0.5, 1.5),
	overtones: [0.3, 0.06],
});

/** How a part sounds: who sings, whether the left hand picks, and whether a second box answers above. */
interface Dress {
	readonly voice: "box" | "flute";
	readonly picking: boolean;
	readonly answers?: boolean;
}

function melodyOf(melody: string, start: number, { voice, answers }: Dress): Tone[] {
	const words = melody.split(" ");
	const tones: Tone[] = [];
	let at = start;
	for (let i = 0; i < words.length; i += 2) {
		const length = Number(words[i + 1]) * BEAT;
		if (words[i] !== "-") {
			if (voice === "flute") tones.push(flute(words[i], at, length));
			else tones.push(box(words[i], at, i ? 0.34 : 0.4, 0.15));
			if (answers && length > BEAT) tones.push(box(octaveAbove(words[i]), at + BEAT, 0.1, 0.5));
		}
		at += length;
	}
	return tones;
}

const octaveAbove = (note: string) => note.replace(/\d/, (octave) => String(Number(octave) + 1));

/** Which notes of the chord the left hand picks, in half beats. */
const PICKING = [1, 2, 3, 2, 1, 3, 2, 3];

function bar({ chord, melody }: Phrase, start: number, dress: Dress, isLast: boolean): Tone[] {
	const [root, ...upper] = CHORDS[chord];
	const picked = !dress.picking ? [] : isLast ? PICKING.slice(0, 3) : PICKING;
	return [
		bass(root, start),
		...(isLast || !dress.picking ? [] : [bass(root, start + 2 * BEAT)]),
		...upper.map((note, i) => string(note, start, isLast ? BAR * 0.4 : BAR, [-0.6, 0.1, 0.6][i])),
		...picked.map((step, i) =>
			pluck(upper[step - 1], start + (i * BEAT) / 2, i % 4 ? 0.13 : 0.18, i % 2 ? -0.35 : -0.15),
		),
		...melodyOf(melody, start, dress),
	];
}

const parts: readonly (readonly [readonly Phrase[], Dress])[] = [
	[walk, { voice: "box", picking: true }],
	[lanterns, { voice: "box", picking: true }],
	[walk, { voice: "flute", picking: true }],
	[bench, { voice: "box", picking: false }],
	[lanterns, { voice: "flute", picking: true, answers: true }],
	[home, { voice: "box", picking: true }],
];
const bars = parts.flatMap(([phrases, dress]) => phrases.map((phrase) => ({ phrase, dress })));

export default {
	length: bars.length * BAR,
	loudness: 0.6,
	room: 0.5,
	stereo: true,
	tones: bars.flatMap(({ phrase, dress }, i) => bar(phrase, i * BAR, dress, i === bars.length - 1)),
} satisfies Sound;
