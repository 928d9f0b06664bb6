/*
 * Plays a row of thorns in three clips: they peep out, shoot up and sink back. One picture serves
 * for all thorns; the function thorns takes a list of moves, written once for a thorn of size 1,
 * and fits it to the place, lean and size of each entry in the table. The clips are meant to join:
 * the last key of jingji_open is the first of jingji_attack, [1.1, 0.32] at half lean, and the
 * attack ends at [1, 1], where jingji_close begins. Change one side of such a seam and the thorns
 * jump.
 */
import { flat, line, small } from "../../rigs/kit/shapes";
import type { Effect, EffectPiece } from "../kit/effect";
import { coarse, fling, type Move, moved, pop } from "../kit/pieces";

/** From left to right: where each thorn stands, how it leans and how tall it is. */
const THORNS = [
	{ x: -118, angle: -34, size: 0.74 },
	{ x: 112, angle: 32, size: 0.78 },
	{ x: -70, angle: -20, size: 1.02 },
	{ x: 66, angle: 18, size: 0.96 },
	{ x: -4, angle: 3, size: 1.24 },
	{ x: -40, angle: -9, size: 0.62 },
	{ x: 38, angle: 10, size: 0.66 },
];

/** The same movement for each thorn, a little later for those further out. */
function thorns(moves: (lean: number) => readonly Move[]): EffectPiece[] {
	// The moves are asked for anew for each thorn, with its own lean, so a clip can hold back a
	// share of it: lean * 0.5 is -17 for the thorn at -118 and 9 for the one at 66.
	return THORNS.map(({ x, angle, size }) => {
		const late = Math.abs(x) / 2400;
		const steps = moves(angle).map((move, i, all): Move => {
			// Each move has to give its size as a pair. The cast quiets the compiler, so a single
			// number or a missing size would only fail here, when the module loads.
			const [width, height] = move.size as readonly [number, number];
			// The first and last keys keep their time, so that all thorns start and end the clip
			// together and meet the next clip in the same pose.
			const isEnd = i === 0 || i === all.length - 1;
			// In the attack, the thorn at x -118 with size 0.74 is 118 / 2400 = 0.049 late: its
			// key at 0.05 with [0.8, 1.3] moves to 0.099 with [0.592, 0.962]. A move without an
			// angle gets the thorn's full lean, while an angle of 0 is kept.
			return {
				...move,
				at: move.at + (isEnd ? 0 : late),
				x,
				angle: move.angle ?? angle,
				size: [width * size, height * size],
			};
		});
		return moved("thorn", steps);
	});
}

/**
 * The flat side lies a few units inside the stem, which is painted afterwards and covers it, so
 * just the point sticks out. With side -1 it points left: from x -15 to -34.
 */
const barb = (x: number, y: number, side: 1 | -1) => `M${x} ${y - 9}L${x + side * 19} ${y - 11}L${x} ${y + 9}Z`;

