import { flat, large, line, soft } from "../rigs/kit/shapes";
import type { Effect } from "./kit/effect";
import { fling, moved, pop } from "./kit/pieces";

/** The tail of air leans the way they come from. */
const LEAN = -16.7;

/** The mountain has been asked nicely. */
export default {
	pictures: {
		rock: {
			drawing:
				large(
					"$stone",
					soft([-48, -8], [-34, -44, 1], [4, -52], [38, -38, 1], [52, 0], [36, 38, 1], [-4, 50], [-40, 34, 1]),
				) +
				flat("#FFFFFF", "M-30 -30L-4 -42L14 -30L-8 -14Z", 0.35) +
				line("$stone:dark", 5, "M14 -30L8 -2L28 14M8 -2L-20 12", 0.45),
			line: 4.5,
			scale: 1,
			colors: { stone: "#D6C2B4 #8F7486" },
		},
		air: flat("#FFFFFF", "M0 -150C5 -80 6 -30 0 0C-6 -30 -5 -80 0 -150Z", 0.85),
		piece: flat("#8F7486", "M-17 10L-14 -12L4 -17L18 -4L10 14Z") + flat("#D6C2B4", "M-14 -12L4 -17L18 -4L2 0Z"),
		dust:
			flat(
				"#EADBC8",
				"M-30 12C-46 -2 -26 -24 -12 -18C-6 -36 30 -30 27 -12C42 -6 33 15 18 12C9 24 -18 24 -30 12Z",
				0.92,
			) + flat("#FFFFFF", "M-18 2C-26 -6 -14 -16 -6 -12C-2 -20 12 -18 12 -10C4 -10 -8 -4 -18 2Z", 0.7),
		crater: flat("#7A5668", "M-74 2C-60 -14 -20 -18 0 -17C24 -18 62 -14 74 2C56 16 -56 16 -74 2Z", 0.8),
	},
	clips: {
		luoshi: {
			length: 0.5,
			loops: true,
			pieces: [
				...[-34, -4, 28].map((x, i) =>
					moved("air", [
						{ at: 0, x: x - 14, y: -34, angle: LEAN, size: [1.2, i === 1 ? 1.1 : 0.7] },
						{ at: 0.25, x: x - 14, y: -38, angle: LEAN, size: [1, i === 1 ? 0.8 : 1], ease: "inOut" },
						{ at: 0.5, x: x - 14, y: -34, angle: LEAN, size: [1.2, i === 1 ? 1.1 : 0.7], ease: "inOut" },
					]),
				),
				moved("rock", [
					{ at: 0, angle: 0 },
					{ at: 0.5, angle: 360 },
				]),
			],
		},
		luoshi_close: {
			length: 0.44,
			pieces: [
				moved("crater", [
					{ at: 0, y: 6, size: [0.4, 0.6] },
					{ at: 0.08, y: 6, size: [1.15, 1.1], ease: "out" },
					{ at: 0.3, y: 6 },
					{ at: 0.44, y: 6, size: [0.8, 0.3], opacity: 0 },
				]),
				moved("rock", [
					{ at: 0, y: -18, size: [1.2, 0.72] },
					{ at: 0.05, y: -16, size: [1.26, 0.66] },
					{ at: 0.06, y: -16, size: [1.2, 0.6], opacity: 0 },
				]),
				...[-62, -20, 24, 66].map((x, i) =>
					pop("dust", i % 3 ? 1.5 : 1, { x, y: i % 3 ? -16 : -4, at: 0.02, length: 0.4 }),
				),
				...fling("piece", {
					count: 8,
					reach: 120,
					from: -172,
					arc: 164,
					spin: 260,
					sink: 70,
					y: -20,
					at: 0.03,
					length: 0.4,
					size: 1.2,
				}),
			],
		},
	},
} satisfies Effect;
