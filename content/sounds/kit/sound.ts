/** A value that stays, or glides through points in time (seconds from the start of the tone). */
export type Curve = number | readonly (readonly [at: number, value: number])[];

export type Wave = "sine" | "triangle" | "square" | "saw" | "noise";

/** One voice for a moment. */
export interface Tone {
	wave: Wave;
	/** Seconds from the start of the sound; 0 by default. */
	at?: number;
	length: number;
	/** Hertz; noise has none. */
	pitch?: Curve;
	/** 0 to 1. Tones begin and end softly in any case, so that nothing clicks. */
	volume: Curve;
	/** Loudness of the overtones after the ground tone, for sines. */
	overtones?: readonly number[];
	/** Cuts off what lies above or below so many hertz. */
	lowPass?: Curve;
	highPass?: Curve;
	/** -1 left, 1 right. */
	pan?: number;
}

/** What is rendered into one file. */
export interface Sound {
	/** Seconds; what still rings then fades out. */
	length: number;
	tones: readonly Tone[];
	/** Loudness beside the other sounds: 1 for what should be noticed, less for what is heard all the time. */
	loudness?: number;
	/** How much of the room is heard, 0 to 1. */
	room?: number;
	role?: SoundRole;
}

/**
 * "music" is played over and over, in two channels, and its end rings on over its beginning. A "common" sound is heard many
 * times a minute: it never comes twice in a row in the same way, and softer among many.
 */
export type SoundRole = "music" | "common";

const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** Hertz of a note such as "A4", "Bb3" or "F#5". */
export function hertz(note: string): number {
	const [, letter, sign, octave] = note.match(/^([A-G])([#b]?)(\d)$/) ?? [];
	if (!letter) throw new Error(`"${note}" is no note`);
	const step = STEPS[letter] + (sign === "#" ? 1 : sign === "b" ? -1 : 0) + 12 * (Number(octave) - 4);
	return 440 * 2 ** ((step - 9) / 12);
}

/** Struck and left to ring: loud at once, then dying away. */
export function ring(volume: number, length: number): Curve {
	return [0, 0.08, 0.2, 0.4, 0.7, 1].map((share) => [share * length, volume * (1 - share) ** 3] as const);
}
