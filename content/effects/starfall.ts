import { flat, oval, star } from "../rigs/kit/shapes";
import type { Effect } from "./kit/effect";
import { coarse, fling, moved, pop } from "./kit/pieces";

/** They fall 150 to the right on their way down of 500, so their tails lean to the left. */
const LEAN = -16.7;

/** Stars that somebody has shaken loose. */
export default {
	pictures: {
		star:
			flat("#FF9A2E", star(0, 0, 40, 21)) + flat("#FFD84A", star(0, 0, 32, 17)) + flat("#FFF8D0", star(-3, -3, 17, 9)),
		tail: coarse(
			flat("#FFB52E", "M-26 4C-30 -60 -16 -150 -2 -230C14 -150 30 -60 26 4Q0 26 -26 4Z", 0.7) +
				flat("#FFF0A0", "M-14 4C-18 -50 -8 -110 0 -170C8 -110 18 -50 14 4Q0 16 -14 4Z"),
		),
		spark: flat("#FFF0A0", star(0, 0, 11, 4, 4)),
		halo: '<ellipse rx="70" ry="24" fill="none" stroke="#FFFFFF" stroke-width="12"/><ellipse rx="70" ry="24" fill="none" stroke="#FFD84A" stroke-width="6"/>',
		burst:
			flat("#FF9A2E", star(0, 0, 74, 36, 9)) +
			flat("#FFE27A", star(0, 0, 58, 30, 9)) +
			flat("#FFFFFF", star(0, 0, 38, 21, 9)),
		dust: flat("#FFE9B8", `${oval(-14, 0, 16, 12)}${oval(8, -6, 18, 15)}${oval(24, 4, 12, 9)}`, 0.9),
	},
	clips: {
		star_tw: {
			length: 0.3,
			loops: true,
			pieces: [
				moved("tail", [
					{ at: 0, angle: LEAN, size: [1, 1] },
					{ at: 0.15, angle: LEAN, size: [0.86, 1.12], ease: "inOut" },
					{ at: 0.3, angle: LEAN, size: [1, 1], ease: "inOut" },
				]),
				moved("star", [
					{ at: 0, angle: 0 },
					{ at: 0.3, angle: 144 },
				]),
				...[0, 0.15].map((at, i) =>
					moved("spark", [
						{ at, x: i ? 14 : -20, y: -30, size: 0.6 },
						{ at: at + 0.15, x: (i ? 30 : -50) - 20, y: -130, size: 1.4, angle: 90, opacity: 0 },
					]),
				),
			],
		},
		stardaji: {
			length: 0.42,
			pieces: [
				...[-44, 0, 46].map((x, i) => pop("dust", i % 2 ? 1 : 1.4, { x, y: 0, at: 0.03, length: 0.36 })),
				moved("halo", [
					{ at: 0, size: [0.4, 0.4] },
					{ at: 0.2, size: [1.9, 1.5], ease: "out" },
					{ at: 0.3, size: [2.1, 1.6], opacity: 0 },
				]),
				moved("burst", [
					{ at: 0, y: -14, size: 0.4 },
					{ at: 0.06, y: -18, size: 1.12, angle: 10, ease: "out" },
					{ at: 0.14, y: -18, size: 0.96, angle: 16 },
					{ at: 0.28, y: -18, size: 0, angle: 40, ease: "in" },
				]),
				...fling("star", {
					count: 7,
					reach: 110,
					from: -174,
					arc: 168,
					spin: 200,
					sink: 44,
					y: -14,
					length: 0.42,
					size: 0.46,
				}),
			],
		},
	},
} satisfies Effect;
