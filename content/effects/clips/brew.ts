/*
 * Draws a bottle and the bubbling pool as vector pictures, then moves them with timed keys. The
 * bottle clip holds one picture still, while the three duye clips share the pool: it spreads past
 * its full size and settles, then breathes under fumes and bubbles, and at last shrinks to no
 * width. The helpers bubble and fume each build a single piece from a place and a start time. In
 * duye their pieces go through wrapped, because several of them run past the end of the round.
 */
import { flat, large, oval, small } from "../../rigs/kit/shapes";
import type { Effect, EffectPiece } from "../kit/effect";
import { coarse, fling, type Move, moved, pop } from "../kit/pieces";
import { wrapped } from "../kit/time";

/**
 * The breathing, the wrapping and the clip length in duye all read this number. If they differed,
 * the pool would not be back at its first size when the round starts again.
 */
const LOOP = 0.9;

/** A bubble that swells on the pool and bursts. */
function bubble(x: number, y: number, at: number, size: number): EffectPiece {
	// Height and stretch both follow size, so a big bubble climbs further. With y 14, at 0.16 and
	// size 1.5 it starts at y 18, has swollen by 0.46 at y 5, and ends at 0.64 as a flat, clear
	// smear 2.25 wide and 0.45 high. A negative start is allowed: duye_close passes -0.16, so its
	// bubble is half swollen when the clip begins.
	return moved("blister", [
		{ at, x, y: y + 4, size: 0.1 },
		{ at: at + 0.3, x, y: y - 6 * size, size: [size, size], ease: "out" },
		{ at: at + 0.42, x, y: y - 9 * size, size: [size * 1.15, size * 1.1] },
		{ at: at + 0.48, x, y: y - 10 * size, size: [size * 1.5, size * 0.3], opacity: 0, ease: "out" },
	]);
}

/** Fumes that rise and wobble. */
function fume(x: number, at: number): EffectPiece {
	// Opacity is 0 at both ends, so a fume neither pops in nor cuts off. Started at 0.5 it ends at
	// 1.3, which is 0.4 into the next round of 0.9.
	return moved("fume", [
		{ at, x, y: -10, size: 0.3, opacity: 0 },
		{ at: at + 0.25, x: x + 8, y: -36, size: 0.9, opacity: 0.8, ease: "out" },
		{ at: at + 0.55, x: x - 8, y: -74, size: 1.1, opacity: 0.5 },
		{ at: at + 0.8, x: x + 4, y: -104, size: 0.7, opacity: 0 },
	]);
}

/**
 * The first and last keys are equal, which lets the loop join without a jump. Height in the middle
 * is 2 - to, so a pool that widens to 1.035 flattens to 0.965; that mirrors the width only around
 * a from of 1.
 */
const breathing = (from: number, to: number, length: number): Move[] => [
	{ at: 0, size: [from, from] },
	{ at: length / 2, size: [to, 2 - to], ease: "inOut" },
	{ at: length, size: [from, from], ease: "inOut" },
];

/** Bog water by the bottle. What it touches wishes it hadn't. */
export default {
	pictures: {
		bottle: {
			drawing:
				large("$glass", "M-11 -44L-10 -24C-36 -16 -38 30 0 30C38 30 36 -16 10 -24L11 -44Z") +
				flat("$brew", "M-27 -4C-14 -10 12 2 27 -6C30 14 18 24 0 24C-18 24 -30 14 -27 -4Z") +
				flat("$white", oval(-8, 10, 4)) +
				flat("$white", oval(8, 14, 2.6)) +
				flat("$white", "M-20 -6C-21 -12 -14 -18 -9 -19C-12 -13 -15 -8 -14 1Z", 0.85) +
				small("$timber", "M-13 -60H13V-42H-13Z") +
				small("$cloth", "M-14 -40H14V-32H-14Z"),
			line: 4,
			scale: 1,
			colors: { glass: "#E6FFF0 #A7E8CF", brew: "#B6F04A #4FA82E", cloth: "#8A5BE8" },
		},
		pool: coarse(
			flat(
				"#2F7A3A",
				"M-176 6C-190 -22 -120 -30 -98 -27C-70 -42 10 -40 34 -32C70 -42 128 -34 140 -20C176 -18 190 6 160 18C130 36 60 30 34 36C-10 44 -70 38 -94 30C-130 36 -170 26 -176 6Z",
			) +
				flat(
					"#6CCB3A",
					"M-160 3C-170 -16 -112 -24 -92 -21C-64 -34 10 -32 32 -25C66 -34 118 -27 130 -14C160 -12 170 5 146 13C118 28 56 22 32 27C-8 34 -64 29 -86 22C-120 27 -154 18 -160 3Z",
				) +
				flat(
					"#B6F04A",
					"M-128 -4C-116 -16 -84 -16 -66 -14C-30 -24 8 -20 20 -14C-16 -12 -90 -8 -128 -4ZM44 -17C70 -24 104 -18 110 -10C92 -12 64 -12 44 -17Z",
				),
			0.6,
		),
		blister:
			flat("#4FA82E", oval(0, 0, 19, 18)) + flat("#A6EE55", oval(-1, -1, 15, 14)) + flat("#FFFFFF", oval(-6, -6, 5, 4)),
		fume: flat("#A6EE55", "M-16 8C-26 -2 -14 -14 -6 -11C-4 -24 18 -22 17 -9C28 -6 22 10 12 9C8 18 -10 18 -16 8Z", 0.75),
		glassbit: flat("#D8FFEA", "M-9 6L-2 -12L9 4Z") + flat("#7FD6B4", "M-9 6L9 4L4 -2Z"),
	},
	clips: {
		bottle: { length: 0.2, loops: true, pieces: [{ picture: "bottle", keys: [{ at: 0 }, { at: 0.2 }] }] },
		duye_open: {
			length: 0.34,
			pieces: [
				moved("pool", [
					{ at: 0, size: [0.1, 0.2] },
					{ at: 0.16, size: [1.08, 1.1], ease: "out" },
					{ at: 0.34, ease: "inOut" },
				]),
				...fling("blister", { count: 9, reach: 120, from: -172, arc: 164, sink: 70, y: -10, length: 0.34, size: 1 }),
				...fling("glassbit", {
					count: 6,
					reach: 90,
					from: -160,
					arc: 140,
					spin: 300,
					sink: 50,
					y: -10,
					length: 0.3,
					size: 1.2,
				}),
				pop("gleam", 2.2, { y: -20, length: 0.18 }),
			],
		},
		duye: {
			length: LOOP,
			loops: true,
			pieces: [
				moved("pool", breathing(1, 1.035, LOOP)),
				...wrapped(LOOP, [
					fume(-96, 0.1),
					fume(30, 0.5),
					fume(104, 0.75),
					bubble(-112, 2, 0, 1.1),
					bubble(14, 14, 0.16, 1.5),
					bubble(92, -4, 0.34, 1.2),
					bubble(-46, -8, 0.52, 1.3),
					bubble(60, 16, 0.66, 0.9),
					bubble(-78, 16, 0.8, 1),
				]),
			],
		},
		duye_close: {
			length: 0.36,
			pieces: [
				moved("pool", [
					{ at: 0 },
					{ at: 0.1, size: [1.05, 1.1], ease: "out" },
					{ at: 0.36, size: [0, 0.1], ease: "in" },
				]),
				bubble(0, 0, -0.16, 1.4),
			],
		},
	},
} satisfies Effect;
