/*
 * Puts together a monster that hovers on two wings, and works out its clips from the pace of the
 * wings and its height above the ground. The function wings turns one number into a pose for both
 * wings, and every clip is built on it. The height is turned into units of the drawing once and
 * then goes both to the figure and to the fall in "dead", so the body ends on the ground.
 */
import type { Palette } from "../kit/colors";
import { type FaceStyle, face } from "../kit/face";
import { type Figure, type Part, type Place, withParts } from "../kit/figure";
import type { Clip, Clips, Key, Pose } from "../kit/motion";

export interface FlyerStyle {
	readonly colors: Palette;
	/** Around 84,112. */
	readonly body: string;
	/** Far and near wing, growing from 118,98 up and back. */
	readonly wings?: readonly [far: string, near: string];
	readonly face?: Partial<FaceStyle>;
	readonly extras?: readonly (readonly [Place, Part])[];
	readonly scale?: number;
	/** Seconds for one beat of the wings. */
	readonly beat?: number;
	readonly attack?: "dive" | "spit";
	readonly feet?: readonly [number, number];
	/**
	 * Width of the shadow, 110 if left out; unlike hover it is not divided by the scale.
	 */
	readonly shadow?: number;
	readonly line?: number;
	/** Design pixels above its shadow. */
	readonly hover?: number;
}

/**
 * How far it bobs up and down from its height, in units of the drawing: at a scale of 0.5 that is
 * 4.5 on the page.
 */
const BOB = 9;

/** Wings folded by a share of a beat: 0 spread, 1 folded. */
const wings = (fold: number): Pose => ({
	wingF: { a: -14 + 34 * fold, sx: 1 - 0.5 * fold },
	wingB: { a: 12 - 34 * fold, sx: 1 - 0.42 * fold },
});

/** Flapping at one pace and bobbing at a slower one. */
function hovering(beat: number, beats: number, lean: number): Clip {
	// Two keys for each beat, spread on even ones and folded on odd ones. With 8 beats of 0.16
	// there are 16 keys, 0.08 apart, the last at 1.2. The loop ends at 1.28, where a key would
	// only repeat the first.
	const keys: Key[] = [];
	for (let i = 0; i < beats * 2; i++) {
		// One slow wave over the whole clip, however many beats it has. With 8 beats it is 1 at
		// key 4 and -1 at key 12, and back at 0 where the loop closes.
		const wave = Math.sin((i / (beats * 2)) * 2 * Math.PI);
		keys.push({
			at: (i * beat) / 2,
			pose: { root: { y: wave * BOB, a: lean + wave * 1.5 }, body: { y: i % 2 ? -2.5 : 1.5 }, ...wings(i % 2) },
			ease: i % 2 ? "out" : "in",
		});
	}
	// One blink, at 60 % of the loop: 0.768 seconds into a loop of 1.28.
	return { length: beat * beats, loops: true, keys, blinks: [beat * beats * 0.6] };
}

