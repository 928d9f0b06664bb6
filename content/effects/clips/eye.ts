/*
 * Builds a winged eyeball out of jointed parts and gives it three acted clips, plus a ray that it
 * shoots. Horns, wings, iris and lids all sit on the ball, which sits on the root, so most keys
 * squash the ball and then adjust the lids and wings. The clips are meant to follow one another:
 * open lifts the lids, stare loops with them wide, and close starts from the first pose of stare.
 * The ray clip has no figure in it; its beam, rings, sparks and scorch are all placed by far along
 * one slanted line.
 */
import type { Part } from "../../rigs/kit/figure";
import type { Clip, Pose } from "../../rigs/kit/motion";
import { flat, large, oval, small } from "../../rigs/kit/shapes";
import { act, costume, type Role } from "../kit/actor";
import type { Effect } from "../kit/effect";
import { coarse, fling, moved } from "../kit/pieces";

/** The eye hangs in the air at 0,0 and looks down to the right, where the enemies are. */
const parts: Part[] = [
	{
		name: "horns",
		on: "ball",
		pivot: [0, -20],
		drawing: small(
			"$horn",
			"M-40 -36C-66 -52 -70 -82 -56 -98C-50 -78 -34 -66 -16 -58ZM40 -36C66 -52 70 -82 56 -98C50 -78 34 -66 16 -58Z",
		),
	},
	{
		name: "wingB",
		on: "ball",
		pivot: [-44, 0],
		drawing: small(
			"$skin2:far",
			"M-40 6C-70 -40 -104 -44 -132 -26C-116 -20 -114 -8 -118 6C-100 0 -92 10 -92 24C-76 14 -64 20 -58 30Z",
		),
		loose: 0.2,
	},
	{
		name: "wingF",
		on: "ball",
		pivot: [44, 0],
		drawing: small("$skin2", "M40 6C70 -40 104 -44 132 -26C116 -20 114 -8 118 6C100 0 92 10 92 24C76 14 64 20 58 30Z"),
		loose: 0.2,
	},
	{
		name: "ball",
		on: "root",
		pivot: [0, 0],
		drawing:
			large("$white2", oval(0, 0, 62, 60)) +
			flat("#FF9AB8", "M-58 8L-34 4L-48 14L-26 18L-46 22ZM52 -24L34 -20L46 -30L30 -38L44 -40Z", 0.7),
	},
	{
		name: "iris",
		on: "ball",
		pivot: [12, 8],
		line: 0,
		drawing:
			flat("#7A2AD0", oval(14, 10, 33)) +
			flat("#C77BFF", oval(14, 10, 25)) +
			flat("#34183F", oval(15, 11, 9, 20)) +
			flat("#FFFFFF", oval(4, -4, 8)) +
			flat("#FFFFFF", oval(26, 22, 4)),
	},
	{
		name: "lidTop",
		on: "ball",
		pivot: [0, -50],
		drawing: large("$skin2", "M-68 -4C-70 -44 -40 -70 0 -70C40 -70 70 -44 68 -4C44 -34 -44 -34 -68 -4Z"),
	},
	{
		name: "lidLow",
		on: "ball",
		pivot: [0, 52],
		drawing: large("$skin2", "M-66 10C-64 46 -38 68 0 68C38 68 64 46 66 10C44 44 -44 44 -66 10Z"),
	},
];

/**
 * One role feeds both costume, which supplies the pictures, and act, which moves them. The keys in
 * colors are the names that the drawings use after the dollar sign, so rename them together.
 */
const eye: Role = {
	name: "eye",
	parts,
	scale: 0.9,
	colors: { horn: "#FFE3B0 #E0A060", skin2: "#B07BFF #6A3AC8", white2: "#FFFFFF #FFE0EC" },
};

/**
 * The lids move towards each other, the top one 30 down and the low one 12 up, and both stretch to
 * cover more of the ball.
 */
const SHUT: Pose = { lidTop: { y: 30, sy: 1.5 }, lidLow: { y: -12, sy: 1.2 } };

/**
 * The lids stay shut for the first three keys, while the ball grows from a tenth, overshoots and
 * settles. They fly open between 0.24 and 0.34, when lidTop goes from 30 to -12. Wing angles have
 * opposite signs so that the two sides mirror each other.
 */
const open: Clip = {
	length: 0.42,
	keys: [
		{ at: 0, pose: { ...SHUT, ball: { sx: 0.1, sy: 0.1 } } },
		{ at: 0.16, pose: { ...SHUT, ball: { sx: 1.1, sy: 0.92 }, wingB: 20, wingF: -20 }, ease: "out" },
		{ at: 0.24, pose: { ...SHUT, ball: { sx: 0.98, sy: 1.04 }, wingB: -16, wingF: 16 }, ease: "inOut" },
		{
			at: 0.34,
			pose: {
				ball: { sx: 1.06, sy: 1.06 },
				lidTop: { y: -12 },
				lidLow: { y: 8 },
				iris: { sx: 0.7, sy: 0.7 },
				wingB: 14,
				wingF: -14,
			},
			ease: "out",
		},
		{ at: 0.42, pose: { wingB: -10, wingF: 10 }, ease: "inOut" },
	],
};

/**
 * The ball leans back up and to the left while the iris slides down and to the right, towards the
 * target.
 */
const STARING: Pose = {
	ball: { x: -8, y: -6, sx: 0.96, sy: 1.02 },
	lidTop: { y: -12 },
	lidLow: { y: 8 },
	iris: { x: 8, y: 7, sx: 1.1, sy: 1.1 },
};

/**
 * Two wing beats of 0.3 fill the round. A ball entry after the spread replaces the whole one from
 * STARING, so x and y have to be given again beside the new scale. The clip is 0.15 longer than
 * its last key, the same gap as between the other keys.
 */
