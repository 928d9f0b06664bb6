/*
 * Builds three clips for a burning patch of ground: it springs up, flickers, and sinks away. Every
 * clip lays the embers down first and the flames over them, because pieces are painted from back
 * to front. The flames share one table of places, so a clip only says how a flame stretches over
 * time, and each flame's beat shifts those times a little. The clips meet without a jump: the
 * first ends with patch and flames at full size, the second starts and ends there, and the third
 * starts there.
 */
import { flat } from "../rigs/kit/shapes";
import type { Effect, EffectPiece } from "./kit/effect";
import { coarse, fling, type Move, moved } from "./kit/pieces";

/** From back to front: where each flame stands, its size, and when it is highest. */
const FLAMES = [
	{ x: -64, y: -12, size: 0.86, beat: 0 },
	{ x: 58, y: -14, size: 0.94, beat: 1 },
	{ x: -6, y: -10, size: 1.3, beat: 2 },
	{ x: -104, y: 2, size: 0.6, beat: 2 },
	{ x: 102, y: 0, size: 0.64, beat: 0 },
	{ x: -38, y: 8, size: 0.9, beat: 1 },
	{ x: 34, y: 8, size: 0.96, beat: 2 },
];

/**
 * Asks for the moves once per flame, with that flame's beat, and fits them to its place and size.
 * Beats run from 0 to 2, and the times built from them must keep growing from key to key: in the
 * flicker, beat 2 gives 0.18, 0.3 and 0.4, still before the last key at 0.48.
 */
function flames(moves: (beat: number) => readonly Move[]): EffectPiece[] {
	// The drawing alternates by position in the table, not by beat, so moving a row changes both
	// what it looks like and what it covers.
	return FLAMES.map(({ x, y, size, beat }, i) =>
		moved(
			i % 2 ? "flame" : "tongue",
			moves(beat).map((move) => {
				// Every move passed in must give its size as a pair. A single number or no size at
				// all gets past the compiler here, but can't be taken apart when the module loads.
				const [width, height] = move.size as readonly [number, number];
				// The flame's own x and y replace those of the move, so flames stretch but never
				// wander. The first flame, size 0.86, turns a size of 0.86 by 1.35 into about 0.74
				// by 1.16.
				return { ...move, x, y, size: [width * size, height * size] };
			}),
		),
	);
}

/**
 * Moves without a place or size stand at 0,0 in full size, which is how the patch rests between
 * its stretched keys.
 */
const patch = (moves: readonly Move[]) => moved("embers", moves);

/** A piece of ground that would rather be a stove. Behind all fighters. */
export default {
	pictures: {
		flame:
			flat(
				"#F4572E",
				"M-30 6C-48 -30 -16 -52 -20 -92C-2 -78 4 -62 4 -50C12 -60 14 -74 10 -86C36 -64 50 -24 30 6Q0 20 -30 6Z",
			) +
			flat(
				"#FFA32E",
				"M-22 6C-36 -22 -10 -40 -14 -68C0 -56 2 -44 2 -34C10 -42 12 -52 12 -62C28 -42 36 -16 22 6Q0 16 -22 6Z",
			) +
			flat("#FFF0A0", "M-12 6C-18 -10 -4 -20 -4 -36C8 -24 16 -8 12 6Q0 12 -12 6Z"),
		tongue:
			flat("#F4572E", "M-28 6C-44 -20 -26 -44 -6 -66C2 -80 2 -94 -2 -106C28 -84 48 -34 28 6Q0 20 -28 6Z") +
			flat("#FFA32E", "M-20 6C-32 -14 -16 -32 -2 -48C6 -60 6 -68 6 -76C24 -56 34 -20 20 6Q0 16 -20 6Z") +
			flat("#FFF0A0", "M-11 6C-16 -6 -6 -18 2 -28C12 -18 16 -4 11 6Q0 12 -11 6Z"),
		embers: coarse(
			flat(
				"#7A2A3E",
				"M-140 0C-122 -18 -70 -24 -40 -21C0 -28 60 -24 84 -19C118 -20 134 -8 140 2C118 20 60 24 20 23C-30 28 -80 22 -100 17C-122 16 -136 10 -140 0Z",
				0.85,
			) +
				flat(
					"#FF7A2E",
					"M-116 0C-98 -12 -58 -16 -34 -14C0 -19 52 -16 72 -12C100 -12 112 -4 116 2C96 13 50 16 18 15C-26 19 -66 14 -84 11C-102 10 -112 6 -116 0Z",
				) +
				flat(
					"#FFE27A",
					"M-80 0C-62 -7 -34 -9 -16 -8C10 -11 40 -9 56 -6C72 -6 80 -2 82 1C66 7 34 9 12 8C-20 10 -46 8 -58 6C-70 6 -78 4 -80 0Z",
				),
			0.6,
		),
		bit: flat("#FFB52E", "M0 -9C6 -2 6 5 0 8C-6 5 -6 -2 0 -9Z"),
	},
	clips: {
		huochang_open: {
			length: 0.3,
			pieces: [
				patch([
					{ at: 0, size: [0.2, 0.3] },
					{ at: 0.14, size: [1.06, 1.1], ease: "out" },
					{ at: 0.3, ease: "inOut" },
				]),
				...flames((beat) => [
					{ at: 0.02 + beat * 0.02, size: [0.4, 0] },
					{ at: 0.16 + beat * 0.02, size: [0.86, 1.35], ease: "out" },
					{ at: 0.3, size: [1, 1], ease: "inOut" },
				]),
				...fling("bit", { count: 9, reach: 130, from: -165, arc: 150, y: -20, length: 0.3, size: 1.4 }),
			],
		},
		huochang: {
			length: 0.48,
			pieces: [
				patch([{ at: 0 }, { at: 0.24, size: [1.03, 1.05], ease: "inOut" }, { at: 0.48, ease: "inOut" }]),
				...flames((beat) => [
					{ at: 0, size: [1, 1] },
					{ at: 0.08 + beat * 0.05, size: [0.9, 1.2], ease: "inOut" },
					{ at: 0.2 + beat * 0.05, size: [1.08, 0.84], ease: "inOut" },
					{ at: 0.32 + beat * 0.04, size: [0.94, 1.14], ease: "inOut" },
					{ at: 0.48, size: [1, 1], ease: "inOut" },
				]),
				...[-70, 20, 84].map((x, i) =>
					moved("bit", [
						{ at: 0.05 + i * 0.08, x, y: -50, size: 0.6 },
						{ at: 0.3 + i * 0.08, x: x + (i % 2 ? 14 : -14), y: -140, size: 1.2, opacity: 0 },
					]),
				),
			],
		},
		huochang_close: {
			length: 0.3,
			pieces: [
				patch([{ at: 0 }, { at: 0.12 }, { at: 0.3, size: [0.3, 0.1], ease: "in" }]),
				...flames((beat) => [
					{ at: 0, size: [1, 1] },
					{ at: 0.07 + beat * 0.02, size: [1.1, 0.8], ease: "out" },
					{ at: 0.22 + beat * 0.03, size: [0.2, 0.9], ease: "in" },
				]),
			],
		},
	},
} satisfies Effect;