/** Brambles that come out of the ground to see who is there. */
export default {
	pictures: {
		thorn: {
			drawing:
				small("$leaf", barb(-15, -46, -1) + barb(13, -72, 1) + barb(-8, -100, -1)) +
				small("$vine", "M-22 6C-20 -52 -12 -112 10 -164C16 -112 24 -54 22 6Q0 14 -22 6Z") +
				flat("$tip", "M-2 -128C2 -142 6 -154 10 -164C12 -152 14 -140 15 -128Q6 -120 -2 -128Z") +
				line("$vine:dark", 4, "M2 -4C0 -40 2 -80 7 -112", 0.3),
			line: 4,
			scale: 1,
			colors: { vine: "#8FE36A #1FA86A", leaf: "#5AC95E", tip: "#FFF2A8" },
		},
		mound: coarse(
			flat(
				"#8A5233",
				"M-150 10C-130 -6 -112 -12 -92 -7C-70 -20 -40 -17 -24 -10C0 -22 34 -18 46 -9C70 -17 100 -15 112 -5C132 -8 146 0 152 10C100 24 -100 24 -150 10Z",
			) +
				flat(
					"#C08350",
					"M-136 4C-122 -4 -108 -8 -94 -4C-72 -15 -42 -13 -26 -7C-2 -17 32 -14 44 -6C68 -13 96 -11 108 -2C120 -4 130 -1 136 4C90 -2 -90 0 -136 4Z",
				),
			0.6,
		),
		stab: flat("#FFFFFF", "M0 -92C7 -40 8 -10 0 30C-8 -10 -7 -40 0 -92Z"),
	},
	clips: {
		jingji_open: {
			length: 0.3,
			pieces: [
				...thorns((lean) => [
					{ at: 0, angle: lean * 0.4, size: [0.5, 0] },
					{ at: 0.1, angle: lean * 0.4, size: [0.8, 0.5], ease: "out" },
					{ at: 0.2, angle: lean * 0.5, size: [1.06, 0.36], ease: "inOut" },
					{ at: 0.3, angle: lean * 0.5, size: [1.1, 0.32] },
				]),
				moved("mound", [
					{ at: 0, y: 4, size: [0.3, 0.2] },
					{ at: 0.12, y: 4, size: [1, 1.2], ease: "out" },
					{ at: 0.3, y: 4 },
				]),
				...fling("clod", { count: 8, reach: 120, from: -172, arc: 164, spin: 180, sink: 60, length: 0.3, size: 1.2 }),
			],
		},
		jingji_attack: {
			length: 0.36,
			pieces: [
				...thorns((lean) => [
					{ at: 0, angle: lean * 0.5, size: [1.1, 0.32] },
					{ at: 0.05, size: [0.8, 1.3], ease: "in" },
					{ at: 0.12, size: [1.04, 0.96], ease: "out" },
					{ at: 0.2, size: [1, 1.02], ease: "inOut" },
					{ at: 0.36, size: [1, 1] },
				]),
				moved("mound", [
					{ at: 0, y: 4 },
					{ at: 0.06, y: 4, size: [1.05, 1.3], ease: "out" },
					{ at: 0.14, y: 4, ease: "inOut" },
					{ at: 0.36, y: 4 },
				]),
				...THORNS.slice(0, 5).map(({ x, angle, size }) => {
					// Near the point of the thorn, whose drawing is 164 high. For x -118, angle
					// -34 and size 0.74 this gives x -180 and y -111. The slice takes the first
					// five entries, so the order of the table matters: the two smallest thorns
					// stand last and get no stab.
					const tip = { x: x + Math.sin((angle * Math.PI) / 180) * 150 * size, y: -150 * size };
					return moved("stab", [
						{ at: 0.03, ...tip, angle, size: [1.2, 0.4] },
						{ at: 0.09, x: tip.x * 1.14, y: tip.y * 1.16, angle, size: [1, 1.1], ease: "out" },
						{ at: 0.2, x: tip.x * 1.22, y: tip.y * 1.26, angle, size: [0.1, 0.9], ease: "in" },
					]);
				}),
				...fling("leaf", {
					count: 7,
					reach: 130,
					from: -168,
					arc: 156,
					spin: 240,
					sink: 50,
					y: -60,
					length: 0.36,
					size: 0.8,
				}),
			],
		},
		jingji_close: {
			length: 0.28,
			pieces: [
				...thorns((lean) => [
					{ at: 0, size: [1, 1] },
					{ at: 0.08, size: [0.94, 1.1], ease: "out" },
					{ at: 0.26, angle: lean * 0.5, size: [0.9, 0.03], ease: "in" },
					{ at: 0.28, angle: lean * 0.5, size: [0.5, 0] },
				]),
				moved("mound", [
					{ at: 0, y: 4 },
					{ at: 0.18, y: 4 },
					{ at: 0.28, y: 4, size: [0.9, 0], ease: "in" },
				]),
				pop("dust", 1.4, { x: -50, y: 4, at: 0.1, length: 0.18 }),
				pop("dust", 1.3, { x: 54, y: 4, at: 0.1, length: 0.18 }),
			],
		},
	},
} satisfies Effect;
