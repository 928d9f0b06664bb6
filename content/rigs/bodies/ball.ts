/*
 * Puts together a round, hopping monster: two feet on the root, a body from the style and a face
 * on that body. The style is also the hop style, so the same object shapes the drawing and the
 * movement.
 */
import type { Palette } from "../kit/colors";
import { type FaceStyle, face } from "../kit/face";
import { type Figure, type Part, type Place, withParts } from "../kit/figure";
import { flat, small } from "../kit/shapes";
import { type HopStyle, hopClips } from "./monsterClips";

export interface BallStyle extends HopStyle {
	/** "fur" and "boot", and what the body names. */
	readonly colors: Palette;
	/** Around 90,94, some 75 in radius. */
	readonly body: string;
	readonly face?: Partial<FaceStyle>;
	/**
	 * Only false takes the feet away; left out, they are there.
	 */
	readonly feet?: boolean;
	readonly extras?: readonly (readonly [Place, Part])[];
	readonly scale?: number;
}

const SLANTED_BROWS = flat("$boot", "M36 74L70 86L70 94L36 84ZM118 72L84 86L84 94L120 82Z");

/** Something round on small feet. Drawn facing left. */
export function ball(style: BallStyle): Figure {
	const feet: Part[] = [
		{
			name: "footB",
			on: "root",
			pivot: [114, 160],
			drawing: small("$boot:far", "M100 160h22v14q0 8 -8 8h-24q-4 -10 10 -12Z"),
		},
		{
			name: "footF",
			on: "root",
			pivot: [72, 160],
			drawing: small("$boot", "M58 160h22v14q0 8 -8 8h-26q-4 -10 12 -12Z"),
		},
	];
	const parts: Part[] = [
		...(style.feet === false ? [] : feet),
		{ name: "body", on: "root", pivot: [90, 98], drawing: style.body },
		...face({
			on: "body",
			looks: "left",
			eyes: [
				{ at: [58, 98], rx: 11, ry: 14 },
				{ at: [96, 98], rx: 12, ry: 15 },
			],
			over: SLANTED_BROWS,
			mouth: { at: [77, 124], size: 23, kind: "teeth" },
			...style.face,
		}),
	];
	// The style is spread last, so its own softness and height win over 0.7 and 30. A field that
	// is present but undefined wins too and wipes out the default.
	return {
		parts: withParts(parts, ...(style.extras ?? [])),
		clips: hopClips({ soft: 0.7, height: 30, ...style }),
		colors: { boot: "#9A5238", ...style.colors },
		feet: [90, 181],
		faces: "left",
		scale: style.scale ?? 0.5,
		shadow: 140,
	};
}
