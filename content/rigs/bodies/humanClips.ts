/*
 * Supplies the five clips of a two-legged figure: standby, run, play, be_hit and dead.
 * `humanClips` is the way in: the attack kind picks a list of keys from ATTACKS, which `attack`
 * turns into the `play` clip, while the other four do not depend on the kind. A pose names just
 * the parts it moves, and the empty pose is the figure at rest, so each blow and `be_hit` end in
 * it, but `dead` ends lying down. The part names used here, such as `handB` and `legF`, must match
 * those of the body that takes the clips.
 */
import type { Clip, Clips, Key, Pose } from "../kit/motion";
import { repeated } from "../kit/motion";

/** How a figure strikes: with a blade, a long point, a spell, by hand from afar, or with something that recoils. */
export type Attack = "swing" | "thrust" | "cast" | "throw" | "shoot";

/**
 * One breath: the chest broadens as it sinks, and 1.03 times 0.965 is about 0.99, so the body
 * seems to keep its bulk. There is no key at 0.9 because the loop leads back to the first one.
 */
const BREATH: Clip = {
	length: 0.9,
	loops: true,
	keys: [
		{ at: 0, pose: {} },
		{
			at: 0.45,
			pose: { body: { sx: 1.03, sy: 0.965 }, head: { a: -2.5, y: 2 }, armF: 6, armB: -3, handB: { a: 4, y: 1.5 } },
		},
	],
};

/**
 * The widest moment of the run, with the legs 90 degrees apart (42 and -48) and the body raised by
 * 8. `legF` is behind here, and `armF` at -46 swings against it.
 */
const STRIDE: Pose = {
	root: 8,
	body: { a: 4, y: -8 },
	head: -8,
	handB: -16,
	armB: -14,
	armF: -46,
	legF: 42,
	legB: -48,
};
/**
 * The same moment half a cycle later, with the legs changed over. `handB` moves just 20 degrees
 * between the two strides, from -16 to 4, whereas `armF` moves 80, so whatever hangs on that hand
 * stays fairly steady.
 */
const OTHER_STRIDE: Pose = {
	root: 8,
	body: { a: 2, y: -8 },
	head: -6,
	handB: 4,
	armB: 10,
	armF: 34,
	legF: -46,
	legB: 40,
};
/**
 * The moment between two strides, when the legs pass each other and the body is at its lowest.
 * `side` says which foot is off the ground: 1 lifts `legF` by 7 while it travels from 42 to -46,
 * and -1 lifts `legB` on its way back to -48. With the wrong sign the foot that carries the weight
 * would leave the ground.
 */
const passing = (side: 1 | -1): Pose => ({
	root: 8,
	body: { a: 3, y: 2, sx: 1.03, sy: 0.96 },
	head: { a: -7, y: 1 },
	handB: -6,
	armF: -8,
	legF: { a: 8 * side, y: side > 0 ? -7 : 0 },
	legB: { a: -8 * side, y: side > 0 ? 0 : -7 },
});

/**
 * Four keys 0.1 apart make two steps. An ease belongs to the way into its key, so the body slows
 * as it rises into a stride ("out") and speeds up as it drops into a passing pose ("in"). The ease
 * on the first key serves the way round from the last one.
 */
const RUN: Clip = {
	length: 0.4,
	loops: true,
	keys: [
		{ at: 0, pose: STRIDE, ease: "out" },
		{ at: 0.1, pose: passing(1), ease: "in" },
		{ at: 0.2, pose: OTHER_STRIDE, ease: "out" },
		{ at: 0.3, pose: passing(-1), ease: "in" },
	],
};

