/*
 * Puts together a mushroom that hops in its boots: stem, face and one arm, with the cap over them.
 * The style chooses the looks and, being a hop style too, is passed on to hopClips for the
 * movement.
 */
import type { Palette } from "../kit/colors";
import { type FaceStyle, face } from "../kit/face";
import { type Figure, type Part, type Place, withParts } from "../kit/figure";
import { flat, large, line, oval, small } from "../kit/shapes";
import { type HopStyle, hopClips } from "./monsterClips";

export interface CapStyle extends HopStyle {
	/** "cap", "spots", "stem" and "boot". */
	readonly colors: Palette;
	/**
	 * Replaces the drawing only. The cap still turns around 94,108 and has to cover the top of the
	 * stem.
	 */
	readonly cap?: string;
	readonly face?: Partial<FaceStyle>;
	readonly extras?: readonly (readonly [Place, Part])[];
	readonly scale?: number;
}

const POINTED =
	large(
		"$cap",
		"M8 94C10 56 42 34 78 22C106 12 128 -6 156 -4C170 0 168 14 156 20C174 36 184 66 182 94C182 112 160 119 94 119C30 119 8 112 8 94Z",
	) +
	small(
		"$spots",
		"M59.2 58.8C55.4 51 60.8 42.7 71.2 38.9C81.7 35.1 93 37.4 96.8 45.2C100.6 53 95.2 61.3 84.8 65.1C74.3 68.9 63 66.6 59.2 58.8Z",
	) +
	small("$spots", oval(136, 62, 17, 19)) +
	small("$spots", oval(94, 90, 14, 10)) +
	small("$spots", "M14 78C20 64 38 68 38 82C38 96 20 100 12 96Z");

/**
 * Both brows fall towards the middle, from 120 to 126 and from 119 to 127. They fit the eyes
 * below; a style that moves the eyes has to bring its own "over".
 */
export const SULKY_BROWS = line("$ink", 5.5, "M54 120L74 126M94 127L116 119");

/** A mushroom in boots. Drawn facing left. */
export function cap(style: CapStyle): Figure {
	// The cap is last and so in front. Its rim reaches down to 119 while the stem begins at 96,
	// and this overlap hides the seam when the cap sways. The dark band on the stem, down to about
	// 126, is the shade under the rim.
	const parts: Part[] = [
		{
			name: "footB",
			on: "root",
			pivot: [116, 170],
			drawing: small("$boot:far", "M98 178q0 -12 16 -12q16 0 16 14q0 8 -6 8h-28q-4 -6 2 -10Z"),
		},
		{
			name: "footF",
			on: "root",
			pivot: [76, 172],
			drawing: small("$boot", "M56 182q0 -14 18 -14q16 0 16 15q0 9 -6 9h-30q-6 -5 2 -10Z"),
		},
		{
			name: "body",
			on: "root",
			pivot: [94, 180],
			drawing:
				large("$stem", "M54 96C44 128 42 152 50 168C62 184 124 184 136 168C146 150 142 124 134 96Z") +
				flat("#A4487A", "M48 114C70 130 116 130 140 114L134 92H54Z", 0.32) +
				flat("$blush", oval(52, 154, 6, 5), 0.8) +
				flat("$blush", oval(122, 156, 9, 5.5), 0.8),
		},
		...face({
			on: "body",
			looks: "left",
			eyes: [
				{ at: [66, 138], rx: 9.5, ry: 14 },
				{ at: [103, 140], rx: 10.5, ry: 14.5 },
			],
			over: SULKY_BROWS,
			mouth: { at: [85, 157], size: 10, kind: "sulk" },
			...style.face,
		}),
		{
			name: "armF",
			on: "body",
			pivot: [132, 142],
			drawing: small("$stem", "M132 134q20 0 22 16q-2 12 -13 10q-12 -4 -14 -16Z"),
		},
		{ name: "cap", on: "body", pivot: [94, 108], drawing: style.cap ?? POINTED, loose: 0.2 },
	];
	// Softness is 0.8 unless the style has its own. The cap has no default colour, so the palette
	// has to name it if the default drawing is used.
	return {
		parts: withParts(parts, ...(style.extras ?? [])),
		clips: hopClips({ soft: 0.8, ...style }),
		colors: { stem: "#FFF3DC #F5D6B4", spots: "#FFF6B8", boot: "#C4623F", ...style.colors },
		feet: [94, 191],
		faces: "left",
		scale: style.scale ?? 0.5,
		shadow: 150,
	};
}
