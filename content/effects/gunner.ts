/*
 * Draws a small figure with a cork gun and gives it two clips, one for running and one for a shot.
 * The same role goes to costume, which makes the pictures, and to act, which refers to them by
 * role, part and look; a look that act uses must therefore be among those given to costume. In the
 * shot, the flash starts at 0.19 seconds, on the last key before the recoil, and the smoke follows
 * at 0.2 and ends with the clip at 0.42.
 */
import type { Clip, Pose } from "../rigs/kit/motion";
import { flat, large, line, oval, small } from "../rigs/kit/shapes";
import { act, costume } from "./kit/actor";
import type { Effect } from "./kit/effect";
import { fling, moved, pop } from "./kit/pieces";
import { STUB_RUN, stubRole } from "./kit/stubs";

/** Held by its grip, the muzzle up until the arm lowers it. */
const corkGun =
	small("$wood", "M-10 18L-12 -16H12L14 14C12 28 -8 30 -10 18Z") +
	large("$brass", "M-12 -14L-14 -78C-30 -86 -32 -108 -26 -116H28C34 -108 32 -86 16 -78L14 -14Z") +
	small("$gold", "M-17 -40H19V-28H-17Z") +
	small("#7A4B6B", oval(1, -116, 27, 9)) +
	line("$ink", 4, "M14 -8C26 -8 26 8 14 8");

/**
 * The bandana's part is added behind the stub's own parts in the list, so it is painted over them;
 * the word "front" beside it is dropped by stubRole. Its pivot is measured in the drawing, not
 * from the feet: 127,112 less the feet at 128,223 is -1,-111, which at scale 0.6 puts it about 67
 * pixels above the ground when the figure is at rest.
 */
const gunner = stubRole(
	"gunner",
	{
		weapon: corkGun,
		lean: 0,
		colors: { boot: "#8A5BE8" },
		extras: [
			[
				"front",
				{
					name: "bandana",
					on: "body",
					pivot: [127, 112],
					drawing:
						small("#E8504F", "M70 112C92 126 164 126 186 110L187 128C166 142 90 142 69 130Z") +
						small(
							"#E8504F",
							"M74 116C52 104 38 114 24 104C28 124 40 134 54 130C44 138 40 146 42 154C62 150 74 138 78 126Z",
						),
					loose: 0.2,
				},
			],
		],
	},
	0.6,
);

/**
 * Stands in two keys of the shot, at 0.1 and at 0.19 seconds, where the second replaces the whole
 * root and leaves arms and legs as they are. The muzzle's place below is a fixed point that isn't
 * worked out from this pose, so a change to the arms here, or to the scale of the role, needs a
 * new look at that point too.
 */
const AIM: Pose = {
	root: 4,
	body: 2,
	handB: { a: 92, x: 12, y: -26 },
	armF: { a: -60, x: 40, y: -4 },
	legF: 14,
	legB: -16,
};

/** The corks leave after a fifth of a second. */
const play: Clip = {
	length: 0.42,
	keys: [
		{ at: 0, pose: { body: -4, handB: { a: 50, x: 0, y: -30 }, armF: -20 } },
		{ at: 0.1, pose: AIM, ease: "out" },
		{ at: 0.19, pose: { ...AIM, root: { a: 7, sx: 1.04, sy: 0.96 } } },
		{
			at: 0.23,
			pose: {
				root: { a: -16, x: -30, sx: 0.96, sy: 1.04 },
				body: -8,
				handB: { a: 66, x: -10, y: -34 },
				armF: { a: -90, x: 20, y: -10 },
				legF: 26,
				legB: -30,
			},
			ease: "out",
		},
		{ at: 0.32, pose: { root: { a: -4, x: -10 }, handB: { a: 60, x: 4, y: -24 }, armF: -40 }, ease: "inOut" },
		{ at: 0.42, pose: { root: 2, handB: { a: 30, y: -10 } }, ease: "inOut" },
	],
};

/** Where the muzzle is when it goes off. */
const MUZZLE = { x: 88, y: -48 };

/** A Stub with a cork gun and a reputation. */
export default {
	pictures: {
		...costume(gunner, "calm", "shout"),
		bang:
			flat("#FFB52E", "M-20 0L-6 -14L2 -34L14 -14L44 -20L26 -2L48 14L16 12L4 32L-4 12Z") +
			flat("#FFFFFF", "M-10 0L0 -8L6 -18L12 -7L28 -9L17 0L28 9L12 7L5 17L0 7Z"),
		smoke: flat("#FFFFFF", "M-20 8C-30 -2 -18 -16 -8 -12C-4 -24 20 -20 18 -8C28 -4 22 10 12 8C6 16 -12 16 -20 8Z", 0.9),
		puff: flat("#F6E6CC", "M-20 8C-30 -2 -18 -16 -8 -12C-4 -24 20 -20 18 -8C28 -4 22 10 12 8C6 16 -12 16 -20 8Z", 0.9),
	},
	clips: {
		run: {
			length: STUB_RUN.length,
			loops: true,
			pieces: [
				...[0, 0.2].map((at) =>
					moved("puff", [
						{ at, x: -18, y: -4, size: 0.3 },
						{ at: at + 0.1, x: -44, y: -12, size: 0.9, ease: "out" },
						{ at: at + 0.2, x: -76, y: -20, size: 0.5, opacity: 0 },
					]),
				),
				...act(gunner, STUB_RUN),
			],
		},
		play: {
			length: play.length,
			pieces: [
				...act(gunner, play, { look: "shout" }),
				pop("bang", 1.3, { ...MUZZLE, at: 0.19, length: 0.14 }),
				...fling("smoke", {
					count: 4,
					reach: 60,
					from: -50,
					arc: 100,
					...MUZZLE,
					at: 0.2,
					length: 0.22,
					size: 0.8,
					sink: -16,
				}),
			],
		},
	},
} satisfies Effect;
