/*
 * Animates two separate things: a raging firefly in the kuangbao clips and a burning frame in the
 * kuang clips. The firefly is a jointed figure played by act, and arrive ends in the very pose in
 * which rage begins, so the loop can take over without a jerk. The frame is a single picture that
 * is stretched by keys, with sparks from embers climbing beside it while it loops. Both sets share
 * the ember picture, which is also flung about when they open.
 */
import type { Part } from "../../rigs/kit/figure";
import type { Clip, Pose } from "../../rigs/kit/motion";
import { flat, large, line, oval, small } from "../../rigs/kit/shapes";
import { act, costume, type Role } from "../kit/actor";
import type { Effect, EffectPiece } from "../kit/effect";
import { coarse, fling, moved } from "../kit/pieces";
import { wrapped } from "../kit/time";

/** A firefly that has had enough. It hovers at 0,0 and looks to the right. */
const parts: Part[] = [
	{
		name: "wingB",
		on: "body",
		pivot: [-6, -18],
		line: 3,
		drawing: small("$wing", "M-6 -18C-30 -66 -74 -70 -80 -48C-82 -26 -40 -10 -6 -14Z"),
	},
	{
		name: "lamp",
		on: "body",
		pivot: [-18, 12],
		drawing:
			large("$flame", "M-16 -8C-52 -10 -78 12 -74 36C-70 58 -32 56 -12 34C0 20 0 -4 -16 -8Z") +
			flat("$glow", oval(-46, 22, 15, 13)) +
			line("#E0602A", 4, "M-30 -4C-22 10 -22 26 -28 42", 0.6),
		loose: 0.3,
	},
	{
		name: "feelers",
		on: "body",
		pivot: [14, -36],
		drawing:
			line("$ink", 5, "M6 -38C2 -58 -8 -64 -16 -62M24 -40C30 -60 40 -64 48 -58") +
			small("$flame", `${oval(-18, -62, 7)}${oval(50, -58, 7)}`),
		loose: 0.6,
		line: 2,
	},
	{
		name: "body",
		on: "root",
		pivot: [0, 0],
		drawing:
			large("$coat", oval(10, 0, 44, 42)) +
			flat("$blush", oval(-12, 16, 7, 5), 0.9) +
			flat("$blush", oval(40, 14, 5, 5), 0.9),
	},
	{
		name: "face",
		on: "body",
		pivot: [18, 0],
		line: 0,
		drawing:
			flat("$eye", oval(6, -2, 9, 12) + oval(32, -2, 8, 12)) +
			flat("$white", oval(9, -7, 4) + oval(34, -7, 3.6)) +
			flat("$ink", "M-10 -24L18 -10L15 -3L-12 -14ZM48 -24L24 -10L27 -3L50 -14Z") +
			flat("#7A1F3A", "M4 22C8 12 32 12 36 21C30 26 10 27 4 22Z") +
			flat("$white", "M10 17L13 23L18 16ZM24 16L28 23L32 18Z"),
	},
	{
		name: "wingF",
		on: "body",
		pivot: [-2, -16],
		line: 3,
		drawing: small("$wing", "M-2 -14C-10 -66 -42 -94 -58 -80C-68 -62 -30 -22 -2 -14Z"),
	},
];

/**
 * Only coat and wing get their colours here. The drawings also use names such as flame, glow and
 * blush, which this role leaves to be settled elsewhere.
 */
const firefly: Role = {
	name: "firefly",
	parts,
	scale: 0.78,
	colors: { coat: "#FF8A7A #E03A5A", wing: "#FFFFFF #CFE8FF" },
};

/**
 * Both wings sit on the back and turn the same way, so their signs agree here. Each swings through
 * 68 in total between this pose and FLAP_DOWN.
 */
const FLAP_UP: Pose = { wingB: 34, wingF: 28 };
/**
 * Even keys of rage use this pose, so it is also the one that arrive ends on and leave starts
 * from.
 */
const FLAP_DOWN: Pose = { wingB: -34, wingF: -40 };

