/*
 * Puts together a soft, hopping drop from a body, a face and a topper that sways on the head. The
 * style goes to hopClips as well, so it sets the movement along with the looks.
 */
import type { Palette } from "../kit/colors";
import { type FaceStyle, face } from "../kit/face";
import { type Figure, type Part, type Place, withParts } from "../kit/figure";
import { flat, large, oval, small } from "../kit/shapes";
import { type HopStyle, hopClips } from "./monsterClips";

export interface BlobStyle extends HopStyle {
	/** "wax" for the body, "melt" for what runs down over it. */
	readonly colors: Palette;
	/** On top of the head, which lies at 104,46. */
	readonly topper: string;
	readonly body?: string;
	readonly face?: Partial<FaceStyle>;
	readonly extras?: readonly (readonly [Place, Part])[];
	readonly scale?: number;
	readonly line?: number;
}

/**
 * The cheeks use a colour of their own, "$cheek", which blob points at the wax unless the palette
 * names one.
 */
const DROP =
	large(
		"$wax",
		"M27 154C12 154 10 132 28 128C32 88 46 44 104 42C162 42 172 90 177 124C196 126 198 154 178 155C160 162 42 162 27 154Z",
	) +
	small(
		"$melt",
		"M50 72C62 48 84 42 104 42C130 42 150 54 158 78C163 94 160 108 152 108C143 108 146 90 138 84C130 82 131 96 130 110C129 122 115 122 114 110C113 96 113 85 104 84C96 84 98 98 91 98C84 98 86 80 77 78C69 78 69 90 61 90C53 90 46 82 50 72Z",
	) +
	flat("$cheek", oval(44, 133, 8, 5), 0.6) +
	flat("$cheek", oval(128, 142, 10, 5.5), 0.6);

/** A drop of something soft, with one thing on its head. Drawn facing left. */
export function blob(style: BlobStyle): Figure {
	// The topper comes first and so lies behind the body, which hides its lower edge. It hangs on
	// the body all the same and follows each squash.
	const parts: Part[] = [
		{ name: "topper", on: "body", pivot: [104, 46], drawing: style.topper, loose: 0.5 },
		{ name: "body", on: "root", pivot: [102, 156], drawing: style.body ?? DROP },
		...face({
			on: "body",
			looks: "left",
			eyes: [
				{ at: [62, 118], rx: 9.5, ry: 14 },
				{ at: [106, 126], rx: 10.5, ry: 14.5 },
			],
			mouth: { at: [82, 142], size: 10.5, kind: "fang" },
			...style.face,
		}),
	];
	// The drop melts unless the style says otherwise, since the style is spread after that
	// default. The same order lets a palette replace the cheek's colour.
	return {
		parts: withParts(parts, ...(style.extras ?? [])),
		clips: hopClips({ melts: true, ...style }),
		colors: { cheek: "$wax", ...style.colors },
		feet: [102, 158],
		faces: "left",
		scale: style.scale ?? 0.5,
		line: style.line,
		shadow: 190,
	};
}