/** `fall` is the way down to the ground. */
function flyerClips(beat: number, attack: "dive" | "spit", fall: number): Clips {
	const play: Record<typeof attack, readonly Key[]> = {
		dive: [
			{ at: 0, pose: { root: { a: -18, x: -16, y: -18 }, ...wings(0) } },
			{ at: 0.09, pose: { root: { a: 22, x: 36, y: 26, sx: 1.08, sy: 0.94 }, ...wings(1) }, ease: "in", look: "shout" },
			{ at: 0.2, pose: { root: { a: 8, x: 26, y: 4 }, ...wings(0) }, ease: "out", look: "shout" },
			{ at: 0.32, pose: { root: { x: 8, y: -8 }, ...wings(1) }, ease: "inOut" },
			{ at: 0.44, pose: wings(0), ease: "inOut" },
		],
		spit: [
			{ at: 0, pose: { root: { a: -14, x: -8, y: -8, sx: 0.94, sy: 1.06 }, ...wings(0) } },
			{ at: 0.07, pose: { root: { a: 14, x: 12, y: 2, sx: 1.1, sy: 0.92 }, ...wings(1) }, ease: "in", look: "shout" },
			{ at: 0.18, pose: { root: { a: -8, x: -10, y: -4 }, ...wings(0) }, ease: "out", look: "shout" },
			{ at: 0.32, pose: wings(1), ease: "inOut" },
			{ at: 0.44, pose: wings(0), ease: "inOut" },
		],
	};
	// The clip is as long as its last key says, so a key added at the end lengthens the attack by
	// itself. Both attacks now end at 0.44, with the wings spread as at the start of a beat.
	const keys = play[attack];
	return {
		standby: hovering(beat * 1.25, 8, 0),
		run: hovering(beat, 8, 5),
		play: { length: keys[keys.length - 1].at, keys },
		be_hit: {
			length: 0.28,
			keys: [
				{ at: 0, pose: { root: { a: -20, x: -14, y: -6 }, ...wings(0.8) }, look: "hurt" },
				{ at: 0.1, pose: { root: { a: -26, x: -20, y: -10 }, ...wings(0) }, ease: "out", look: "hurt" },
				{ at: 0.28, pose: wings(0), ease: "inOut" },
			],
		},
		dead: {
			length: 0.8,
			keys: [
				{ at: 0, pose: { root: { a: -20, x: -12, y: -8 }, ...wings(0) }, look: "hurt" },
				{ at: 0.16, pose: { root: { a: -44, x: -22, y: -34 }, ...wings(1) }, ease: "out", look: "out" },
				{
					at: 0.46,
					pose: { root: { a: 16, x: -26, y: fall, sx: 1.12, sy: 0.84 }, ...wings(0.3) },
					ease: "fall",
					look: "out",
				},
				{
					at: 0.56,
					pose: { root: { a: 8, x: -26, y: fall - 22, sx: 0.96, sy: 1.04 }, ...wings(0.8) },
					ease: "out",
					look: "out",
				},
				{
					at: 0.66,
					pose: { root: { a: 12, x: -26, y: fall, sx: 1.08, sy: 0.9 }, ...wings(0.5) },
					ease: "in",
					look: "out",
				},
				{ at: 0.8, pose: { root: { a: 12, x: -26, y: fall, sx: 1.04, sy: 0.94 }, ...wings(0.6) }, look: "out" },
			],
		},
	};
}

/** Something that hovers on two wings. Drawn facing left. */
export function flyer(style: FlyerStyle): Figure {
	// The wings are taken as "pair", because wings is already the function that poses them.
	const { scale = 0.5, beat = 0.16, attack = "dive", wings: pair, feet = [96, 166] } = style;
	// From design pixels to units of the drawing: 110 at a scale of 0.5 becomes 220. A smaller
	// scale gives a larger number, so the height on the page stays the same.
	const hover = (style.hover ?? 110) / scale;
	// Without a drawing there is no part. The clips still pose "wingF" and "wingB" then.
	const wing = (name: string, pivot: readonly [number, number], drawing?: string): Part[] =>
		drawing ? [{ name, on: "body", pivot, drawing }] : [];
	// The far wing comes first and the near one after the face, so the body sits between them.
	// Extras are added afterwards by withParts.
	const parts: Part[] = [
		...wing("wingB", [120, 96], pair?.[0]),
		{ name: "body", on: "root", pivot: [88, 118], drawing: style.body },
		...face({
			on: "body",
			looks: "left",
			eyes: [
				{ at: [60, 108], rx: 11, ry: 15 },
				{ at: [100, 110], rx: 12, ry: 16 },
			],
			mouth: { at: [81, 132], size: 10, kind: "small" },
			...style.face,
		}),
		...wing("wingF", [128, 100], pair?.[1]),
	];
	// Hover is handed on in units of the drawing, not in the pixels of the style.
	return {
		parts: withParts(parts, ...(style.extras ?? [])),
		clips: flyerClips(beat, attack, hover),
		colors: style.colors,
		feet,
		faces: "left",
		scale,
		line: style.line,
		shadow: style.shadow ?? 110,
		hover,
	};
}
