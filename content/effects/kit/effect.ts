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

/** Clips that are made of one set of pictures. */
export interface Effect {
	/** Drawings around 0,0 by name, in design pixels and without ink line; colours may be given by name. */
	pictures: Readonly<Record<string, string>>;
	colors?: Palette;
	clips: Readonly<Record<string, EffectClip>>;
}
