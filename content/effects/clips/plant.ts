/*
 * Builds a biting plant from jointed parts and lets it sprout, spit in a loop and sink away again.
 * The crown, jaw and throat hang on the stem, so a lean of the stem carries the whole mouth, while
 * the leaves sit on the root. Clips are made by spreading a few named poses and overriding single
 * parts, and act moves the figure down by FEET in all three of them. The seed has its own looping
 * clip, which the attack does not start.
 */
import type { Part } from "../../rigs/kit/figure";
import type { Clip, Pose } from "../../rigs/kit/motion";
import { flat, large, line, oval, small } from "../../rigs/kit/shapes";
import { act, costume, type Role } from "../kit/actor";
import type { Effect } from "../kit/effect";
import { fling } from "../kit/pieces";

/**
 * A triangle 14 wide and 17 high whose base is centred on x and y. As y grows downwards, up of 1
 * points the tip up and -1 points it down: tooth(24, -102, 1) has its tip at 24,-119. The jaw and
 * the crown use different x values, so the teeth do not meet head on.
 */
const tooth = (x: number, y: number, up: 1 | -1) => `M${x - 7} ${y}L${x} ${y - 17 * up}L${x + 7} ${y}Z`;

/** Its root is at 0,0; it looks to the right. */
const parts: Part[] = [
	{
		name: "leafB",
		on: "root",
		pivot: [0, 0],
		drawing:
			small("$leaf:far", "M0 4C-18 -20 -54 -42 -92 -30C-84 -4 -40 14 0 4Z") +
			line("$leaf:dark", 4, "M-8 0C-30 -14 -54 -22 -78 -24", 0.35),
	},
	{
		name: "stem",
		on: "root",
		pivot: [0, 0],
		drawing: large(
			"$stem",
			"M-12 4C-6 -30 -44 -58 -34 -92C-28 -112 -8 -120 12 -120L16 -102C2 -102 -10 -96 -12 -84C-16 -60 14 -34 12 4Z",
		),
	},
	{
		name: "throat",
		on: "stem",
		pivot: [10, -112],
		drawing:
			flat("#6B1440", "M-4 -112C6 -146 60 -150 78 -118C72 -84 14 -78 -4 -112Z") +
			flat("$tongue", "M14 -104C28 -118 56 -114 66 -106C52 -94 26 -92 14 -104Z"),
		line: 0,
	},
	{
		name: "jaw",
		on: "stem",
		pivot: [2, -112],
		drawing:
			flat("$white", [24, 44, 64].map((x) => tooth(x, -102, 1)).join("")) +
			large("$bloom", "M-14 -120C-6 -104 30 -100 82 -108C90 -84 60 -62 28 -64C2 -66 -18 -86 -14 -120Z") +
			flat("$spot", oval(24, -82, 7, 5)) +
			flat("$spot", oval(52, -84, 5, 4)),
	},
	{
		name: "crown",
		on: "stem",
		pivot: [0, -114],
		drawing:
			flat("$white", [30, 52, 74].map((x) => tooth(x, -122, -1)).join("")) +
			large("$bloom", "M-16 -110C-26 -160 10 -186 48 -178C82 -170 100 -144 96 -122C62 -130 20 -126 -16 -110Z") +
			flat("$spot", oval(18, -152, 10, 8)) +
			flat("$spot", oval(50, -160, 8, 6)) +
			flat("$spot", oval(70, -142, 6, 5)) +
			small("$leaf", "M-14 -118C-40 -124 -52 -150 -44 -166C-24 -164 -8 -148 -6 -130Z") +
			small("$leaf", "M-10 -126C-26 -152 -18 -178 -4 -186C10 -172 10 -146 2 -130Z"),
		loose: 0.15,
	},
	{
		name: "leafF",
		on: "root",
		pivot: [0, 2],
		drawing:
			small("$leaf", "M-4 6C10 -24 48 -40 88 -24C78 4 34 20 -4 6Z") +
			line("$leaf:dark", 4, "M8 0C30 -12 54 -16 74 -18", 0.35),
	},
];

/**
 * Leaf is given once but drawn in variants too, with far and dark after the colon, so a new value
 * here changes those as well.
 */
const plant: Role = {
	name: "plant",
	parts,
	scale: 0.95,
	colors: {
		bloom: "#FF9AC0 #F0447E",
		spot: "#FFD9E6",
		tongue: "#FF7E9E",
		leaf: "#A6F27A #3DBB62",
		stem: "#7EDC6A #2E9A5A",
	},
};

/**
 * Flattens the stem to a twentieth of its height and folds the leaves away. The mouth parts need
 * no entry because they hang on the stem.
 */
