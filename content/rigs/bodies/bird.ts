/*
 * Puts together a bird that moves with the clips of a human: its wings carry the names "armF" and
 * "handB", so that those clips find them. The style's drawings replace the sparrow's one by one,
 * and the parts are listed from back to front. Everything is drawn facing right, standing on
 * 124,221.
 */
import type { Palette } from "../kit/colors";
import { type FaceStyle, face } from "../kit/face";
import { type Figure, type Part, type Place, withParts } from "../kit/figure";
import { flat, large, line, oval, place, small } from "../kit/shapes";
import { type Attack, humanClips } from "./humanClips";

/** A bird on the ground, whose wings are its arms. What is left out is the sparrow's. */
export interface BirdStyle {
	/** "plume" and "belly", "wing", "beak" and "leg". */
	readonly colors: Palette;
	/** Head and body in one, around 120,130. */
	readonly body?: string;
	readonly beak?: string;
	/**
	 * Null gives a bird without a tail, left out gives the sparrow's.
	 */
	readonly tail?: string | null;
	readonly hat?: string;
	/**
	 * The point the hat swings around, 120,60 if left out. It does not shift the drawing, which
	 * has to sit in its place already.
	 */
	readonly hatAt?: readonly [number, number];
	/** Drawn upright with the wing's tip at 0,0. */
	readonly weapon?: string | null;
	readonly lean?: number;
	readonly attack?: Attack;
	/**
	 * Fields replace the defaults whole. The default mouth is of kind "none", as the beak does its
	 * work; a mouth given here lies behind the beak, which comes later in the list.
	 */
	readonly face?: Partial<FaceStyle>;
	readonly extras?: readonly (readonly [Place, Part])[];
	readonly scale?: number;
}

const PLUMP =
	large("$plume", "M50 138C46 86 76 50 122 50C166 50 192 84 192 132C192 180 164 208 122 208C80 208 54 182 50 138Z") +
	flat(
		"$belly",
		"M92 168C96 136 132 124 160 128C182 130 192 138 191 146C186 184 160 206 124 206C104 204 90 188 92 168Z",
	);

/**
 * The toes reach from 9 behind x to 16 before it, so the foot points right: for x 140 from 131 to
 * 156. Both legs share the shape, and only the place and the fill differ.
 */
const leg = (x: number, fill: string) =>
	line(fill, 8, `M${x} 200V214M${x - 9} 219L${x} 213L${x + 16} 219M${x} 213L${x + 5} 220`);

export function bird(style: BirdStyle): Figure {
	const { tail, lean = 24 } = style;
	// The weapon hangs on "handB" and stands before it in the list, so the wing's tip covers the
	// grip. Its 0,0 is put at 190,182, near the end of that wing.
	const parts: Part[] = [
		...(tail === null
			? []
			: [
					{
						name: "tail",
						on: "body",
						pivot: [60, 168] as const,
						loose: 0.5,
						drawing:
							tail ??
							large(
								"$wing",
								"M70 152C50 150 26 152 8 140C8 152 14 158 20 160C12 164 8 170 8 178C32 186 62 186 80 180Z",
							),
					},
				]),
		{ name: "legB", on: "root", pivot: [140, 200], drawing: leg(140, "$leg:far") },
		{ name: "legF", on: "root", pivot: [106, 200], drawing: leg(106, "$leg") },
		{ name: "body", on: "root", pivot: [120, 204], drawing: style.body ?? PLUMP },
		...face({
			on: "body",
			looks: "right",
			eyes: [
				{ at: [118, 108], rx: 10.5, ry: 15 },
				{ at: [164, 106], rx: 9, ry: 14.5 },
			],
			mouth: { at: [150, 130], size: 10, kind: "none" },
			...style.face,
		}),
		{
			name: "beak",
			on: "body",
			pivot: [150, 128],
			drawing:
				style.beak ??
				small("$beak:far", "M136 130C146 128 160 128 172 130C166 144 146 146 136 130Z") +
					small("$beak", "M130 128C140 114 158 114 182 128C170 136 146 138 130 128Z"),
		},
		...(style.hat
			? [{ name: "hat", on: "body", pivot: style.hatAt ?? ([120, 60] as const), drawing: style.hat, loose: 0.25 }]
			: []),
		...(style.weapon
			? [{ name: "weapon", on: "handB", pivot: [188, 180] as const, drawing: place(190, 182, lean, style.weapon) }]
			: []),
		{
			name: "handB",
			on: "body",
			pivot: [168, 156],
			drawing: small("$wing:far", "M160 146C180 142 200 160 204 178C204 190 194 196 184 194C170 184 160 166 160 146Z"),
		},
		{
			name: "armF",
			on: "body",
			pivot: [82, 140],
			drawing:
				large(
					"$wing",
					"M92 130C70 122 50 140 48 168C46 186 54 196 62 198C68 196 70 192 72 188C74 194 80 196 86 192C98 178 106 148 92 130Z",
				) + line("$wing:dark", 3.5, "M62 182C60 172 62 164 66 156M76 180C76 170 78 164 82 158", 0.4),
		},
	];
	// The style's colours come last and win. Only beak and leg have defaults here; plume, belly
	// and wing are left to the style.
	return {
		parts: withParts(parts, ...(style.extras ?? [])),
		clips: humanClips(style.attack ?? "shoot", 70),
		colors: { beak: "#FFC24A", leg: "#F09A3A", ...style.colors },
		feet: [124, 221],
		faces: "right",
		scale: style.scale ?? 0.6,
		shadow: 140,
	};
}

/**
 * Cheeks for the default eyes, just under them: the first eye ends at 108 + 15 = 123 and its patch
 * begins at 132 - 7 = 125. Eyes that are moved need other cheeks.
 */
export const blush = flat("$blush", oval(104, 132, 11, 7), 0.75) + flat("$blush", oval(184, 128, 6, 6), 0.75);
