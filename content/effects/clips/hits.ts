/*
 * Holds a set of small pictures and, for each kind of hit, a brief clip that throws them about.
 * Nearly all clips are put together from pop, for one shape at the centre, and fling, for a
 * handful that fly outwards; lianqie writes its own keys, and explosion1 leaves the work to blast.
 * The three cuts of lianqie start 0.07 apart and last 0.2 each, so the third ends at 0.34, exactly
 * the length of the clip. The pictures gleam, stroke and smoke are also named by clips of other
 * effects that do not draw them, so check those before renaming one.
 */
import { flat, oval, puff, star } from "../../rigs/kit/shapes";
import { blast, blastPictures } from "../kit/blast";
import type { Effect } from "../kit/effect";
import { coarse, fling, pop } from "../kit/pieces";

/**
 * Gives the path data of a star with four points, each at size from the centre; the colour is
 * added by flat. Every side is a curve whose control point lies at only 12% of size, which pulls
 * it inwards and makes the points thin. At size 20 the tips are at 20 and the control points at
 * 2.4, so the middle of a side lies about 6.2 from each axis, where a straight side would lie at
 * 10.
 */
const gleam = (size: number) =>
	`M0 ${-size}Q${size * 0.12} ${-size * 0.12} ${size} 0Q${size * 0.12} ${size * 0.12} 0 ${size}Q${-size * 0.12} ${size * 0.12} ${-size} 0Q${-size * 0.12} ${-size * 0.12} 0 ${-size}Z`;

/**
 * The outline has eight uneven tips and is drawn twice from this one string, first in amber and
 * then in white at 0.62, so that an amber rim is left around a light middle. Scaling works from
 * 0,0, so the shape has to stay centred there or the white would slide off to one side. The tip at
 * 66,6, for instance, comes to about 41,4 in the white copy.
 */
const BURST =
	"M0 -62L13 -24L48 -44L30 -10L66 6L28 15L40 52L8 28L-16 60L-18 24L-56 30L-30 4L-60 -20L-22 -20L-30 -54L-6 -28Z";

