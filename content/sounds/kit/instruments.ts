import { hertz, ring, type Tone } from "./sound";

/** Plays a note: `volume` 1 is as loud as a melody, `pan` goes from -1, left, to 1. */
export type Instrument = (note: string, at: number, length: number, volume: number, pan: number) => Tone;

/** A music box: struck and left to ring, however long the note. */
export const box: Instrument = (note, at, _length, volume, pan) => ({
	wave: "sine",
	at,
	length: 1.9,
	pitch: hertz(note),
	volume: ring(0.4 * volume, 1.9),
	overtones: [0.08, 0.22, 0.02, 0.05],
	pan,
});

/** Bars of wood, short and warm. */
export const marimba: Instrument = (note, at, _length, volume, pan) => ({
	wave: "sine",
	at,
	length: 0.9,
	pitch: hertz(note),
	volume: ring(0.62 * volume, 0.9),
	overtones: [0.05, 0.02, 0.22],
	pan,
});

/** Bells of glass, with a rim that shimmers. */
export const glass: Instrument = (note, at, _length, volume, pan) => ({
	wave: "sine",
	at,
	length: 2.4,
	pitch: hertz(note),
	volume: ring(0.38 * volume, 2.4),
	overtones: [0.3, 0.03, 0.16],
	pan,
});

export const flute = breath({ wave: "triangle", loud: 0.26, lowPass: 1500, sway: 0.004 });
export const clarinet = breath({ wave: "square", loud: 0.15, lowPass: 1150, sway: 0.002 });
export const horn = breath({ wave: "saw", loud: 0.2, lowPass: 1000, sway: 0.002 });

/** A string that is plucked. */
export const pluck: Instrument = (note, at, _length, volume, pan) => ({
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

export const strings: Instrument = (note, at, length, volume, pan) => ({
	wave: "saw",
	at,
	length: length + 0.6,
	pitch: hertz(note) * (1 + pan * 0.004),
	volume: [
		[0, 0],
		[0.1, volume * 0.8],
		[0.8, volume],
		[length, volume],
		[length + 0.6, 0],
	],
	lowPass: 780,
	pan,
});

export const bass: Instrument = (note, at, _length, volume, pan) => ({
	wave: "sine",
	at,
	length: 1.5,
	pitch: hertz(note),
	volume: ring(volume, 1.5),
	overtones: [0.3, 0.12, 0.05],
	pan,
});

/** Something that is blown: it holds the note, and sways a little when that is long. */
function breath(voice: { wave: Tone["wave"]; loud: number; lowPass: number; sway: number }): Instrument {
	return (note, at, length, volume, pan) => {
		const pitch = hertz(note);
		const whole = length + 0.25;
		const loud = voice.loud * volume;
		return {
			wave: voice.wave,
			at,
			length: whole,
			pitch: Array.from({ length: Math.ceil(whole * 11) }, (_, i) => {
				const sway = i < 4 ? 0 : i % 2 ? voice.sway : -voice.sway;
				return [i / 11, pitch * (1 + sway)] as const;
			}),
			volume: [
				[0, 0],
				[0.09, loud],
				[length * 0.8, loud * 0.77],
				[whole, 0],
			],
			lowPass: voice.lowPass,
			pan,
		};
	};
}
