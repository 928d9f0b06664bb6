/*
 * Gives movement to a big figure whose parts arrive fully drawn; nothing is drawn here. The clips
 * reach the parts by name, so the names in the style's list have to match those in the poses.
 * Standing, walking, being hit and dying are shared by all brutes, and the style chooses between
 * two attacks. The size of the shadow reaches into the clips too, as it decides how high the body
 * lies after its fall.
 */
import type { Palette } from "../kit/colors";
import { type Figure, type Part, type Place, withParts } from "../kit/figure";
import { type Clip, type Clips, type Pose, repeated } from "../kit/motion";

export interface BruteStyle {
	readonly colors: Palette;
	/**
	 * From back to front, drawn facing left around 200,220, standing on 190,371. Clips move "armB", "footB", "footF", "body",
	 * "mouth", "eyes", "hat" and "armF"; the weapon hangs on "armF".
	 */
	readonly parts: readonly Part[];
	readonly extras?: readonly (readonly [Place, Part])[];
	readonly scale?: number;
	/**
	 * The point of the drawing that stands on the ground; 190,371 if left out.
	 */
	readonly feet?: readonly [number, number];
	/**
	 * Width of the shadow, 320 if left out. It also sets the height of the fallen body, see brute.
	 */
	readonly shadow?: number;
	readonly line?: number;
	readonly attack?: "slam" | "stomp";
}

/**
 * Only the rest and the fullest breath have keys; the way back to rest is the loop's.
 */
const breath: Clip = {
	length: 1.5,
	loops: true,
	keys: [
		{ at: 0, pose: {} },
		{
			at: 0.75,
			pose: {
				body: { sx: 1.025, sy: 0.975 },
				armF: { a: -3, y: 3 },
				armB: { a: 3, y: 3 },
				hat: 2,
				mouth: { sy: 1.04 },
			},
		},
	],
};

/**
 * The body at its highest, a little taller and narrower. Walk uses it at 0.2 and 0.6, when one
 * foot is in the air.
 */
const heave: Pose = { body: { y: -10, sx: 0.985, sy: 1.02 }, mouth: { sy: 0.96 } };
/**
 * The body as the weight comes down, wider and flatter at 0 and 0.4. The area hardly changes:
 * 1.035 times 0.96 is about 0.99. A larger stretch one way needs a smaller one the other way, or
 * the body seems to grow.
 */
const land: Pose = { body: { y: 3, sx: 1.035, sy: 0.96 }, mouth: { sy: 1.06 } };

/** From one foot to the other, with the whole weight. */
const walk: Clip = {
	length: 0.8,
	loops: true,
	keys: [
		{ at: 0, pose: { ...land, root: -2, footF: { x: -10 }, footB: { x: 10 }, armF: 6, armB: -8 } },
		{
			at: 0.2,
			pose: { ...heave, root: 3, footF: { y: -20, a: 12 }, footB: { x: -2 }, armF: -4, armB: 4 },
			ease: "out",
		},
		{ at: 0.4, pose: { ...land, root: 4, footF: { x: 14 }, footB: { x: -12 }, armF: -9, armB: 8 }, ease: "in" },
		{ at: 0.6, pose: { ...heave, root: 1, footF: { x: 2 }, footB: { y: -20, a: 12 }, armF: 0, armB: 2 }, ease: "out" },
	],
};

/**
 * Starts with the arm already raised, so there is no slow wind-up: the blow lands at 0.1, is held
 * until 0.28 and then eases back to rest. The empty last pose lets the next clip take over without
 * a jump.
 */
const slam: Clip = {
	length: 0.62,
	keys: [
		{
			at: 0,
			pose: {
				root: { a: -9, x: -12 },
				body: { sx: 0.97, sy: 1.04 },
				armF: { a: -92, x: 10, y: -20 },
				armB: 40,
				hat: -6,
			},
		},
		{
			at: 0.1,
			pose: {
				root: { a: 9, x: 28 },
				body: { sx: 1.07, sy: 0.92 },
				armF: { a: 26, x: 14, y: 8 },
				armB: -36,
				hat: 8,
				mouth: { sy: 1.2 },
			},
			ease: "in",
			look: "shout",
		},
		{
			at: 0.28,
			pose: {
				root: { a: 7, x: 28 },
				body: { sx: 1.02, sy: 0.98 },
				armF: { a: 20, x: 12 },
				armB: -26,
				hat: 2,
				mouth: { sy: 1.1 },
			},
			ease: "out",
			look: "shout",
		},
		{ at: 0.62, pose: {}, ease: "inOut" },
	],
};