/**
 * Eight keys 0.06 apart make up the 0.48 of the round, so the count, the step and the length have
 * to change together. Wings and sideways shake flip at each key. The height runs 0, -3, -6, -9,
 * -12, -9, -6, -3, one step short of 0, where the next round begins. The body tilts 5 for two keys
 * and -5 for the next two, and keys 1 and 5 add a squash and a bigger face.
 */
const rage: Clip = {
	length: 0.48,
	loops: true,
	keys: Array.from({ length: 8 }, (_, i) => ({
		at: i * 0.06,
		pose: {
			...(i % 2 ? FLAP_UP : FLAP_DOWN),
			root: { x: i % 2 ? 4 : -4, y: i < 4 ? -i * 3 : (i - 8) * 3 },
			body: { a: i % 4 < 2 ? 5 : -5, sx: i % 4 === 1 ? 1.08 : 1, sy: i % 4 === 1 ? 0.94 : 1 },
			face: i % 4 === 1 ? { sx: 1.1, sy: 1.1 } : {},
		},
	})),
};

/**
 * It shoots up from 130 below at a tenth of its size, overshoots to 1.25, dips and settles. The
 * last key repeats key 0 of rage: x -4, wings down, body tilted by 5.
 */
const arrive: Clip = {
	length: 0.36,
	keys: [
		{ at: 0, pose: { root: { y: 130, sx: 0.1, sy: 0.1 }, ...FLAP_DOWN } },
		{ at: 0.14, pose: { root: { y: -30, sx: 1.25, sy: 1.25 }, ...FLAP_UP }, ease: "out" },
		{ at: 0.24, pose: { root: { y: 6, sx: 0.94, sy: 0.94 }, ...FLAP_DOWN }, ease: "inOut" },
		{ at: 0.36, pose: { root: { x: -4 }, ...FLAP_DOWN, body: 5 }, ease: "inOut" },
	],
};

/**
 * A short crouch, 12 down and flattened to 0.86, comes before the leap. It vanishes by shrinking
 * to a tenth on its way up, not by fading.
 */
const leave: Clip = {
	length: 0.32,
	keys: [
		{ at: 0, pose: FLAP_DOWN },
		{ at: 0.1, pose: { root: { y: 12, sx: 1.1, sy: 0.86 }, ...FLAP_UP }, ease: "out" },
		{ at: 0.32, pose: { root: { x: 60, y: -180, a: 30, sx: 0.1, sy: 0.1 }, ...FLAP_DOWN }, ease: "in" },
	],
};

/** Half of the hero's picture, with room around it. */
const FRAME = { x: 74, y: 98 };
/**
 * Sets the round for both the sparks and the frame. The frame's keys at 0.15, 0.3 and 0.45 are
 * plain numbers, so they need moving by hand if this changes.
 */
const LOOP = 0.6;

/** Sparks that climb up both sides of the frame. */
function embers(): EffectPiece[] {
	// Each spark lives for 0.5 of a 0.6 round. From the third one on they end after the round
	// does, which is why the list goes through wrapped.
	return wrapped(
		LOOP,
		Array.from({ length: 8 }, (_, i) => {
			// Odd sparks climb on the right and even ones on the left. Taking i % 3 varies the
			// start as well: spark 5 begins at x 46, swings out to 80 and ends at 64, above the
			// top of the frame.
			const side = i % 2 ? 1 : -1;
			// Spreads the starts evenly, 0.075 apart. The 8 has to match the length of the array,
			// or the sparks would bunch up or leave a gap.
			const at = (i * LOOP) / 8;
			return moved("ember", [
				{ at, x: side * (FRAME.x - 14 * (i % 3)), y: FRAME.y, size: 0.3 },
				{ at: at + 0.2, x: side * (FRAME.x + 6), y: FRAME.y - 70, size: 1.1 },
				{ at: at + 0.5, x: side * (FRAME.x - 10), y: -FRAME.y - 10, size: 0.2, opacity: 0 },
			]);
		}),
	);
}

/**
 * Without as const the pair would widen to number[] and lose its fixed length of two. The loop in
 * kuang starts and ends on flames(1, 1), the size at which kuang_open also stops.
 */
const flames = (size: number, height: number) => ({ size: [size, height] as const });

