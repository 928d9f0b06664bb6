/*
 * Describes two blade effects as pictures plus clips that move them by timed keys. In the chop,
 * the axe turns around a fixed grip and lands at 0.2 seconds, and the crack, dust and chips are
 * timed to that moment, so moving the blow means moving them too. In the other clip a sword sweeps
 * from side to side; its keys and those of its streaks are computed separately, from the same pass
 * length, pass count and lead of 0.15 seconds, which must agree in both.
 */
import { flat, large, line, oval, small } from "../../rigs/kit/shapes";
import type { Effect } from "../kit/effect";
import { coarse, fling, type Move, moved, pop } from "../kit/pieces";

/** Below the place of the chop. */
const GROUND = 84;
/** What the axe turns around, as if a giant held it there. */
const GRIP = { x: -196, y: GROUND - 118 };

/** A crescent: part of a ring around 0,0 that is thickest in its middle. */
function crescent(radius: number, width: number, from: number, to: number): string {
	// Angles count clockwise from straight up, hence sine for x and negative cosine for y: 0
	// degrees gives 0, -r and 90 gives r, 0. For radius 292, -64 degrees becomes -262 -128.
	const at = (degrees: number, r: number) => {
		const turn = (degrees * Math.PI) / 180;
		return `${Math.round(Math.sin(turn) * r)} ${Math.round(-Math.cos(turn) * r)}`;
	};
	const inner = radius - width;
	// The outer arc goes clockwise and a flatter ellipse leads back to the same two points, so
	// both tips are sharp. For radius 292 and width 96 the way back has radii of about 310 and
	// 208. The large-arc flag is 0, so the span must stay below 180 degrees; the two used here
	// cover 148 and 126.
	return `M${at(from, radius)}A${radius} ${radius} 0 0 1 ${at(to, radius)}A${radius * 1.06} ${inner * 1.06} 0 0 0 ${at(from, radius)}Z`;
}

/** The sword flies from one side to the other and back, twice a second, and rests for a moment at each end. */
const SWEEP = 0.5;
const SWEEPS = 8;
const REACH = 250;

function swordMoves(): Move[] {
	const moves: Move[] = [
		{ at: 0, x: 0, y: -70, angle: 0, size: [0.2, 1.6], opacity: 0 },
		{ at: 0.12, x: 0, y: -20, angle: 0, size: 1.15, ease: "out" },
	];
	for (let i = 0; i < SWEEPS; i++) {
		// Even passes go to the right and odd ones to the left; the streaks count on the same
		// rule.
		const side = i % 2 ? -1 : 1;
		const start = 0.15 + i * SWEEP;
		const pointing = side > 0 ? 96 : -96;
		// A pass is over after 0.3 seconds, and the next one starts its keys at 0.52 on that same
		// side, so the sword only drifts from 265 back to 250 in between: that is the rest. The
		// first pass comes from the middle and sets out from -100 instead of -250.
		moves.push(
			{ at: start + 0.02, x: -side * REACH * (i ? 1 : 0.4), y: 24, angle: pointing * 0.7, size: 1, ease: "inOut" },
			{ at: start + 0.16, x: side * REACH, y: 44, angle: pointing, size: [0.86, 1.24], ease: "in" },
			{ at: start + 0.3, x: side * REACH * 1.06, y: 20, angle: pointing * 0.6, size: 1, ease: "out" },
		);
	}
	// With 8 passes this is 4.15, safely after the last pass key at 3.95. The exit takes 0.14
	// more, the same sum as the clip's length.
	const end = 0.15 + SWEEPS * SWEEP;
	moves.push(
		{ at: end, x: 0, y: -30, angle: 0, size: 1.1, ease: "inOut" },
		{ at: end + 0.14, x: 0, y: -130, angle: 0, size: [0.3, 1.8], opacity: 0, ease: "in" },
	);
	return moves;
}

/** What the sword leaves in the air: one streak for each way. */
function streakMoves(side: 1 | -1): Move[] {
	const moves: Move[] = [];
	// The right-hand streak takes passes 0, 2, 4 and 6, the left-hand one 1, 3, 5 and 7.
	for (let i = side > 0 ? 0 : 1; i < SWEEPS; i += 2) {
		const start = 0.15 + i * SWEEP;
		const place = { y: 50, angle: side > 0 ? 2 : -2 };
		// One picture serves every second pass, so it must be invisible while it jumps back to its
		// starting side: it is gone from 0.35 until 1.05, when its next turn begins. It reaches
		// full length at 0.16, just as the sword arrives at the far end, and then thins to
		// nothing.
		moves.push(
			{ at: start + 0.05, x: -side * 170, ...place, size: [0.1, 0.7], opacity: 0 },
			{ at: start + 0.06, x: -side * 170, ...place, size: [0.15, 0.9] },
			{ at: start + 0.16, x: 0, ...place, size: [1, 1], ease: "in" },
			{ at: start + 0.34, x: side * 30, ...place, size: [1.04, 0], ease: "out" },
			{ at: start + 0.35, x: side * 30, ...place, size: [0.1, 0], opacity: 0 },
		);
	}
	return moves;
}