/**
 * The whole body is in the air at 0, 34 up, and comes down at 0.1. Length and moment of the blow
 * are those of slam, so either can serve as "play" with the same timing.
 */
const stomp: Clip = {
	length: 0.62,
	keys: [
		{ at: 0, pose: { root: { a: -8, y: -34, sx: 0.95, sy: 1.06 }, armF: -70, armB: 70, footF: 16, footB: -10 } },
		{
			at: 0.1,
			pose: {
				root: { a: 6, x: 20, sx: 1.1, sy: 0.88 },
				armF: { a: 24, y: 10 },
				armB: { a: -24, y: 10 },
				mouth: { sy: 1.2 },
			},
			ease: "in",
			look: "shout",
		},
		{ at: 0.26, pose: { root: { a: 3, x: 18, sx: 0.98, sy: 1.03 }, armF: 6, armB: -6 }, ease: "out", look: "shout" },
		{ at: 0.62, pose: {}, ease: "inOut" },
	],
};

/** `girth` is how high it lies when it has fallen on its back. */
const clips = (attack: "slam" | "stomp", girth: number): Clips => ({
	standby: repeated(breath, 2, [1.9]),
	run: repeated(walk, 2, [1.1]),
	play: attack === "slam" ? slam : stomp,
	be_hit: {
		length: 0.3,
		keys: [
			{
				at: 0,
				pose: { root: { a: -5, x: -8 }, body: { sx: 0.98, sy: 1.02 }, armF: 12, armB: -12, hat: -7 },
				look: "hurt",
			},
			{ at: 0.1, pose: { root: { a: -6, x: -10 }, armF: 16, armB: -14, hat: -10 }, ease: "out", look: "hurt" },
			{ at: 0.3, pose: {}, ease: "inOut" },
		],
	},
	dead: {
		length: 1.1,
		keys: [
			{ at: 0, pose: { root: { a: -6, x: -8 }, armF: 20, armB: -20, hat: -8 }, look: "hurt" },
			{
				at: 0.25,
				pose: { root: { a: 5, x: 4 }, armF: -30, armB: 24, hat: 10, footF: { y: -14 } },
				ease: "inOut",
				look: "hurt",
			},
			{
				at: 0.62,
				pose: { root: { a: -78, x: 70, y: -girth, sx: 0.97, sy: 1.02 }, armF: 60, armB: -50, hat: -14 },
				ease: "fall",
				look: "out",
			},
			{
				at: 0.74,
				pose: { root: { a: -72, x: 70, y: -girth - 14 }, armF: 30, armB: -20, hat: 16 },
				ease: "out",
				look: "out",
			},
			{ at: 0.86, pose: { root: { a: -78, x: 70, y: -girth }, armF: 44, armB: -34, hat: 6 }, ease: "in", look: "out" },
			{ at: 1.1, pose: { root: { a: -78, x: 70, y: -girth }, armF: 44, armB: -34, hat: 6 }, look: "out" },
		],
	},
});

/** Something big and heavy on two feet. */
export function brute(style: BruteStyle): Figure {
	// Girth is 0.4 of the shadow: 320 gives 128, so the dead body lies at y -128 and bounces once
	// to -142. A brute with a smaller shadow lies lower. A style that sets the shadow should be
	// looked at in its "dead" clip as well.
	return {
		parts: withParts(style.parts, ...(style.extras ?? [])),
		clips: clips(style.attack ?? "slam", (style.shadow ?? 320) * 0.4),
		colors: style.colors,
		feet: style.feet ?? [190, 371],
		faces: "left",
		scale: style.scale ?? 0.64,
		line: style.line ?? 5.5,
		shadow: style.shadow ?? 320,
	};
}
