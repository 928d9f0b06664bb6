/*
 * Plays the find of a dowsing fork once, without looping. Up to STRIKE the fork drops in, shakes
 * wider and wider and lifts for the blow; from STRIKE on clods fly, the mound is squashed and
 * springs back, and light grows above it. The pieces share nothing but the clock, so STRIKE is
 * what keeps them together. The fork's earlier keys are fixed times: ten shakes from 0.28 to
 * 0.775, then the lift at 0.86. STRIKE has to stay later than that, or the fork's keys fall out of
 * order.
 */
import { rays } from "../drawing/lights";
import { flat, large, line, oval, small } from "../rigs/kit/shapes";
import type { Effect } from "./kit/effect";
import { coarse, fling, moved } from "./kit/pieces";

/**
 * Seconds. The wheel, the halo and the mound have their last key here, so a longer clip only
 * stretches their slow ending. It also moves the 55 % mark, which now is 1.32, between the halo's
 * peak at 1.3 and the wheel's at 1.35; STRIKE has to move along to keep that.
 */
const LENGTH = 2.4;
/** The fork strikes; what it has found shows at 55 % of the clip. */
const STRIKE = 1;
/**
 * Height of the centre of the light; negative is up from the mound's 0,0. The wheel and the sparks
 * start here, while the halo starts 90 lower, at -30, and rises to it out of the ground.
 */
const MIDDLE = -120;

/** A dowsing fork trembles over a mound, and out of the ground comes light. 0,0 is where the mound stands. */
export default {
	pictures: {
		mound: {
			drawing:
				large("#9A6450", "M-190 40Q-150 -40 -60 -58Q0 -74 66 -56Q150 -34 190 40Q0 66 -190 40Z") +
				large(
					"#7CC860",
					"M-172 18Q-140 -42 -60 -58Q0 -74 66 -56Q140 -40 172 18Q150 30 130 8Q104 30 78 4Q46 26 16 0Q-16 26 -50 2Q-80 28 -108 6Q-140 32 -172 18Z",
				) +
				flat("#B98468", oval(-70, 30, 16, 9)) +
				flat("#B98468", oval(84, 28, 20, 10)),
			line: 5,
		},
		fork: {
			drawing:
				line("#A8643C", 15, "M0 70V8M0 8L-34 -62M0 8L34 -62") +
				line("#D9985A", 6, "M-3 66V10M-3 8L-34 -56M3 4L31 -56") +
				small("#FFCB3D", "M-11 60H11V76H-11Z"),
			line: 5,
		},
		tremble: line("#FFFFFF", 5, "M-62 -20Q-74 0 -62 20M62 -20Q74 0 62 20"),
		wheel: coarse(
			'<radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="320"><stop offset=".4" stop-color="#FFE27A"/><stop offset="1" stop-color="#FFE27A" stop-opacity="0"/></radialGradient>' +
				rays(0, 0, 320, 12, 0.75, "url(#beam)"),
		),
		halo: coarse(
			'<radialGradient id="halo"><stop offset="0" stop-color="#FFFDF0"/><stop offset=".45" stop-color="#FFE58A" stop-opacity=".85"/><stop offset="1" stop-color="#FFC840" stop-opacity="0"/></radialGradient><circle r="170" fill="url(#halo)"/>',
		),
		clod: { drawing: small("#9A6450", "M-15 -9L6 -16L17 0L7 13L-13 10Z"), line: 4 },
		spark: flat("#FFFFFF", "M0 -24Q3 -3 24 0Q3 3 0 24Q-3 3 -24 0Q-3 -3 0 -24Z"),
	},
	clips: {
		open: {
			length: LENGTH,
			pieces: [
				moved("wheel", [
					{ at: STRIKE, y: MIDDLE, size: 0, angle: 0 },
					{ at: STRIKE + 0.35, y: MIDDLE, size: 1.1, angle: 20, ease: "out" },
					{ at: LENGTH, y: MIDDLE, size: 1, angle: 70 },
				]),
				moved("halo", [
					{ at: STRIKE, y: MIDDLE + 90, size: 0.1 },
					{ at: STRIKE + 0.3, y: MIDDLE, size: 1.15, ease: "out" },
					{ at: LENGTH, y: MIDDLE, size: 1 },
				]),
				moved("fork", [
					{ at: 0, y: -250, size: 0.4, opacity: 0 },
					{ at: 0.2, y: -170, size: 1, ease: "out" },
					...Array.from({ length: 10 }, (_, i) => ({
						at: 0.28 + i * 0.055,
						x: (i % 2 ? 5 : -5) * (i / 5),
						y: -160,
						angle: (i % 2 ? 1 : -1) * (4 + i),
					})),
					{ at: 0.86, y: -214, angle: 0, ease: "out" as const },
					{ at: STRIKE, y: -96, ease: "in" as const },
					{ at: STRIKE + 0.3, x: -190, y: -300, angle: -200, size: 0.8, opacity: 0 },
				]),
				...[0.34, 0.5, 0.66].map((at) => ({
					picture: "tremble",
					keys: [
						{ at, y: -170, size: 0.8, opacity: 0 },
						{ at: at + 0.07, y: -170 },
						{ at: at + 0.15, y: -170, size: 1.2, opacity: 0 },
					],
				})),
				...fling("clod", {
					count: 9,
					reach: 230,
					from: -165,
					arc: 150,
					at: STRIKE,
					length: 0.7,
					y: -40,
					sink: 90,
					spin: 260,
				}),
				moved("mound", [
					{ at: 0, y: 60, size: [0.9, 0.2] },
					{ at: 0.2, size: [1, 1.08], ease: "out" },
					{ at: STRIKE, size: 1 },
					{ at: STRIKE + 0.07, size: [1.1, 0.78] },
					{ at: STRIKE + 0.3, size: 1, ease: "out" },
					{ at: LENGTH, size: 1 },
				]),
				...fling("spark", { count: 8, reach: 210, at: STRIKE + 0.1, length: 0.9, y: MIDDLE, size: 1.1 }),
			],
		},
	},
} satisfies Effect;