/** Steel that needs no hand. */
export default {
	pictures: {
		axe: {
			drawing:
				small("$wood", "M-9 24L-8 -262H8L10 24Q0 32 -9 24Z") +
				line("$wood:dark", 4, "M-1 -20V-60M2 -90V-150", 0.3) +
				large("$steel", "M4 -250C46 -256 76 -282 98 -326C142 -276 150 -160 104 -98C84 -146 48 -174 4 -178Z") +
				flat("$white", "M92 -312C128 -264 134 -166 99 -112L104 -98C150 -160 142 -276 98 -326Z", 0.9) +
				small("$iron", "M4 -258C-24 -262 -44 -248 -50 -230V-200C-44 -182 -24 -168 4 -172Z") +
				small("$gold", "M-17 -256H19V-174H-17Z") +
				flat("$ruby", oval(1, -215, 11)) +
				small("$cloth", "M-11 8H12V-18H-11Z"),
			line: 5,
			scale: 1,
			colors: { cloth: "#FF8A5A #E8503A" },
		},
		swing: coarse(flat("#9FE8FF", crescent(292, 96, -64, 84), 0.75) + flat("#FFFFFF", crescent(284, 60, -40, 86)), 0.4),
		crack: coarse(
			flat("#7A3A5A", "M-150 0L-92 -9L-60 2L-24 -12L8 -2L44 -13L84 -1L150 -4L96 7L62 4L28 15L-8 5L-44 12L-84 5Z") +
				flat("#FFF3B8", "M-104 -1L-60 4L-24 -6L8 2L44 -7L90 1L44 3L20 8L-10 2L-44 7Z"),
			0.6,
		),
		rapier: {
			drawing:
				flat("$white", "M-12 -34C-46 -48 -52 -84 -40 -104C-18 -92 -8 -62 -6 -34Z") +
				flat("$white", "M12 -34C46 -48 52 -84 40 -104C18 -92 8 -62 6 -34Z") +
				flat(
					"$feather",
					"M-14 -42C-34 -56 -40 -78 -36 -92C-22 -82 -12 -60 -10 -40ZM14 -42C34 -56 40 -78 36 -92C22 -82 12 -60 10 -40Z",
				) +
				small("$steel", "M-9 -30L-7 -176L1 -204L8 -176L10 -30Z") +
				flat("$white", "M-3 -40L-2 -172L1 -190L2 -172V-40Z") +
				small("$gold", "M-34 -26C-28 -42 28 -42 34 -26C28 -14 -28 -14 -34 -26Z") +
				small("$gem", oval(0, -28, 8)) +
				small("$trim", "M-7 -18H8L9 18Q0 24 -8 18Z"),
			line: 4.2,
			scale: 0.92,
			colors: { feather: "#CFE9FF", gem: "#5AD0FF", trim: "#8A7BFF" },
		},
		streak: coarse(
			flat("#7FDCFF", "M-290 10C-150 -26 120 -30 290 -6C130 34 -140 40 -290 10Z", 0.7) +
				flat("#FFFFFF", "M-262 9C-130 -12 120 -15 290 -6C130 18 -120 24 -262 9Z"),
			0.4,
		),
	},
	clips: {
		chop: {
			length: 0.52,
			pieces: [
				moved("crack", [
					{ at: 0.2, x: 40, y: GROUND + 6, size: [0.3, 0.6] },
					{ at: 0.27, x: 40, y: GROUND + 6, size: [1.25, 1.2], ease: "out" },
					{ at: 0.4, x: 40, y: GROUND + 6, size: [1.3, 1] },
					{ at: 0.52, x: 40, y: GROUND + 6, size: [1.3, 0], ease: "in" },
				]),
				moved("axe", [
					{ at: 0, ...GRIP, y: GRIP.y - 30, angle: -30, size: 0.5, opacity: 0 },
					{ at: 0.07, ...GRIP, y: GRIP.y - 16, angle: -62, size: 1.06, ease: "out" },
					{ at: 0.12, ...GRIP, angle: -58, size: 1 },
					{ at: 0.2, ...GRIP, angle: 96, size: [1, 1.04], ease: "in" },
					{ at: 0.25, ...GRIP, y: GRIP.y - 8, angle: 88, size: 1, ease: "out" },
					{ at: 0.3, ...GRIP, angle: 94, size: 1, ease: "inOut" },
					{ at: 0.4, ...GRIP, angle: 93, size: 1 },
					{ at: 0.5, ...GRIP, angle: 93, size: [0.8, 1], opacity: 0, ease: "in" },
				]),
				moved("swing", [
					{ at: 0.13, ...GRIP, angle: -60, size: 0.9, opacity: 0 },
					{ at: 0.19, ...GRIP, angle: 0, size: 1, ease: "in" },
					{ at: 0.32, ...GRIP, angle: 10, size: 1.03, opacity: 0, ease: "out" },
				]),
				...[-150, -60, 30, 120, 210].map((x, i) =>
					pop("dust", 1.1 + (i % 2) * 0.5, { x, y: GROUND + 4, at: 0.2 + Math.abs(x - 40) / 2400, length: 0.3 }),
				),
				...fling("chip", {
					count: 7,
					reach: 150,
					from: -164,
					arc: 148,
					spin: 220,
					sink: 90,
					x: 40,
					y: GROUND - 4,
					at: 0.2,
					length: 0.32,
					size: 1.3,
				}),
			],
		},
		yujian: {
			length: 0.15 + SWEEPS * SWEEP + 0.14,
			pieces: [
				moved("streak", streakMoves(1)),
				moved("streak", streakMoves(-1)),
				moved("rapier", swordMoves()),
				pop("gleam", 2.4, { y: -60, length: 0.2 }),
			],
		},
	},
} satisfies Effect;