const stare: Clip = {
	length: 0.6,
	loops: true,
	keys: [
		{ at: 0, pose: { ...STARING, wingB: -16, wingF: 16 } },
		{
			at: 0.15,
			pose: { ...STARING, ball: { x: -13, y: -9, sx: 1.02, sy: 0.98 }, wingB: 18, wingF: -18 },
			ease: "inOut",
		},
		{ at: 0.3, pose: { ...STARING, wingB: -16, wingF: 16 }, ease: "inOut" },
		{
			at: 0.45,
			pose: { ...STARING, ball: { x: -13, y: -9, sx: 1.02, sy: 0.98 }, wingB: 18, wingF: -18 },
			ease: "inOut",
		},
	],
};

/**
 * SHUT is repeated in each key after the first to keep the lids down while the ball shrinks to a
 * twentieth. The sparks in moyan_close start at 0.2, just as that last collapse begins.
 */
const close: Clip = {
	length: 0.36,
	keys: [
		{ at: 0, pose: { ...STARING, wingB: -16, wingF: 16 } },
		{ at: 0.1, pose: { ...SHUT, ball: { sx: 1.08, sy: 0.94 }, wingB: 20, wingF: -20 }, ease: "in" },
		{ at: 0.2, pose: { ...SHUT, ball: { sx: 0.96, sy: 1.05 } }, ease: "inOut" },
		{ at: 0.36, pose: { ...SHUT, ball: { sx: 0.05, sy: 0.05 }, wingB: 40, wingF: -40 }, ease: "in" },
	],
};

/** Towards the ground 300 ahead and 200 below. */
const DOWN = 34;
/**
 * Turns a distance along the ray into x and y, ready to be spread into a key or into the options
 * of fling. The angle is in degrees, so it is converted to radians for cos and sin. For example,
 * far(372), where the scorch lies, is about x 308 and y 208. The beam starts at far(50) and its
 * picture is 488 long, so at a size of 0.7 it reaches roughly 392 along the line, a little past
 * the scorch.
 */
const far = (way: number) => ({ x: Math.cos((DOWN * Math.PI) / 180) * way, y: Math.sin((DOWN * Math.PI) / 180) * way });

/** Whoever it looks at wishes it would blink. */
export default {
	pictures: {
		...costume(eye, "calm"),
		ray: coarse(
			flat(
				"#A04BFF",
				"M0 -9C40 -20 90 -24 160 -23H430C470 -23 488 -12 488 0C488 12 470 23 430 23H160C90 24 40 20 0 9Z",
				0.75,
			) +
				flat(
					"#FF8AF0",
					"M6 -6C46 -14 96 -17 160 -16H430C462 -16 478 -8 478 0C478 8 462 16 430 16H160C96 17 46 14 6 6Z",
				) +
				flat("#FFFFFF", "M14 -2C54 -7 104 -9 160 -8H440C460 -8 470 -4 470 0C470 4 460 8 440 8H160C104 9 54 7 14 2Z"),
			0.5,
		),
		hex: '<circle r="26" fill="none" stroke="#C77BFF" stroke-width="6"/><circle r="26" fill="none" stroke="#FFFFFF" stroke-width="2.5"/>',
	},
	clips: {
		moyan_open: {
			length: open.length,
			pieces: [...act(eye, open), ...fling("smoke", { count: 7, reach: 96, spin: 60, length: 0.4, size: 1 })],
		},
		moyan_rayeye: { length: stare.length, loops: true, pieces: act(eye, stare) },
		moyan_ray: {
			length: 0.56,
			pieces: [
				moved("ray", [
					{ at: 0, ...far(50), angle: DOWN, size: [0.1, 0.2] },
					{ at: 0.05, ...far(50), angle: DOWN, size: [0.66, 0.5], ease: "out" },
					{ at: 0.09, ...far(50), angle: DOWN, size: [0.68, 1.25] },
					...[0.15, 0.21, 0.27, 0.33, 0.39].map((at, i) => ({
						at,
						...far(50),
						angle: DOWN + (i % 2 ? 1.5 : -1.5),
						size: [0.7, i % 2 ? 1.15 : 0.85] as const,
					})),
					{ at: 0.46, ...far(50), angle: DOWN, size: [0.7, 0.9] },
					{ at: 0.56, ...far(90), angle: DOWN, size: [0.62, 0], ease: "in" },
				]),
				...[0.04, 0.18, 0.32].map((at) =>
					moved("hex", [
						{ at, ...far(70), angle: DOWN, size: [0.3, 0.6] },
						{ at: at + 0.16, ...far(250), angle: DOWN, size: [0.6, 1.5] },
						{ at: at + 0.2, ...far(300), angle: DOWN, size: [0.7, 1.7], opacity: 0 },
					]),
				),
				...[0.06, 0.2, 0.34].flatMap((at) =>
					fling("gleam", { count: 5, reach: 80, from: -175, arc: 170, ...far(375), at, length: 0.2, size: 1.3 }),
				),
				moved("scorch", [
					{ at: 0.06, ...far(372), size: [0.4, 0.6] },
					{ at: 0.12, ...far(372), size: [1.3, 1.5], ease: "out" },
					{ at: 0.42, ...far(372), size: [1.5, 1.3], opacity: 0.9 },
					{ at: 0.56, ...far(372), size: [1.3, 0.8], opacity: 0 },
				]),
			],
		},
		moyan_close: {
			length: close.length,
			pieces: [...act(eye, close), ...fling("gleam", { count: 5, reach: 70, at: 0.2, length: 0.16, size: 1 })],
		},
	},
} satisfies Effect;
