import { type Curve, hertz, ring, type Tone } from "./sound";

type Glide = readonly number[];

/** Evenly spread over a length: [200, 80] glides from one to the other, more values pass through all. */
export function glide(values: Glide, length: number): Curve {
	if (values.length === 1) return values[0];
	return values.map((value, i) => [(i / (values.length - 1)) * length, value] as const);
}

interface Voice {
	readonly at?: number;
	readonly length: number;
	readonly volume?: number;
}

/** Something soft is struck: the pitch falls as it gives way. The overtones let small speakers be heard too. */
export function thump(pitch: Glide, { at = 0, length, volume = 1 }: Voice): Tone {
	return {
		wave: "sine",
		at,
		length,
		pitch: glide(pitch, length * 0.6),
		volume: ring(volume, length),
		overtones: [0.45, 0.25, 0.1],
	};
}

/** A small drop, blip or squeak: a plain tone on its way up or down. */
export function blip(pitch: Glide, { at = 0, length, volume = 1 }: Voice): Tone {
	return { wave: "sine", at, length, pitch: glide(pitch, length), volume: ring(volume, length), overtones: [0.15] };
}

/** Noise that is loud at once: knocks, cracks, splashes. `below` and `above` say which hertz pass. */
export function burst(below: Glide, { at = 0, length, volume = 1, above }: Voice & { readonly above?: number }): Tone {
	return {
		wave: "noise",
		at,
		length,
		volume: ring(volume, length),
		lowPass: glide(below, length),
		...(above && { highPass: above }),
	};
}

/** Air that is moved: it swells, is loudest at `peak` (a share of its length) and dies away. */
export function whoosh(
	below: Glide,
	{ at = 0, length, volume = 1, above = 400, peak = 0.4 }: Voice & { readonly above?: number; readonly peak?: number },
): Tone {
	return {
		wave: "noise",
		at,
		length,
		volume: [
			[0, 0],
			[length * peak * 0.6, volume * 0.5],
			[length * peak, volume],
			[length * (peak + (1 - peak) * 0.4), volume * 0.35],
			[length, 0],
		],
		lowPass: glide(below, length),
		highPass: above,
	};
}

/** A little bell of glass or metal. */
export function bell(note: string, { at = 0, length, volume = 1 }: Voice): Tone {
	return { wave: "sine", at, length, pitch: hertz(note), volume: ring(volume, length), overtones: [0.3, 0.12, 0.06] };
}

/** Notes one after another, as bells. */
export function bells(notes: string, step: number, voice: Voice): Tone[] {
	return notes.split(" ").map((note, i) => bell(note, { ...voice, at: (voice.at ?? 0) + i * step }));
}

/** The bright rim of struck metal: tones that don't fit each other. */
export function clink(pitch: number, { at = 0, length, volume = 1 }: Voice): Tone[] {
	return [1, 1.52, 2.71].map((ratio, i) => {
		const own = length / (1 + i * 0.5);
		return { wave: "sine", at, length: own, pitch: pitch * ratio, volume: ring(volume / (1 + i), own) };
	});
}

/** Many small sounds within a time, uneven as in life but the same in every build. `make` gets a value from 0 to 1. */
export function scatter(count: number, time: number, make: (at: number, chance: number) => Tone): Tone[] {
	return Array.from({ length: count }, (_, i) => {
		const chance = ((i * 0.618034 + 0.37) * 7.13) % 1;
		return make(((i + chance * 0.8) / count) * time, chance);
	});
}
