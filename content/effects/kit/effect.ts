import type { Palette } from "../../rigs/kit/colors";

/** How a piece of an effect stands at a moment: pixels from the middle, y down, degrees clockwise. */
export interface EffectKey {
	/** Seconds from the start of the clip. */
	at: number;
	x?: number;
	y?: number;
	angle?: number;
	/** Size, or width and height. */
	size?: number | readonly [width: number, height: number];
	/** 0 to 1. */
	opacity?: number;
}

/** One picture on its way; before its first key and after its last it is not there. */
export interface EffectPiece {
	picture: string;
	keys: readonly EffectKey[];
	/** Slows down from key to key instead of moving evenly. */
	slows?: boolean;
	/** Light that adds to what lies behind; drawn above all that doesn't. */
	glows?: boolean;
}

export interface EffectClip {
	/** Seconds. */
	length: number;
	loops?: boolean;
	/** From back to front. */
	pieces: readonly EffectPiece[];
}

/** A drawing with more to say: parts of figures, tools, and large soft shapes. */
export interface EffectPicture {
	drawing: string;
	/** Width of the ink line around it, in its own units; 0 by default. */
	line?: number;
	/** Design pixels for each unit, 1 by default. */
	scale?: number;
	colors?: Palette;
	/** Share of the usual resolution, for large shapes whose edges nobody looks at. */
	detail?: number;
	/** Painted on a page with others that say the same, apart from the other effects. */
	page?: string;
}

/** Clips that are made of one set of pictures. */
export interface Effect {
	/** Drawings around 0,0 by name, in design pixels and without ink line. */
	pictures: Readonly<Record<string, string | EffectPicture>>;
	clips: Readonly<Record<string, EffectClip>>;
}

/** The same effect, its pictures on a page of their own: what is seen early need not wait for the rest. */
export function onPage(page: string, { pictures, clips }: Effect): Effect {
	const moved = Object.entries(pictures).map(([name, source]) => [
		name,
		{ ...(typeof source === "string" ? { drawing: source } : source), page },
	]);
	return { pictures: Object.fromEntries(moved), clips };
}

/** One effect with the clips of several, which may use each other's pictures. */
export function joined(...effects: readonly Effect[]): Effect {
	return {
		pictures: merged(effects.map(({ pictures }) => pictures)),
		clips: merged(effects.map(({ clips }) => clips)),
	};
}

function merged<T>(lists: readonly Readonly<Record<string, T>>[]): Record<string, T> {
	const all: Record<string, T> = {};
	for (const [name, entry] of lists.flatMap((list) => Object.entries(list))) {
		if (name in all) throw new Error(`there are two of "${name}"`);
		all[name] = entry;
	}
	return all;
}