/** The first pose of every attack is its wind-up: the blow lands within a tenth of a second. */
const ATTACKS: Record<Attack, readonly Key[]> = {
	swing: [
		{
			at: 0,
			pose: { root: -8, body: -8, head: 6, handB: { a: -40, x: 14, y: -64 }, armB: -100, armF: -30, legB: -12 },
		},
		{
			at: 0.09,
			pose: {
				root: { a: 10, x: 14 },
				body: { a: 8, sx: 1.05, sy: 0.96 },
				head: -6,
				handB: { a: 66, x: 10, y: -16 },
				armB: -30,
				armF: 46,
				legF: 20,
				legB: -26,
			},
			ease: "in",
			look: "shout",
		},
		{
			at: 0.2,
			pose: {
				root: { a: 12, x: 16 },
				body: 9,
				head: -5,
				handB: { a: 76, x: 8, y: -12 },
				armB: -24,
				armF: 52,
				legF: 22,
				legB: -28,
			},
			ease: "out",
			look: "shout",
		},
		{ at: 0.42, pose: {}, ease: "inOut" },
	],
	thrust: [
		{
			at: 0,
			pose: {
				root: { a: -6, x: -10 },
				body: -8,
				head: 5,
				handB: { a: 26, x: -26, y: -18 },
				armB: 16,
				armF: -34,
				legB: -14,
			},
		},
		{
			at: 0.08,
			pose: {
				root: { a: 10, x: 30, sx: 1.05, sy: 0.96 },
				body: 8,
				head: -8,
				handB: { a: 50, x: 26, y: -30 },
				armB: -40,
				armF: 58,
				legF: 38,
				legB: -36,
			},
			ease: "in",
			look: "shout",
		},
		{
			at: 0.2,
			pose: {
				root: { a: 9, x: 32 },
				body: 7,
				head: -7,
				handB: { a: 48, x: 22, y: -29 },
				armB: -38,
				armF: 54,
				legF: 40,
				legB: -36,
			},
			ease: "out",
			look: "shout",
		},
		{ at: 0.42, pose: {}, ease: "inOut" },
	],
	cast: [
		{
			at: 0,
			pose: {
				root: { a: -5, y: -4 },
				body: -6,
				head: -4,
				handB: { a: -34, x: 4, y: -48 },
				armB: -80,
				armF: 50,
				legF: 10,
				legB: -14,
			},
		},
		{
			at: 0.09,
			pose: {
				root: { a: 7, x: 8, sx: 1.04, sy: 0.97 },
				body: 6,
				head: -4,
				handB: { a: 14, x: 20, y: -34 },
				armB: -58,
				armF: -40,
				legF: 14,
				legB: -20,
			},
			ease: "in",
			look: "shout",
		},
		{
			at: 0.24,
			pose: {
				root: { a: 5, x: 8 },
				body: 5,
				head: -3,
				handB: { a: 8, x: 18, y: -36 },
				armB: -54,
				armF: -32,
				legF: 12,
				legB: -18,
			},
			ease: "out",
			look: "shout",
		},
		{ at: 0.46, pose: {}, ease: "inOut" },
	],
	throw: [
		{
			at: 0,
			pose: {
				root: -10,
				body: -12,
				head: 8,
				handB: { a: -70, x: -8, y: -58 },
				armB: -130,
				armF: -60,
				legF: -8,
				legB: -22,
			},
		},
		{
			at: 0.08,
			pose: {
				root: { a: 12, x: 10 },
				body: { a: 10, sx: 1.04, sy: 0.97 },
				head: -8,
				handB: { a: 28, x: 24, y: -34 },
				armB: -50,
				armF: 50,
				legF: 26,
				legB: -24,
			},
			ease: "in",
			look: "shout",
		},
		{
			at: 0.2,
			pose: {
				root: { a: 14, x: 12 },
				body: 12,
				head: -8,
				handB: { a: 60, x: 14, y: -16 },
				armB: -20,
				armF: 58,
				legF: 28,
				legB: -24,
			},
			ease: "out",
		},
		{ at: 0.4, pose: {}, ease: "inOut" },
	],
	shoot: [
		{
			at: 0,
			pose: { root: 3, body: 2, head: -2, handB: { a: -10, x: 12, y: -24 }, armB: -46, armF: -58, legF: 10, legB: -12 },
		},
		{
			at: 0.05,
			pose: {
				root: { a: -6, x: -12, sx: 1.04, sy: 0.96 },
				body: -5,
				head: 4,
				handB: { a: -26, x: -2, y: -28 },
				armB: -56,
				armF: -76,
				legF: 12,
				legB: -20,
			},
			ease: "out",
			look: "shout",
		},
		{
			at: 0.16,
			pose: {
				root: { a: -3, x: -8 },
				body: -2,
				head: 1,
				handB: { a: -14, x: 8, y: -25 },
				armB: -48,
				armF: -60,
				legF: 10,
				legB: -16,
			},
		},
		{ at: 0.4, pose: {}, ease: "inOut" },
	],
};

/**
 * Both `be_hit` and `dead` start from this pose, so a blow looks the same at first whether or not
 * it is the last. Spreading it copies one level deep: a key that gives its own `root` replaces the
 * whole of it and must state `a` and `x` again.
 */
const HURT: Pose = { root: { a: -14, x: -10 }, body: -6, head: -10, handB: 24, armB: -6, armF: 34, legB: -22 };
/**
 * Holds no `root`, so each key that spreads it adds one, and what is written after the spread
 * wins, as with the legs at 0.52. The height comes from `girth`: at 52 the root's `y` is -48 on
 * impact, -62 in the bounce and -52 at rest.
 */
const LYING: Pose = { head: 8, handB: { a: 146, x: -16, y: 10 }, armF: 30, legF: 10, legB: -14 };

const attack = (kind: Attack): Clip => {
	const keys = ATTACKS[kind];
	// The clip ends with its last key, 0.42 for "swing" and 0.46 for "cast", so retiming a blow
	// needs no second change. This relies on the keys standing in order of time and on the list
	// not being empty.
	return { length: keys[keys.length - 1].at, keys };
};

/** `girth` is how high the figure lies when it has fallen on its back: more for those with a tail. */
export const humanClips = (kind: Attack, girth = 52): Clips => ({
	standby: repeated(BREATH, 3, [1.5]),
	run: RUN,
	play: attack(kind),
	be_hit: {
		length: 0.3,
		keys: [
			{ at: 0, pose: HURT, look: "hurt" },
			{ at: 0.1, pose: { ...HURT, root: { a: -17, x: -14, sx: 0.97, sy: 1.03 } }, ease: "out", look: "hurt" },
			{ at: 0.3, pose: {}, ease: "inOut" },
		],
	},
	dead: {
		length: 0.85,
		keys: [
			{ at: 0, pose: HURT, look: "hurt" },
			{
				at: 0.2,
				pose: {
					root: { a: -38, x: 6, y: -46 },
					body: -6,
					head: -14,
					handB: { a: 70, y: -8 },
					armF: 70,
					legF: -24,
					legB: -46,
				},
				ease: "out",
				look: "hurt",
			},
			{
				at: 0.42,
				pose: { ...LYING, root: { a: -86, x: 62, y: 4 - girth, sx: 0.95, sy: 1.04 } },
				ease: "fall",
				look: "out",
			},
			{
				at: 0.52,
				pose: { ...LYING, root: { a: -78, x: 62, y: -10 - girth }, legF: -4, legB: -30 },
				ease: "out",
				look: "out",
			},
			{ at: 0.64, pose: { ...LYING, root: { a: -82, x: 62, y: -girth } }, ease: "in", look: "out" },
			{ at: 0.85, pose: { ...LYING, root: { a: -82, x: 62, y: -girth } }, look: "out" },
		],
	},
});
