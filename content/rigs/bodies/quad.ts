/*
 * Puts together a four-legged figure from a head, a palette and optional drawings. `quad` fills
 * the gaps with the standard body, tail and paws, lists the parts from back to front and picks the
 * clips through `clips`. Legs, head and tail hang on the body, so a clip that tilts the body takes
 * them along, and the names given to the parts are the ones the poses use. With `rolls`, the same
 * four legs become wheels, which changes both their pivots and the run.
 */
import type { Palette } from "../kit/colors";
import { type FaceStyle, face } from "../kit/face";
import { type Figure, type Part, type Place, withParts } from "../kit/figure";
import { type Clip, type Clips, repeated } from "../kit/motion";
import { large, small } from "../kit/shapes";

/** An animal on four legs, drawn facing right. */
export interface QuadStyle {
	/** "coat" and "limb", and what the drawings name. */
	readonly colors: Palette;
	/** Around 168,96. */
	readonly head: string;
	/**
	 * Replaces the standard body; the pivots of legs, head and tail stay where they are, so a new
	 * drawing has to cover them.
	 */
	readonly body?: string;
	/**
	 * Left out, it gives the standard tail; null gives none.
	 */
	readonly tail?: string | null;
	/**
	 * Called once for each of the four legs, with the x of its pivot and a fill, "$limb:far" on
	 * the far side. The drawing must be built around that x, or the leg will not turn about its
	 * own top.
	 */
	readonly leg?: (x: number, fill: string) => string;
	/**
	 * Laid over the standard face field by field: giving `eyes` replaces both eyes but keeps the
	 * mouth.
	 */
	readonly face: Partial<FaceStyle>;
	readonly extras?: readonly (readonly [Place, Part])[];
	readonly scale?: number;
	readonly shadow?: number;
	readonly line?: number;
	/** Rolls on wheels instead of galloping. */
	readonly rolls?: boolean;
}

/**
 * At 0 the front legs reach forward and the hind legs back with the body in the air; at 0.2 they
 * gather beneath it. Near and far legs differ by 8 or 10 degrees, so that a pair does not move as
 * one leg.
 */
const gallop: Clip = {
	length: 0.4,
	loops: true,
	keys: [
		{
			at: 0,
			pose: { body: { a: -5, y: -12 }, head: { a: 3 }, legFN: -38, legFF: -28, legBN: 34, legBF: 42, tail: 8 },
			ease: "out",
		},
		{
			at: 0.2,
			pose: {
				body: { a: 5, y: 1, sx: 0.97, sy: 1.03 },
				head: { a: -4 },
				legFN: 30,
				legFF: 20,
				legBN: -34,
				legBF: -26,
				tail: -8,
			},
			ease: "inOut",
		},
	],
};

/**
 * The wheels turn 90 degrees every 0.15, evenly because of "linear". The full turn is reached at
 * 0.599, just before the loop ends, so the step from 360 back to the start takes a thousandth of a
 * second and is not seen as a spin backwards.
 */
const rolling: Clip = {
	length: 0.6,
	loops: true,
	keys: [
		{ at: 0, pose: { body: { a: -1.5, y: 0 } } },
		{ at: 0.15, pose: { body: { y: -5 }, legFN: 90, legBN: 90, legFF: 90, legBF: 90 }, ease: "linear" },
		{ at: 0.3, pose: { body: { a: 1.5, y: 0 }, legFN: 180, legBN: 180, legFF: 180, legBF: 180 }, ease: "linear" },
		{ at: 0.45, pose: { body: { y: -5 }, legFN: 270, legBN: 270, legFF: 270, legBF: 270 }, ease: "linear" },
		{ at: 0.599, pose: { body: { a: -1.5 }, legFN: 360, legBN: 360, legFF: 360, legBF: 360 }, ease: "linear" },
	],
};

/**
 * `rolls` changes the run alone: two rounds of 0.6 on wheels, or four of 0.4 at a gallop. In
 * `dead` the animal goes right over onto its back, past it to -184 and back to -178, and the last
 * two keys are the same so that it lies still.
 */