/** What shows where something is hit: no ink line, light in the middle, over in a third of a second. */
export default {
	pictures: {
		...blastPictures,
		burst: `${flat("#FFB52E", BURST)}<g transform="scale(.62)">${flat("#FFFFFF", BURST)}</g>`,
		stroke: flat("#FFFFFF", "M0 -24Q6 -4 3 14Q0 20 -3 14Q-6 -4 0 -24Z"),
		gleam: flat("#FFFFFF", gleam(20)),
		cut: flat("#BDF3FF", "M-74 4Q0 -16 74 -2Q0 12 -74 4Z") + flat("#FFFFFF", "M-62 3Q0 -9 60 -1Q0 7 -62 3Z"),
		light: coarse(
			'<radialGradient id="light"><stop offset="0" stop-color="#FFF8D0" stop-opacity=".6"/><stop offset=".4" stop-color="#FFE08A" stop-opacity=".42"/><stop offset="1" stop-color="#FFD060" stop-opacity="0"/></radialGradient>' +
				`<circle r="60" fill="url(#light)"/>`,
			0.4,
		),
		ring: coarse(
			'<circle r="50" fill="none" stroke="#FFFFFF" stroke-width="9"/><circle r="50" fill="none" stroke="#FFE27A" stroke-width="4"/>',
			0.7,
		),
		lick:
			flat(
				"#FF7A2E",
				"M2 -34C6 -20 22 -14 20 6C18 20 8 26 0 26C-12 26 -20 16 -19 4C-18 -6 -10 -8 -8 -18C-2 -14 0 -10 0 -6C4 -14 4 -24 2 -34Z",
			) + flat("#FFD84A", "M1 -10C3 0 12 4 11 12C10 19 5 22 0 22C-7 22 -11 17 -10 11C-9 6 -4 4 -4 -1C0 -1 2 -6 1 -10Z"),
		crystal: flat("#8FE4FF", "M0 -30L9 -8L5 18H-5L-9 -8Z") + flat("#E9FBFF", "M0 -30L-9 -8L-2 -5Z"),
		leaf: flat("#4FD57C", "M0 -22C16 -12 16 10 0 22C-16 10 -16 -12 0 -22Z") + flat("#2E9A5A", "M-1.5 -14H1.5V20H-1.5Z"),
		bolt: flat("#FFE04A", "M6 -40L-18 4H-3L-8 40L20 -10H4Z") + flat("#FFFFFF", "M3 -24L-9 0H1L-3 20L11 -6H0Z"),
		star: flat("#FFD23E", star(0, 0, 17, 8)) + flat("#FFF3B8", star(0, 0, 9, 4.5)),
		bubble:
			flat("#8BE04A", oval(0, 0, 14)) +
			flat("#4FA82E", "M-4 13A14 14 0 0 0 13 -4A12 12 0 0 1 -4 13Z") +
			flat("#FFFFFF", oval(-5, -5, 4, 3)),
		drop:
			flat("#6CC6FF", "M0 -18C4 -8 11 -2 11 6A11 11 0 0 1 -11 6C-11 -2 -4 -8 0 -18Z") +
			flat("#FFFFFF", oval(-3.5, 5, 3, 4)),
		coin:
			flat("#C9821C", oval(0, 2, 15, 16)) +
			flat("#FFC93C", oval(0, -1, 15, 15)) +
			flat("#FFF0A8", "M0 -10Q6 -3 5 2Q4 7 0 7Q-5 7 -5 2Q-5 -2 0 -10Z"),
		chip: flat("#A9AFC9", "M-11 -5L0 -12L12 -3L7 10L-7 9Z") + flat("#DDE0EE", "M-11 -5L0 -12L2 -2L-7 1Z"),
		dust: flat("#E9D9C4", puff(0, 0, 26, 18, 8), 0.85),
		smoke: flat("#7A5BC0", puff(0, 0, 28, 24, 9), 0.85) + flat("#A68AE8", puff(-6, -6, 15, 12, 7), 0.8),
	},
	clips: {
		normal_attack: {
			length: 0.3,
			pieces: [pop("burst", 0.62), ...fling("stroke", { count: 5, reach: 62, pointed: true, size: 0.9 })],
		},
		lianqie: {
			length: 0.34,
			pieces: [-32, 28, 84].map((angle, i) => ({
				picture: "cut",
				slows: true,
				keys: [
					{ at: i * 0.07, angle, size: [0.2, 0.7] },
					{ at: i * 0.07 + 0.06, angle, size: [1.05, 1] },
					{ at: i * 0.07 + 0.2, angle, size: [1.2, 0.2], opacity: 0 },
				],
			})),
		},
		fire: {
			length: 0.36,
			pieces: [
				pop("light", 0.9, { glows: true, length: 0.34 }),
				...fling("lick", { count: 3, reach: 30, from: -150, arc: 120, sink: -34, length: 0.36, size: 1.1 }),
			],
		},
		ice: {
			length: 0.34,
			pieces: [pop("gleam", 1.5), ...fling("crystal", { count: 6, reach: 50, pointed: true, length: 0.34 })],
		},
		leaf: {
			length: 0.38,
			pieces: fling("leaf", { count: 4, reach: 58, from: -45, spin: 200, sink: 16, length: 0.38 }),
		},
		bolt: { length: 0.28, pieces: [pop("light", 1, { glows: true }), pop("bolt", 1.15, { y: -8, length: 0.28 })] },
		star: {
			length: 0.36,
			pieces: [pop("ring", 0.8), ...fling("star", { count: 6, reach: 56, spin: 90, length: 0.36 })],
		},
		venom: {
			length: 0.4,
			pieces: fling("bubble", { count: 5, reach: 44, from: -170, arc: 160, sink: -18, length: 0.4 }),
		},
		splash: {
			length: 0.38,
			pieces: fling("drop", { count: 6, reach: 56, from: -165, arc: 150, sink: 40, length: 0.38, size: 0.9 }),
		},
		stone: {
			length: 0.38,
			pieces: [
				pop("dust", 1.2, { y: 8, length: 0.38 }),
				...fling("chip", { count: 5, reach: 54, from: -160, arc: 140, spin: 160, sink: 34, length: 0.36 }),
			],
		},
		coins: {
			length: 0.55,
			pieces: [
				pop("star", 1.6, { length: 0.3 }),
				...fling("coin", { count: 7, reach: 96, from: -170, arc: 160, spin: 220, sink: 74, length: 0.55, size: 1.1 }),
			],
		},
		glow: {
			length: 0.34,
			pieces: [pop("light", 1.4, { glows: true, length: 0.34 }), pop("ring", 0.9, { length: 0.34 })],
		},
		night: {
			length: 0.4,
			pieces: [
				...fling("smoke", { count: 3, reach: 30, from: -140, arc: 100, length: 0.4 }),
				...fling("gleam", { count: 2, reach: 36, from: -60, arc: 120, size: 0.7, length: 0.36 }),
			],
		},
		explosion1: { length: 0.5, pieces: blast(1, { length: 0.5 }) },
	},
} satisfies Effect;
