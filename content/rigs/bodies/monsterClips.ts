/*
 * Builds the clips of small hopping monsters from a handful of numbers instead of one fixed table.
 * `hopClips` makes two helpers, `squash` and `stretch`, that carry the monster's softness, uses
 * them in its own poses and hands them to `attackClip`, so that one setting shapes standing,
 * hopping, striking and being hit. The two endings, MELT and TOPPLE, are constants that take no
 * notice of softness, height or beat.
 */
import { type Clip, type Clips, type Key, type Pose, repeated } from "../kit/motion";

/** How a small monster gets about and strikes. */
export interface HopStyle {
	/** Height of its hops in units. */
	readonly height?: number;
	/** How soft it is: 1 wobbles like wax, 0.3 is a nut. */
	readonly soft?: number;
	/** Seconds for one hop. */
	readonly beat?: number;
	/** Lunges at its enemy, or puffs up and spits. */
	readonly attack?: "lunge" | "spit" | "spin";
	/** Melts when beaten instead of toppling over. */
	readonly melts?: boolean;
}

/** Feet, caps and arms that follow a hop; bodies without them pass them over. */
const legsUp: Pose = { footF: { a: 14, y: -2 }, footB: { a: -14, y: -2 }, armF: -46, armB: 40 };

/**
 * The defaults give a soft monster that lunges, hops 34 units high twice a second and topples.
 * They fill in fields left out, but the object itself must be passed, if only as `{}`.
 */
export function hopClips({ height = 34, soft = 1, beat = 0.5, attack = "lunge", melts = false }: HopStyle): Clips {
	// An amount of 1 at softness 1 gives 1.12 by 0.88; at softness 0.3 it is just 1.036 by 0.964.
	// Amounts above 1 are used for hard knocks.
	const squash = (amount: number) => ({ sx: 1 + 0.12 * soft * amount, sy: 1 - 0.12 * soft * amount });
	// The counterpart in the air: an amount of 1 at softness 1 gives 0.9 by 1.12, which keeps the
	// area nearly the same.
	const stretch = (amount: number) => ({ sx: 1 - 0.1 * soft * amount, sy: 1 + 0.12 * soft * amount });
	// Key times are shares of the beat, so a slower hop keeps its shape: at 0.5 they fall at 0,
	// 0.1, 0.24 and 0.41. The loop back to the first key is the landing, where the stretch of the
	// fall turns into the squash.
	const hop: Clip = {
		length: beat,
		loops: true,
		keys: [
			{ at: 0, pose: { root: squash(1), armF: 12, armB: -10 } },
			{ at: beat * 0.2, pose: { root: { y: -height * 0.35, a: -3, ...stretch(1) }, ...legsUp }, ease: "in" },
			{ at: beat * 0.48, pose: { root: { y: -height, ...stretch(0.3) }, ...legsUp }, ease: "out" },
			{ at: beat * 0.82, pose: { root: { y: -height * 0.1, a: 3, ...stretch(0.9) }, armF: -20, armB: 16 }, ease: "in" },
		],
	};
	// Uses less than half the squash of a landing, and its length does not follow `beat`, so quick
	// and slow hoppers breathe alike.
	const standby: Clip = {
		length: 1.2,
		loops: true,
		keys: [
			{ at: 0, pose: {} },
			{ at: 0.6, pose: { root: squash(0.45), armF: 6, armB: -6 } },
		],
	};
	// The last argument for `run` grows with the beat, 1.15 at 0.5, to stay at the same point of
	// the four hops. A fixed number would drift when the beat changes.
	return {
		standby: repeated(standby, 2, [1.4]),
		run: repeated(hop, 4, [beat * 2.3]),
		play: attackClip(attack, squash, stretch),
		be_hit: {
			length: 0.28,
			keys: [
				{ at: 0, pose: { root: { a: -12, x: -12, ...squash(1.3) }, armF: -50, armB: 40 }, look: "hurt" },
				{ at: 0.1, pose: { root: { a: -15, x: -16, ...stretch(1) }, armF: -60, armB: 46 }, ease: "out", look: "hurt" },
				{ at: 0.28, pose: {}, ease: "inOut" },
			],
		},
		dead: melts ? MELT : TOPPLE,
	};
}

/**
 * The result is spread into a `root` next to `a`, `x` and `y`, so it must hold nothing but the two
 * scales or it would overwrite them.
 */
type Size = (amount: number) => { sx: number; sy: number };

