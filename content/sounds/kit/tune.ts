import type { Tone } from "./sound";

/** Plays a note from a moment on, for so many seconds. */
export type Player = (note: string, at: number, length: number) => Tone | readonly Tone[];

/** Notes with their beats, such as "A4 1 C5 .5 F5 2"; "-" is a rest. */
export function melody(words: string, { beat, at }: { beat: number; at: number }, play: Player): Tone[] {
	const parts = words.split(" ");
	const tones: Tone[] = [];
	let time = at;
	for (let i = 0; i < parts.length; i += 2) {
		const length = Number(parts[i + 1]) * beat;
		if (parts[i] !== "-") tones.push(...[play(parts[i], time, length)].flat());
		time += length;
	}
	return tones;
}

/** One after another, each with the moment at which it begins. */
export function bars<Bar>(
	all: readonly Bar[],
	length: number,
	play: (bar: Bar, at: number, index: number) => Tone[],
): Tone[] {
	return all.flatMap((bar, index) => play(bar, index * length, index));
}
