import { flat, oval, star } from "../../rigs/kit/shapes";
import type { Effect, EffectPiece } from "../kit/effect";
import { coarse } from "../kit/pieces";
import { wrapped } from "../kit/time";

const LOOP = 1.2;
/** From the middle of the screen; the fight fills its upper half. */
const VIEW = { left: -460, right: 460, top: -780, bottom: 90 };

/** The same at every build, and spread evenly. */
const spread = (i: number, step: number) => (i * step) % 1;

/** Flakes that fly together: place and size of each. */
const FLURRY = [
	[-96, -34, 9],
	[-60, 28, 6],
	[-28, -52, 7],
	[-8, 6, 12],
	[34, 46, 8],
	[52, -26, 9],
	[92, 20, 6],
	[112, -48, 8],
	[-118, 40, 7],
] as const;

/** Flies through the view on a slant and begins anew. */
function flake(i: number): EffectPiece {
	const height = VIEW.top + 60 + spread(i, 0.618) * (VIEW.bottom - VIEW.top - 120);
	const size = 0.7 + spread(i, 0.41) * 0.9;
	const at = spread(i, 0.273) * LOOP;
	const length = LOOP * (0.75 + 0.25 * spread(i, 0.77));
	return {
		picture: i % 4 ? "flurry" : "crystalflake",
		keys: [
			{ at, x: VIEW.right + 60, y: height - 130, angle: 0, size },
			{ at: at + length / 2, x: 20, y: height - 20, angle: 24, size },
			{ at: at + length, x: VIEW.left - 60, y: height + 140, angle: 60, size },
		],
	};
}

/** A gust that one sees. */
function gust(i: number): EffectPiece {
	const y = VIEW.top + 110 + i * 172;
	const at = spread(i, 0.618) * LOOP;
	const size = 0.8 + (i % 3) * 0.25;
	return {
		picture: "wind",
		keys: [
			{ at, x: VIEW.right + 60, y: y - 40, size: [size, size], opacity: 0 },
			{ at: at + 0.12, x: 250, y: y - 24, size: [size * 1.1, size], opacity: 1 },
			{ at: at + 0.4, x: -210, y: y + 26, size: [size * 1.2, size * 0.9], opacity: 1 },
			{ at: at + 0.56, x: VIEW.left - 40, y: y + 44, size: [size, size * 0.5], opacity: 0 },
		],
	};
}

/** A frosty edge that breathes, so that the whole view is cold. */
const frost = (side: 1 | -1): EffectPiece => ({
	picture: "frost",
	keys: [0, 0.5, 1].map((share) => ({
		at: share * LOOP,
		x: side * 375,
		y: -300,
		size: [side * (share === 0.5 ? 1.2 : 1), 1],
		opacity: share === 0.5 ? 0.9 : 0.7,
	})),
});

/** A winter for everybody on the screen. */
export default {
	pictures: {
		flurry: coarse(flat("#FFFFFF", FLURRY.map(([x, y, r]) => oval(x, y, r)).join("")), 0.7),
		crystalflake: flat("#8FD4FF", star(0, 0, 25, 9, 6)) + flat("#FFFFFF", star(0, 0, 20, 6, 6)),
		wind: coarse(
			flat(
				"#FFFFFF",
				"M-170 8C-90 -14 40 -18 150 -4C160 -14 150 -26 138 -22C128 -18 132 -8 140 -8C128 -2 116 -12 122 -24C130 -40 168 -36 170 -12C170 4 150 8 130 6C20 -4 -90 0 -170 8Z",
				0.85,
			),
			0.6,
		),
		frost: coarse(
			'<linearGradient id="frost" x1="0" x2="1"><stop offset="0" stop-color="#D8F2FF" stop-opacity="0"/><stop offset="1" stop-color="#E8F8FF" stop-opacity=".85"/></linearGradient><path fill="url(#frost)" d="M-150 -480H0V480H-150Z"/>',
			0.12,
		),
	},
	clips: {
		wind_snow: {
			length: LOOP,
			loops: true,
			pieces: [
				frost(1),
				frost(-1),
				...wrapped(LOOP, [
					...Array.from({ length: 5 }, (_, i) => gust(i)),
					...Array.from({ length: 26 }, (_, i) => flake(i)),
				]),
			],
		},
	},
} satisfies Effect;