function attackClip(attack: NonNullable<HopStyle["attack"]>, squash: Size, stretch: Size): Clip {
	// The Record type makes the compiler ask for a list of keys for each way of attacking. "spin"
	// turns the body from -30 up to 360 and ends there instead of in the empty pose: 360 looks the
	// same as 0, while going back to 0 would unwind the whole turn.
	const ways: Record<typeof attack, readonly Key[]> = {
		lunge: [
			{ at: 0, pose: { root: { a: -14, x: -14, ...squash(1.2) }, armF: 30, armB: -30 } },
			{
				at: 0.09,
				pose: { root: { a: 16, x: 34, y: -16, ...stretch(1.1) }, armF: -70, armB: 60, footF: 20, footB: -16 },
				ease: "in",
				look: "shout",
			},
			{ at: 0.2, pose: { root: { a: 10, x: 26, ...squash(1.2) }, armF: -30, armB: 24 }, ease: "in", look: "shout" },
			{ at: 0.42, pose: {}, ease: "inOut" },
		],
		spit: [
			{ at: 0, pose: { root: { a: -10, x: -8, ...stretch(1.2) }, armF: 20, armB: -20 } },
			{ at: 0.07, pose: { root: { a: 10, x: 12, ...squash(1.5) }, armF: -50, armB: 40 }, ease: "in", look: "shout" },
			{ at: 0.18, pose: { root: { a: -6, x: -8, ...stretch(0.6) }, armF: -20, armB: 16 }, ease: "out", look: "shout" },
			{ at: 0.42, pose: {}, ease: "inOut" },
		],
		spin: [
			{ at: 0, pose: { root: { x: -14, ...squash(1.2) }, body: -30 } },
			{ at: 0.1, pose: { root: { x: 36, y: -20, ...stretch(0.4) }, body: 150 }, ease: "in", look: "shout" },
			{ at: 0.24, pose: { root: { x: 24, y: -14 }, body: 330 }, ease: "linear", look: "shout" },
			{ at: 0.36, pose: { root: { x: 6, ...squash(1) }, body: 360 }, ease: "out" },
			{ at: 0.46, pose: { body: 360 }, ease: "inOut" },
		],
	};
	const keys = ways[attack];
	// As the last key sets the length, "lunge" and "spit" last 0.42 and "spin" 0.46.
	return { length: keys[keys.length - 1].at, keys };
}

/**
 * Moves nothing but the root, so it suits a body whatever its parts are. The last key is not a
 * rest pose: the monster stays a puddle, 1.46 wide and 0.3 high.
 */
const MELT: Clip = {
	length: 0.7,
	keys: [
		{ at: 0, pose: { root: { a: -10, x: -10, sx: 1.2, sy: 0.8 } }, look: "hurt" },
		{ at: 0.16, pose: { root: { a: -4, x: -20, y: -40, sx: 0.84, sy: 1.22 } }, ease: "out", look: "out" },
		{ at: 0.32, pose: { root: { x: -24, sx: 1.3, sy: 0.6 } }, ease: "fall", look: "out" },
		{ at: 0.42, pose: { root: { x: -24, sx: 1.12, sy: 0.72 } }, ease: "out", look: "out" },
		{ at: 0.7, pose: { root: { x: -24, sx: 1.46, sy: 0.3 } }, ease: "in", look: "out" },
	],
};

/**
 * Falls past the flat position to -94, bounces to -84 and settles at -90. The last two keys are
 * equal in `root`, which holds it still from 0.57 to 0.7.
 */
const TOPPLE: Clip = {
	length: 0.7,
	keys: [
		{ at: 0, pose: { root: { a: -12, x: -10, sx: 1.1, sy: 0.9 }, armF: -60, armB: 50 }, look: "hurt" },
		{
			at: 0.18,
			pose: { root: { a: -40, x: 4, y: -50 }, armF: -80, armB: 70, footF: 30, footB: -30 },
			ease: "out",
			look: "out",
		},
		{ at: 0.38, pose: { root: { a: -94, x: 40, y: -62, sx: 0.92, sy: 1.06 }, armF: -20 }, ease: "fall", look: "out" },
		{ at: 0.47, pose: { root: { a: -84, x: 40, y: -78 }, footF: 24, footB: -24 }, ease: "out", look: "out" },
		{ at: 0.57, pose: { root: { a: -90, x: 40, y: -64 } }, ease: "in", look: "out" },
		{ at: 0.7, pose: { root: { a: -90, x: 40, y: -64 } }, look: "out" },
	],
};
