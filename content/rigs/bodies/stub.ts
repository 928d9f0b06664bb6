/*
 * Builds a candle figure in two layers: `stubParts` gives the bare parts for others to build on,
 * and `stub` adds extras, colours and clips to make a whole figure. The limbs bear the same names
 * as those of a person, which is why the human clips can drive them. There is no `head`: the face
 * and the flame sit on the body and move with it.
 */
import type { Palette } from "../kit/colors";
import { face } from "../kit/face";
import { type Figure, type Part, type Place, withParts } from "../kit/figure";
import { flat, large, oval, place, small } from "../kit/shapes";
import { type Attack, humanClips } from "./humanClips";

export interface StubStyle {
	/**
	 * Laid over STUB_COLORS name by name, so one colour can be changed alone.
	 */
	readonly colors?: Palette;
	/** Drawn upright with the hand at 0,0. */
	readonly weapon?: string | null;
	readonly lean?: number;
	/**
	 * "thrust" when left out.
	 */
	readonly attack?: Attack;
	/**
	 * False leaves out both legs and nothing else.
	 */
	readonly legs?: boolean;
	/**
	 * Used by `stub` alone, as are `colors`, `attack` and `scale`; `stubParts` takes no notice of
	 * them.
	 */
	readonly extras?: readonly (readonly [Place, Part])[];
	readonly scale?: number;
}

/**
 * Exported because `stubParts` returns drawings that name these colours without supplying them.
 */
export const STUB_COLORS: Palette = { wax: "#FFFDF2 #FFDCA4", drip: "#FFFFFF", boot: "#E8605A", hand: "#FFE9C4" };

/**
 * The parts of a Stub, the little candle folk: short, round and always lit. Whoever shows Stubs builds on these, so that all
 * of them share their pictures.
 */
export function stubParts({ weapon, lean = 22, legs = true }: StubStyle = {}): Part[] {
	// The far leg comes first so that the near one overlaps it. Both have the same shape, 30
	// apart, and so have their pivots.
	const pair: Part[] = [
		{
			name: "legB",
			on: "root",
			pivot: [142, 196],
			drawing: small("$boot:far", "M132 190h18v14c12 0 18 6 18 14q0 5 -6 5h-30Z"),
		},
		{
			name: "legF",
			on: "root",
			pivot: [112, 196],
			drawing: small("$boot", "M102 190h18v14c12 0 18 6 18 14q0 5 -6 5h-30Z"),
		},
	];
	// The flame precedes the body so that the wax hides the foot of the wick. The weapon precedes
	// `handB`, on which it hangs, so that the hand closes over the grip; both are centred on
	// 190,184, which is also the weapon's pivot.
	return [
		...(legs ? pair : []),
		{
			name: "flame",
			on: "body",
			pivot: [127, 84],
			loose: 0.9,
			drawing:
				flat("#6B4436", "M123 92q-2 -12 0 -20h7q-1 10 1 20Z") +
				large(
					"$flame",
					"M130 8C133 28 158 38 155 62C152 84 102 84 99 62C98 46 112 42 116 28C122 32 124 36 125 40C130 32 132 20 130 8Z",
				) +
				flat("$glow", "M128 40C131 50 142 54 140 64C137 74 115 74 113 64C113 56 126 52 128 40Z"),
		},
		{
			name: "body",
			on: "root",
			pivot: [127, 204],
			drawing:
				large("$wax", "M76 102C76 84 178 84 178 102L184 192C176 210 78 210 70 192Z") +
				small(
					"$drip",
					"M68 104C66 78 188 78 186 104C188 124 180 130 175 124C171 118 168 122 168 134C168 150 152 150 152 134C152 122 144 122 142 126C138 132 128 130 128 122C120 112 112 118 110 128C110 148 94 148 94 132C92 122 86 122 82 126C74 130 68 120 68 104Z",
				) +
				flat("$blush", oval(100, 176, 10, 6), 0.7) +
				flat("$blush", oval(170, 174, 7, 5.5), 0.7),
		},
		...face({
			on: "body",
			looks: "right",
			eyes: [
				{ at: [119, 158], rx: 9.5, ry: 14 },
				{ at: [154, 157], rx: 8.5, ry: 14 },
			],
			mouth: { at: [138, 180], size: 10, kind: "smile" },
		}),
		...(weapon
			? [{ name: "weapon", on: "handB", pivot: [190, 184] as const, drawing: place(190, 184, lean, weapon) }]
			: []),
		{ name: "handB", on: "body", pivot: [176, 164], drawing: small("$hand", oval(190, 184, 12)) },
		{ name: "armF", on: "body", pivot: [80, 166], drawing: small("$hand", oval(70, 184, 12)) },
	];
}

export function stub(style: StubStyle = {}): Figure {
	return {
		parts: withParts(stubParts(style), ...(style.extras ?? [])),
		clips: humanClips(style.attack ?? "thrust"),
		colors: { ...STUB_COLORS, ...style.colors },
		feet: [128, 223],
		faces: "right",
		scale: style.scale ?? 0.52,
		shadow: 130,
	};
}
