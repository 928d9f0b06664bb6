/*
 * Shows a shock wave in three steps. While it gathers, a ring closes in and a glow grows; the
 * blast then sends two rings, notes and strokes outwards; a faint last ring and two glints end it.
 * In the blast the second ring starts 0.07 late and stays smaller, and it fades out at 0.44,
 * exactly when the clip ends. A longer delay would therefore need a longer clip.
 */
import { flat, oval } from "../../rigs/kit/shapes";
import type { Effect } from "../kit/effect";
import { coarse, fling, moved, pop } from "../kit/pieces";

/**
 * Here outer and inner are colours, not radii: both ellipses have the same outline, and the second
 * is painted over the first with 0.45 of its stroke width. At width 18 the inner stroke is 8.1,
 * which leaves 4.95 of the outer colour showing on either side.
 */
const ring = (outer: string, inner: string, width: number) =>
	`<ellipse rx="150" ry="96" fill="none" stroke="${outer}" stroke-width="${width}"/><ellipse rx="150" ry="96" fill="none" stroke="${inner}" stroke-width="${width * 0.45}"/>`;

/** Sound that one can see: it leaves the hero at full speed and pushes everybody aside. The game plays it twice as fast. */
export default {
	pictures: {
		boom: coarse(ring("#FFB52E", "#FFFFFF", 18), 0.6),
		echo: coarse(ring("#FFD95A", "#FFF6CF", 9), 0.6),
		note: flat("#FFF6CF", `${oval(-6, 12, 9, 7)}M1 12V-20L18 -12V-3L6 -9V12Z`) + flat("#FFB52E", oval(-6, 12, 5, 3.5)),
		swell: coarse(
			'<radialGradient id="swell"><stop offset="0" stop-color="#FFFFFF" stop-opacity=".6"/><stop offset=".45" stop-color="#FFE27A" stop-opacity=".5"/><stop offset="1" stop-color="#FFB52E" stop-opacity="0"/></radialGradient><circle r="80" fill="url(#swell)"/>',
			0.3,
		),
	},
	clips: {
		chongjibo_open: {
			length: 0.3,
			pieces: [
				moved("echo", [
					{ at: 0, size: 1.3, opacity: 0 },
					{ at: 0.08, size: 1.1 },
					{ at: 0.26, size: 0.12, ease: "in" },
				]),
				moved("swell", [
					{ at: 0.04, size: 0.1, opacity: 0 },
					{ at: 0.3, size: [0.9, 0.9], ease: "in" },
				]),
			],
		},
		chongjibo: {
			length: 0.44,
			pieces: [
				moved("swell", [
					{ at: 0, size: [1.1, 1.1] },
					{ at: 0.1, size: [2.6, 1.4], ease: "out" },
					{ at: 0.24, size: [3.4, 1.6], opacity: 0 },
				]),
				...[0, 0.07].map((at, i) =>
					moved(i ? "echo" : "boom", [
						{ at, size: 0.2 },
						{ at: at + 0.3, size: [2.5 - i * 0.3, 1.3 - i * 0.15], ease: "out" },
						{ at: at + 0.37, size: [2.7 - i * 0.3, 1.4 - i * 0.15], opacity: 0 },
					]),
				),
				...fling("note", { count: 6, reach: 320, from: -190, arc: 200, spin: 30, length: 0.42, size: 1.5 }),
				...fling("stroke", { count: 9, reach: 290, from: -196, arc: 212, pointed: true, length: 0.34, size: 2 }),
			],
		},
		chongjibo_close: {
			length: 0.3,
			pieces: [
				moved("echo", [
					{ at: 0, size: [0.6, 0.5], opacity: 0.9 },
					{ at: 0.3, size: [2.7, 1.4], opacity: 0, ease: "out" },
				]),
				pop("gleam", 1.6, { x: -90, y: -50, length: 0.24 }),
				pop("gleam", 1.2, { x: 110, y: 20, at: 0.06, length: 0.22 }),
			],
		},
	},
} satisfies Effect;
