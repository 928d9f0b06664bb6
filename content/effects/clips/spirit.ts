/*
 * Builds a small figure out of jointed parts and gives it an idle loop and an attack. The parts
 * and colours form a role; costume turns the role into pictures, and act turns the same role and a
 * clip of poses into pieces that use them. Poses address parts by name, so a part renamed in the
 * list must be renamed in both clips as well. Each effect clip takes its length from its pose
 * clip, and the wishes around the figure must fit into it: the last idle one starts at 0.75 and is
 * gone at 1.17, before the loop ends at 1.2.
 */
import type { Part } from "../../rigs/kit/figure";
import type { Clip } from "../../rigs/kit/motion";
import { flat, large, oval, small } from "../../rigs/kit/shapes";
import { act, costume, type Role } from "../kit/actor";
import type { Effect } from "../kit/effect";
import { fling, moved, pop } from "../kit/pieces";

/** A sprite that lives in an oil lamp. Its middle is at 0,0; it looks to the right. */
const parts: Part[] = [
	{
		name: "tail",
		on: "body",
		pivot: [0, 30],
		drawing: large("$ghost", "M-26 10C-24 44 14 46 12 66C10 82 -16 82 -22 72C-20 96 26 96 32 68C38 46 24 32 26 10Z"),
		loose: 0.5,
	},
	{
		name: "lamp",
		on: "root",
		pivot: [4, 92],
		drawing:
			small(
				"$brass",
				"M-42 84C-60 72 -72 80 -62 94C-56 102 -46 100 -40 98L-38 92C-50 94 -56 88 -50 86C-48 84 -44 88 -40 90Z",
			) +
			large("$brass", "M-42 86C-30 76 40 74 74 66C80 72 66 96 36 104C24 112 -14 112 -26 104C-36 100 -44 94 -42 86Z") +
			small("$brass", "M-16 108H26L32 118H-22Z") +
			flat("$ruby", oval(4, 94, 7)),
	},
	{
		name: "armB",
		on: "body",
		pivot: [22, 6],
		drawing: small("$ghost", "M18 -2C34 -6 52 0 54 12C54 22 42 22 36 16C28 14 22 14 18 12Z"),
	},
	{
		name: "body",
		on: "root",
		pivot: [0, 40],
		drawing:
			large("$ghost", "M-34 14C-44 -24 -30 -56 2 -58C34 -58 46 -26 36 12C26 34 -24 36 -34 14Z") +
			flat("$white", "M-24 -26C-20 -42 -8 -48 0 -48C-10 -40 -16 -30 -16 -18Z", 0.6),
	},
	{
		name: "crest",
		on: "body",
		pivot: [0, -54],
		drawing:
			large(
				"$crest",
				"M-24 -46C-32 -70 -10 -78 -10 -98C10 -92 8 -78 16 -80C20 -86 20 -92 18 -98C34 -84 36 -60 22 -46C8 -56 -10 -56 -24 -46Z",
			) + flat("$glow", "M-8 -52C-10 -64 2 -66 2 -76C12 -68 16 -60 10 -52Z"),
		loose: 0.8,
	},
	{
		name: "face",
		on: "body",
		pivot: [10, -16],
		line: 0,
		drawing:
			flat("$eye", oval(-2, -18, 7.5, 11) + oval(24, -18, 7, 11)) +
			flat("$white", oval(1, -23, 3.6) + oval(26, -23, 3.4)) +
			flat("$blush", oval(-14, -4, 6, 4) + oval(33, -4, 4, 4)) +
			flat("$lip", "M3 -4Q11 0 19 -4Q18 6 11 6Q4 6 3 -4Z"),
	},
	{
		name: "armF",
		on: "body",
		pivot: [-22, 8],
		drawing: small("$ghost", "M-18 0C-34 -2 -48 8 -44 20C-38 28 -28 22 -24 16C-20 14 -18 14 -16 12Z"),
	},
	{
		name: "band",
		on: "body",
		pivot: [2, 18],
		drawing: small("$gold", "M-33 14C-16 24 20 24 36 12L33 22C18 34 -16 34 -29 24Z"),
		line: 3,
	},
];

/**
 * Used twice for each clip, by costume for the pictures and by act for the movement, so both must
 * get this same object. The two colours here fill the $ghost and $crest that the drawings name.
 */