/** Rage above the hero's head, and a frame of fire around him. */
export default {
	pictures: {
		...costume(firefly, "calm"),
		huff: flat("#FFFFFF", "M-14 6C-22 -2 -12 -12 -4 -9C0 -18 16 -14 14 -4C20 4 12 10 6 8C0 14 -10 12 -14 6Z", 0.95),
		ember:
			flat("#FF7A2E", "M0 -16C8 -4 9 6 0 12C-9 6 -8 -4 0 -16Z") + flat("#FFF0A0", "M0 -7C4 0 4 5 0 8C-4 5 -4 0 0 -7Z"),
		flameframe: coarse(
			flat(
				"#FF5A3A",
				"M-62 96C-92 70 -86 40 -74 22C-92 6 -86 -24 -70 -38C-82 -58 -72 -84 -56 -100C-58 -82 -50 -74 -46 -66C-50 -40 -58 -10 -54 20C-52 50 -50 70 -36 82C-18 90 18 90 36 82C50 70 52 50 54 20C58 -10 50 -40 46 -66C50 -74 58 -82 56 -100C72 -84 82 -58 70 -38C86 -24 92 6 74 22C86 40 92 70 62 96C40 108 -40 108 -62 96Z",
				0.85,
			) +
				flat(
					"#FFC23A",
					"M-58 92C-80 68 -74 44 -66 26C-80 8 -76 -14 -64 -30C-72 -50 -66 -68 -56 -80C-56 -66 -50 -60 -48 -54C-54 -30 -60 -8 -56 22C-54 52 -52 72 -38 86C-18 94 18 94 38 86C52 72 54 52 56 22C60 -8 54 -30 48 -54C50 -60 56 -66 56 -80C66 -68 72 -50 64 -30C76 -14 80 8 66 26C74 44 80 68 58 92C38 102 -38 102 -58 92Z",
				),
			0.7,
		),
	},
	clips: {
		kuangbao_open: {
			length: arrive.length,
			pieces: [...act(firefly, arrive), ...fling("ember", { count: 7, reach: 84, length: 0.34, size: 1.2 })],
		},
		kuangbao: {
			length: rage.length,
			loops: true,
			pieces: [
				...act(firefly, rage),
				...([1, -1] as const).map((side) =>
					moved("huff", [
						{ at: 0.04, x: side * 30 + 8, y: -30, size: 0.3 },
						{ at: 0.2, x: side * 62 + 8, y: -50, size: 1, ease: "out" },
						{ at: 0.36, x: side * 76 + 8, y: -60, size: 0.6, opacity: 0 },
					]),
				),
			],
		},
		kuangbao_close: {
			length: leave.length,
			pieces: [...act(firefly, leave), ...fling("ember", { count: 5, reach: 60, length: 0.3 })],
		},
		kuang_open: {
			length: 0.3,
			pieces: [
				moved("flameframe", [
					{ at: 0, y: 70, size: [0.5, 0.1] },
					{ at: 0.16, y: -8, size: [1.12, 1.2], ease: "out" },
					{ at: 0.3, size: [1, 1], ease: "inOut" },
				]),
				...fling("ember", { count: 9, reach: 120, from: -170, arc: 160, y: 40, length: 0.3, size: 1.2 }),
			],
		},
		kuang: {
			length: LOOP,
			loops: true,
			pieces: [
				moved("flameframe", [
					{ at: 0, ...flames(1, 1) },
					{ at: 0.15, ...flames(1.05, 1.04), ease: "inOut" },
					{ at: 0.3, ...flames(0.98, 1.07), ease: "inOut" },
					{ at: 0.45, ...flames(1.04, 0.98), ease: "inOut" },
					{ at: LOOP, ...flames(1, 1), ease: "inOut" },
				]),
				...embers(),
			],
		},
		kuang_close: {
			length: 0.3,
			pieces: [
				moved("flameframe", [
					{ at: 0 },
					{ at: 0.1, size: [1.1, 0.92], ease: "out" },
					{ at: 0.3, y: -60, size: [0.5, 1.3], opacity: 0, ease: "in" },
				]),
			],
		},
	},
} satisfies Effect;
