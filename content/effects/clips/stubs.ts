/*
 * Animates a small figure that drops in, bounces off, rides a bomb or flies a paper plane, along
 * with a cork that has a clip of its own. Two roles are built, one for the figure and one for the
 * plane with a pilot mounted on it; costume makes their pictures and act plays pose clips on them.
 * The look passed to act for the figure, shout, is the one costume was given, and the two must
 * stay in step. The rider and the bomb are separate pieces that only share their timing: both land
 * at 0.32 with the ease fall, so move those keys together. The thud picture is drawn in sky.ts.
 */
import type { Part } from "../../rigs/kit/figure";
import { mounted } from "../../rigs/kit/figure";
import type { Clip, Pose } from "../../rigs/kit/motion";
import { flat, large, line, oval, small } from "../../rigs/kit/shapes";
import { act, costume, type Role } from "../kit/actor";
import type { Effect } from "../kit/effect";
import { moved, pop } from "../kit/pieces";
import { stubRole } from "../kit/stubs";

/**
 * Also lends its colours to the plane's role further down, so a change of colour here reaches the
 * pilot too.
 */
const stub = stubRole("stub", {}, 0.62);

/**
 * Spread into every key of drop and into the last key of bounce and of ride. It leaves root out on
 * purpose, as each key sets its own; in ride it is spread after root, so a root added here would
 * replace the one that carries the figure away.
 */
const FEET_FIRST: Pose = {
	legF: { a: -18, y: 8 },
	legB: { a: 14, y: 8 },
	armF: { a: 150, y: -40 },
	handB: { a: -150, y: -40 },
};

/** Drops out of the sky, feet first and in high spirits. */
const drop: Clip = {
	length: 0.44,
	keys: [
		{ at: 0, pose: { ...FEET_FIRST, root: { y: -1000, a: -24 } } },
		{ at: 0.14, pose: { ...FEET_FIRST, root: { y: -760, a: 10, sx: 0.96, sy: 1.05 } }, ease: "linear" },
		{ at: 0.44, pose: { ...FEET_FIRST, root: { y: 0, sx: 0.86, sy: 1.18 } }, ease: "fall" },
	],
};

/**
 * Begins on the ground and squashed, 1.34 wide and 0.58 high, where drop ends on the ground and
 * stretched, so played after it the change reads as the impact. A small hop of 30 follows, then a
 * second crouch at 0.38 that gathers force for the leap to -1050 in the last 0.18 seconds.
 */
const bounce: Clip = {
	length: 0.56,
	keys: [
		{ at: 0, pose: { root: { sx: 1.34, sy: 0.58 }, armF: 70, handB: -50, legF: -24, legB: 24 } },
		{ at: 0.1, pose: { root: { y: -30, sx: 0.92, sy: 1.12 }, armF: 100, handB: -90 }, ease: "out" },
		{ at: 0.19, pose: { root: { sx: 1.08, sy: 0.92 }, armF: 60, handB: -40 }, ease: "in" },
		{ at: 0.28, pose: { body: { a: 3 }, armF: 20, handB: -10 }, ease: "out" },
		{ at: 0.38, pose: { root: { sx: 1.2, sy: 0.74 }, armF: -30, handB: 30 }, ease: "inOut" },
		{ at: 0.56, pose: { ...FEET_FIRST, root: { y: -1050, sx: 0.84, sy: 1.2 } }, ease: "in" },
	],
};

/** Sits on a bomb, and remembers just in time that it is one. */
const ride: Clip = {
	length: 0.8,
	keys: [
		{ at: 0, pose: { root: { y: -1000, a: -14 }, legF: 70, legB: -60, armF: 150, handB: -150 } },
		{
			at: 0.32,
			pose: { root: { y: 0, sx: 0.94, sy: 1.08 }, legF: 70, legB: -60, armF: 150, handB: -150 },
			ease: "fall",
		},
		{ at: 0.39, pose: { root: { y: 16, sx: 1.16, sy: 0.82 }, legF: 70, legB: -60, armF: 60, handB: -50 }, ease: "out" },
		{ at: 0.48, pose: { legF: 60, legB: -50, armF: 30, handB: -20 }, ease: "inOut" },
		{
			at: 0.56,
			pose: { root: { y: 10, sx: 1.12, sy: 0.84 }, legF: 50, legB: -40, armF: -20, handB: 20 },
			ease: "inOut",
		},
		{ at: 0.8, pose: { root: { x: -260, y: -860, a: -220 }, ...FEET_FIRST }, ease: "in" },
	],
};