const clips = (rolls: boolean): Clips => ({
	standby: repeated(
		{
			length: 1.1,
			loops: true,
			keys: [
				{ at: 0, pose: {} },
				{ at: 0.55, pose: { body: { sx: 1.02, sy: 0.97 }, head: { a: 2, y: 3 }, tail: -8 } },
			],
		},
		2,
		[1.3],
	),
	run: repeated(rolls ? rolling : gallop, rolls ? 2 : 4, [0.7]),
	play: {
		length: 0.44,
		keys: [
			{ at: 0, pose: { root: { a: -10, x: -18 }, head: -14, legFN: -30, legFF: -24, tail: 16 } },
			{
				at: 0.09,
				pose: {
					root: { a: 7, x: 40, y: -10, sx: 1.08, sy: 0.94 },
					head: { a: 16, x: 8 },
					legFN: -44,
					legFF: -34,
					legBN: 40,
					legBF: 48,
					tail: -16,
				},
				ease: "in",
				look: "shout",
			},
			{
				at: 0.2,
				pose: { root: { a: 4, x: 32 }, head: { a: 8, x: 4 }, legFN: 8, legBN: 20, legBF: 26 },
				ease: "out",
				look: "shout",
			},
			{ at: 0.44, pose: {} },
		],
	},
	be_hit: {
		length: 0.28,
		keys: [
			{ at: 0, pose: { root: { a: -8, x: -12 }, head: -18, tail: 20 }, look: "hurt" },
			{ at: 0.1, pose: { root: { a: -11, x: -18 }, head: -24, tail: 26 }, ease: "out", look: "hurt" },
			{ at: 0.28, pose: {} },
		],
	},
	dead: {
		length: 0.8,
		keys: [
			{ at: 0, pose: { root: { a: -10, x: -12 }, head: -18 }, look: "hurt" },
			{
				at: 0.2,
				pose: { root: { a: -70, x: 10, y: -96 }, head: -24, legFN: -40, legBN: 40 },
				ease: "out",
				look: "out",
			},
			{
				at: 0.44,
				pose: { root: { a: -172, x: 14, y: -164 }, head: 18, legFN: 20, legFF: -14, legBN: -20, legBF: 14 },
				ease: "fall",
				look: "out",
			},
			{
				at: 0.54,
				pose: { root: { a: -184, x: 14, y: -178 }, head: -4, legFN: -10, legBN: 10 },
				ease: "out",
				look: "out",
			},
			{
				at: 0.64,
				pose: { root: { a: -178, x: 14, y: -166 }, head: 10, legFN: 12, legFF: -8, legBN: -12, legBF: 8 },
				ease: "in",
				look: "out",
			},
			{
				at: 0.8,
				pose: { root: { a: -178, x: 14, y: -166 }, head: 10, legFN: 12, legFF: -8, legBN: -12, legBF: 8 },
				look: "out",
			},
		],
	},
});

const BODY = large(
	"$coat",
	"M34 142C30 108 62 92 104 92C146 92 176 108 176 142C176 172 148 184 104 184C62 184 38 172 34 142Z",
);
/**
 * Its thick end lies around 46,134, the pivot that `quad` gives the tail; a tail passed in the
 * style should start there too.
 */
const TAIL = large("$coat", "M48 146C24 150 2 134 -4 108C-4 98 8 96 14 104C20 120 34 126 52 122Z");
/**
 * The rounded top surrounds the pivot at a height of 166, so no corner shows when the leg swings.
 * The foot reaches further to the right, the way the animal faces: for x 54 it runs from 40 to
 * about 78.
 */
const paw = (x: number, fill: string) =>
	small(
		fill,
		`M${x - 13} 166C${x - 13} 148 ${x + 13} 148 ${x + 13} 166L${x + 12} 200C${x + 22} 202 ${x + 24} 212 ${x + 22} 219H${x - 10}Q${x - 14} 218 ${x - 14} 210Z`,
	);

export function quad(style: QuadStyle): Figure {
	// Defaults replace undefined but not null, which is what lets a null `tail` mean none.
	const { tail = TAIL, leg = paw } = style;
	// A leg swings from the hip at 166, whereas a wheel has to turn about its centre at 196; with
	// the hip as pivot it would circle around the body.
	const legPart = (name: string, x: number, fill: string): Part => ({
		name,
		on: "body",
		pivot: [x, style.rolls ? 196 : 166],
		drawing: leg(x, fill),
	});
	// The order is the order of drawing: far legs before the body, which hides their tops, near
	// legs after it. The far legs stand 20 to the right of the near ones, at 74 and 152 against 54
	// and 132.
	const parts: Part[] = [
		...(tail ? [{ name: "tail", on: "body", pivot: [46, 134] as const, loose: 0.6, drawing: tail }] : []),
		legPart("legBF", 74, "$limb:far"),
		legPart("legFF", 152, "$limb:far"),
		{ name: "body", on: "root", pivot: [104, 180], drawing: style.body ?? BODY },
		legPart("legBN", 54, "$limb"),
		legPart("legFN", 132, "$limb"),
		{ name: "head", on: "body", pivot: [140, 128], drawing: style.head },
		...face({
			on: "head",
			looks: "right",
			eyes: [
				{ at: [158, 92], rx: 9, ry: 13 },
				{ at: [192, 88], rx: 8, ry: 12.5 },
			],
			mouth: { at: [190, 116], size: 9, kind: "fang" },
			...style.face,
		}),
	];
	// `limb` points to the coat colour unless the style names its own, so a plain animal needs
	// just "coat".
	return {
		parts: withParts(parts, ...(style.extras ?? [])),
		clips: clips(style.rolls ?? false),
		colors: { limb: "$coat", ...style.colors },
		feet: [112, 220],
		faces: "right",
		scale: style.scale ?? 0.48,
		line: style.line,
		shadow: style.shadow ?? 170,
	};
}