const sprite: Role = {
	name: "sprite",
	parts,
	scale: 0.62,
	colors: { ghost: "#D9B8FF #8F62F0", crest: "#FFB8F0 #C860F0" },
};

/**
 * Four keys a quarter of the loop apart; there is none at 1.2, because there the loop is back at
 * the key at 0. The lamp hangs on root and not on body, so it misses the body's tilt and is turned
 * against it by its own angle. Its y also takes back part of root's: -5 + 3 = -2 at the top and 6
 * - 3 = 3 at the bottom, so it bobs less than the sprite does. Where the body gets wider it gets
 * lower, 1.03 by 0.97, which keeps its bulk.
 */
const hover: Clip = {
	length: 1.2,
	loops: true,
	keys: [
		{ at: 0, pose: { root: { y: -5 }, body: { a: -3 }, lamp: { a: 4, y: 3 }, armF: 8, armB: -6, tail: 6 } },
		{
			at: 0.3,
			pose: { root: { y: 0 }, body: { a: 0, sx: 1.03, sy: 0.97 }, lamp: { y: 0 }, armF: -4, armB: 4, tail: -4 },
			ease: "inOut",
		},
		{
			at: 0.6,
			pose: { root: { y: 6 }, body: { a: 3 }, lamp: { a: -4, y: -3 }, armF: -12, armB: 10, tail: -8 },
			ease: "inOut",
		},
		{
			at: 0.9,
			pose: { root: { y: 0 }, body: { a: 0, sx: 0.98, sy: 1.03 }, lamp: { y: 0 }, armF: 0, armB: 2, tail: 4 },
			ease: "inOut",
		},
	],
};

/**
 * The thrust is already there at 0, with no wind-up, since the gleam and the wishes also leave at
 * once. By 0.07 the body is thrown back from x 10 to -12, and then it settles. The last key
 * repeats the first pose of hover for root, body, arms and tail, so going back to the idle loop
 * hardly jumps; change the two together.
 */
const shoot: Clip = {
	length: 0.32,
	keys: [
		{
			at: 0,
			pose: {
				body: { a: 14, x: 10, sx: 1.1, sy: 0.92 },
				armB: -30,
				armF: -70,
				face: { sx: 1.1, sy: 1.1 },
				tail: -24,
				lamp: -8,
			},
		},
		{
			at: 0.07,
			pose: { body: { a: -13, x: -12, sx: 0.96, sy: 1.05 }, armB: -14, armF: -50, tail: 20, lamp: 6 },
			ease: "out",
		},
		{ at: 0.2, pose: { body: { a: 4 }, armB: 4, armF: 4, tail: -6 }, ease: "inOut" },
		{ at: 0.32, pose: { root: { y: -5 }, body: { a: -3 }, armF: 8, armB: -6, tail: 6 }, ease: "inOut" },
	],
};

/** It promised three wishes and is making them up as it goes. */
export default {
	pictures: {
		...costume(sprite, "calm"),
		wish:
			flat("#FFFFFF", "M0 -18Q2 -2 18 0Q2 2 0 18Q-2 2 -18 0Q-2 -2 0 -18Z") +
			flat("#F0A0FF", "M0 -9Q1 -1 9 0Q1 1 0 9Q-1 1 -9 0Q-1 -1 0 -9Z"),
	},
	clips: {
		jingling_standby: {
			length: hover.length,
			loops: true,
			pieces: [
				...act(sprite, hover),
				...[0, 0.4, 0.75].map((at, i) =>
					moved("wish", [
						{ at, x: [-40, 38, -8][i], y: [10, -26, -66][i], size: 0.1 },
						{ at: at + 0.2, x: [-48, 46, -6][i], y: [-4, -40, -78][i], size: 0.8, angle: 40, ease: "out" },
						{ at: at + 0.42, x: [-52, 50, -4][i], y: [-16, -52, -88][i], size: 0.1, angle: 90 },
					]),
				),
			],
		},
		jingling_attack: {
			length: shoot.length,
			pieces: [
				...act(sprite, shoot),
				pop("gleam", 1.8, { x: 44, y: 4, length: 0.16 }),
				...fling("wish", { count: 5, reach: 44, from: -70, arc: 140, x: 40, y: 4, length: 0.28, size: 0.9 }),
			],
		},
	},
} satisfies Effect;