/**
 * Two tones in one string; the plane's drawings reach them as $paper through the colors of flyer.
 */
const paper = "#FFFFFF #D5E2FF";
/**
 * The pilot is a second figure without legs, whose parts are hung on the plane and so tilt with
 * it. The prefix keeps its part names apart from the plane's own, and flight has to use it: armF
 * becomes pilot-armF. A part may name a parent that stands later in the list, as the tail does
 * here.
 */
const plane: Part[] = [
	{ name: "tail", on: "plane", pivot: [-90, 0], drawing: small("$paper:far", "M-132 -50L-70 -18L-64 10L-118 14Z") },
	...mounted(stubRole("x", { legs: false }).parts, { on: "plane", x: -86, y: -136, scale: 0.62, prefix: "pilot-" }),
	{
		name: "plane",
		on: "root",
		pivot: [0, 0],
		drawing:
			large("$paper", "M-136 -12L176 -6C184 -4 184 2 176 6L-20 52C-60 54 -108 40 -124 20Z") +
			flat("#8FA8E8", "M-128 0L170 0L-16 20C-60 22 -108 14 -128 0Z", 0.6) +
			flat("#FF7A6A", "M96 -8L150 -7L118 18L66 30Z", 0.9),
	},
	{
		name: "wing",
		on: "plane",
		pivot: [-10, 20],
		drawing: large("$paper", "M-96 22L64 18L-30 84C-40 90 -70 80 -84 64Z") + line("#8FA8E8", 5, "M-76 32L36 26", 0.8),
	},
];
/**
 * Only the parts of the pilot were mounted, not its colours, so those of stub are spread in here
 * and paper is added to them.
 */
const flyer: Role = { name: "flyer", parts: plane, scale: 0.72, colors: { ...stub.colors, paper } };

/**
 * The plane rocks once in each loop while the wing and the waving arm beat twice, every 0.3
 * seconds. The trails in zarn_fly share this length: the last starts at 0.24 and has faded at
 * 0.54, so none is cut off when the loop begins again at 0.6.
 */
const flight: Clip = {
	length: 0.6,
	loops: true,
	keys: [
		{ at: 0, pose: { root: { a: -5, y: -6 }, wing: { sy: 1.04 }, "pilot-armF": 130, "pilot-handB": -30 } },
		{
			at: 0.15,
			pose: { root: { a: -1, y: 6 }, wing: { sy: 0.9 }, "pilot-armF": 160, "pilot-handB": -30 },
			ease: "inOut",
		},
		{
			at: 0.3,
			pose: { root: { a: 4, y: 8 }, wing: { sy: 1.04 }, "pilot-armF": 130, "pilot-handB": -34 },
			ease: "inOut",
		},
		{
			at: 0.45,
			pose: { root: { a: 0, y: -6 }, wing: { sy: 0.9 }, "pilot-armF": 160, "pilot-handB": -30 },
			ease: "inOut",
		},
	],
};

/** The bomb's middle rests above the ground, just where the blast will have its own. */
const BOMB = 18;
/**
 * Height of the dust when the bomb lands, just under the shell: its middle is at -18 and its lower
 * radius is 44, so its edge is at 26. The bomb's squash keeps to the same ground, as the middle
 * sinks to -10.8 while the height shrinks to 0.84, and -10.8 + 44 * 0.84 is about 26.
 */
const FLOOR = 28;