const GONE: Pose = {
	stem: { sx: 0.5, sy: 0.05 },
	leafB: { a: 60, sx: 0.1, sy: 0.1 },
	leafF: { a: -60, sx: 0.1, sy: 0.1 },
};
/**
 * Crown and jaw turn towards each other here; the opposite signs, as in SPITTING, open the mouth.
 */
const SHUT: Pose = { crown: 13, jaw: -12 };
/**
 * Stands at both 0 and 0.38 in attack, so the round joins up on the open mouth.
 */
const SPITTING: Pose = { stem: { a: 9, sx: 1.04, sy: 0.97 }, crown: -24, jaw: 24, leafB: -4, leafF: 4 };

/**
 * In the second key the leaf entries come after GONE and replace it for those parts, so the leaves
 * spring out while the stem is still flat. Putting the spread last would fold them up again. The
 * stem then shoots up to 1.14 with the mouth shut, which opens only in the last key.
 */
const open: Clip = {
	length: 0.42,
	keys: [
		{ at: 0, pose: { ...GONE, ...SHUT } },
		{ at: 0.1, pose: { ...GONE, ...SHUT, leafB: -6, leafF: 6 }, ease: "out" },
		{ at: 0.28, pose: { ...SHUT, stem: { a: -8, sx: 0.92, sy: 1.14 } }, ease: "out" },
		{ at: 0.42, pose: { stem: { a: -4 }, crown: -8, jaw: 8 }, ease: "over" },
	],
};

/**
 * The windup: the stem leans back by 15 and the nearly closed head grows by 8%. From here attack
 * takes only 0.08 to reach SPITTING, a swing of 24 for the stem.
 */
const SWELLING: Pose = {
	stem: { a: -15, sx: 0.96, sy: 1.04 },
	crown: { a: 8, sx: 1.08, sy: 1.08 },
	jaw: { a: -10, sx: 1.08, sy: 1.08 },
};

/** It spits once in each round, at its end. */
const attack: Clip = {
	length: 0.4,
	loops: true,
	keys: [
		{ at: 0, pose: SPITTING },
		{ at: 0.1, pose: { stem: { a: -3 }, crown: -10, jaw: 8 }, ease: "out" },
		{ at: 0.3, pose: SWELLING, ease: "inOut" },
		{ at: 0.38, pose: SPITTING, ease: "in" },
	],
};

/**
 * The mouth snaps shut by 0.1, and SHUT is repeated from then on to keep it closed. The stem
 * squashes and stretches once before GONE pulls it into the ground.
 */
const close: Clip = {
	length: 0.38,
	keys: [
		{ at: 0, pose: { crown: -14, jaw: 12 } },
		{ at: 0.1, pose: { ...SHUT, stem: { a: 6, sx: 1.08, sy: 0.92 } }, ease: "in" },
		{ at: 0.2, pose: { ...SHUT, stem: { a: -4, sx: 0.94, sy: 1.08 } }, ease: "out" },
		{ at: 0.38, pose: { ...GONE, ...SHUT }, ease: "in" },
	],
};

/** Its root lies this far below the skill's place. */
const FEET = 50;

/** A snapdragon with an appetite. Its mouth is where the seeds start. */
export default {
	pictures: {
		...costume(plant, "calm"),
		clod: flat("#A8693F", "M-9 -4L-2 -10L9 -4L7 7L-6 8Z") + flat("#CB8A55", "M-9 -4L-2 -10L9 -4L0 -1Z"),
		seed:
			flat("#7C3A1E", "M-17 0C-10 -14 12 -14 19 0C12 14 -10 14 -17 0Z") +
			flat("#C9703A", "M-14 -1C-8 -11 9 -11 15 -1C8 5 -8 5 -14 -1Z") +
			flat("#FFE2B0", "M-8 -5C-4 -9 4 -9 8 -6C4 -4 -4 -3 -8 -5Z"),
	},
	clips: {
		"man-eater_open": {
			length: open.length,
			pieces: [
				...act(plant, open, { y: FEET }),
				...fling("clod", {
					count: 6,
					reach: 70,
					from: -160,
					arc: 140,
					spin: 160,
					sink: 46,
					y: FEET,
					length: 0.36,
					size: 1.1,
				}),
			],
		},
		"man-eater_attack": { length: attack.length, loops: true, pieces: act(plant, attack, { y: FEET }) },
		"man-eater_close": { length: close.length, pieces: [...act(plant, close, { y: FEET })] },
		seed: { length: 0.2, loops: true, pieces: [{ picture: "seed", keys: [{ at: 0 }, { at: 0.2 }] }] },
	},
} satisfies Effect;