/** The little candle folk at work. They have no plan, but there are many of them. */
export default {
	pictures: {
		...costume(stub, "shout"),
		...costume(flyer, "calm"),
		bomb: {
			drawing:
				small("$gold", "M-12 -52L-8 -40H14L16 -52C10 -60 -8 -60 -12 -52Z") +
				line("#E8D0A8", 7, "M2 -54C4 -72 18 -70 20 -82") +
				large("$shell", oval(2, 0, 46, 44)) +
				flat("#FFFFFF", oval(-14, -18, 9, 7), 0.9) +
				flat("#FFB0C0", oval(0, 12, 6, 4)),
			line: 4.2,
			scale: 1,
			colors: { shell: "#8A70C8 #4A3280" },
		},
		fuse: flat("#FFB52E", "M0 -17L5 -6L17 -5L8 3L11 15L0 8L-11 15L-8 3L-17 -5L-5 -6Z") + flat("#FFFFFF", oval(0, 0, 6)),
		cork: {
			drawing:
				small("$timber", "M-17 -11H9C17 -11 20 -7 20 0C20 7 17 11 9 11H-17C-21 11 -21 -11 -17 -11Z") +
				flat("#8A5230", "M-8 -4L-3 -2L-7 1ZM4 3L8 5L5 7Z"),
			line: 3.6,
			scale: 1,
		},
		trail: flat("#FFFFFF", "M-70 0C-30 -5 30 -5 70 0C30 5 -30 5 -70 0Z", 0.85),
	},
	clips: {
		cork: {
			length: 0.2,
			loops: true,
			pieces: [
				moved("trail", [
					{ at: 0, x: -44, size: [0.5, 0.8] },
					{ at: 0.1, x: -50, size: [0.62, 0.7] },
					{ at: 0.2, x: -44, size: [0.5, 0.8] },
				]),
				{ picture: "cork", keys: [{ at: 0 }, { at: 0.2 }] },
			],
		},
		zarn_ya: { length: drop.length, pieces: act(stub, drop, { look: "shout" }) },
		zarn_ya_close: {
			length: bounce.length,
			pieces: [
				moved("thud", [
					{ at: 0, size: [0.4, 0.5] },
					{ at: 0.22, size: [1.3, 1.2], opacity: 0, ease: "out" },
				]),
				...act(stub, bounce, { look: "shout" }),
				...[-66, 62].map((x) => pop("dust", 1.5, { x, y: 0, length: 0.34 })),
			],
		},
		zarn_zhadan: {
			length: ride.length,
			pieces: [
				moved("bomb", [
					{ at: 0, y: -500 - BOMB, angle: -14 },
					{ at: 0.32, y: -BOMB, size: [0.94, 1.08], ease: "fall" },
					{ at: 0.38, y: -BOMB * 0.6, size: [1.16, 0.84], ease: "out" },
					{ at: 0.46, y: -BOMB, ease: "inOut" },
					...[0.56, 0.6, 0.64, 0.68, 0.72].map((at, i) => ({
						at,
						y: -BOMB - i * 2,
						x: i % 2 ? 4 : -4,
						size: 1 + i * 0.07,
					})),
					{ at: 0.8, y: -BOMB - 14, size: 1.5, ease: "in" },
				]),
				...[0, 1, 2].map((i) =>
					moved("fuse", [
						{ at: 0.36 + i * 0.14, x: 20, y: -BOMB - 84, size: 0.6, angle: i * 40 },
						{ at: 0.43 + i * 0.14, x: 20, y: -BOMB - 80, size: 1.3, angle: i * 40 + 30 },
						{ at: 0.5 + i * 0.14, x: 20, y: -BOMB - 76, size: 0.6, angle: i * 40 + 60 },
					]),
				),
				...act(stub, ride, { look: "shout", y: -BOMB * 2.2, size: 0.8 }),
				pop("dust", 1.6, { x: -40, y: FLOOR, at: 0.32, length: 0.3 }),
				pop("dust", 1.6, { x: 44, y: FLOOR, at: 0.32, length: 0.3 }),
			],
		},
		zarn_fly: {
			length: flight.length,
			loops: true,
			pieces: [
				...[-44, 6, 40].map((y, i) =>
					moved("trail", [
						{ at: i * 0.12, x: -120, y, size: [0.3, 1], opacity: 0 },
						{ at: i * 0.12 + 0.12, x: -170, y, size: [1, 1] },
						{ at: i * 0.12 + 0.3, x: -250, y, size: [0.7, 0.4], opacity: 0 },
					]),
				),
				...act(flyer, flight),
			],
		},
	},
} satisfies Effect;
