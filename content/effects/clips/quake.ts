/*
 * Draws a crack in the ground as SVG pictures and plays it as one clip, earthquake, whose timed
 * pieces refer to pictures by name. Only the right half is drawn: both sides run the same keys
 * with their widths multiplied by 1 or -1, so a change to the shape or its timing shows on both.
 * The rift splits first, branches, glow and slabs follow from about 0.17, and the rift's height
 * reaches 0 just at the clip's end, 0.9. Slabs start later the further out they stand, so the
 * break runs outward: 0.178 at x -40, 0.239 at x 345.
 */
import { flat } from "../../rigs/kit/shapes";
import type { Effect } from "../kit/effect";
import { coarse, fling, moved, pop } from "../kit/pieces";

/** One half of the crack, from the middle to the right. */
const HALF =
	"M-16 -8L20 -22L54 -10L88 -14L108 -34L138 -30L168 -10L214 -16L236 -28L262 -22L292 -6L346 -12L404 -2L340 6L304 4L276 16L236 6L204 10L176 26L148 22L120 8L84 14L60 30L34 22L8 10L-12 14Z";
/**
 * Painted over HALF, with its points kept inside that outline so that a dark rim shows all round;
 * move one shape and the other must follow. It stops at x 340 where HALF runs to 404, which leaves
 * the tip dark. Both begin left of 0, so the mirrored halves overlap in the middle and show no
 * seam.
 */
const HOT =
	"M-12 -2L22 -12L56 -1L92 -4L112 -22L134 -20L164 0L212 -6L238 -17L260 -12L290 1L340 -3L300 1L274 8L238 -2L202 1L174 15L152 12L122 -1L82 5L58 19L38 12L10 2Z";
/**
 * Begins at 0,0, the point that is set on the crack, so growing its size lets it creep outward
 * from there. The middle one of each three gets a negative height and so points up instead of
 * down.
 */
const BRANCH = "M0 0L26 12L40 8L66 26L60 12L38 -2L24 2L8 -8Z";

/** The ground opens, looks out, and thinks better of it. Behind all fighters. */
export default {
	pictures: {
		rift: coarse(
			flat("#5C2A4E", HALF) +
				flat("#FF8A3A", HOT) +
				flat(
					"#FFE27A",
					"M4 -3L24 -6L52 5L90 2L112 -12L130 -12L160 6L210 0L238 -9L256 -6L282 3L240 1L200 5L172 9L154 5L124 -4L82 0L58 12L36 5Z",
				),
			0.6,
		),
		branch: coarse(flat("#5C2A4E", BRANCH), 0.7),
		slab:
			flat("#8E6A7A", "M-26 14L-20 -10L6 -20L30 -8L24 14Z") +
			flat("#D9B08C", "M-20 -10L6 -20L30 -8L4 0Z") +
			flat("#6B4658", "M4 0L30 -8L24 14L2 14Z"),
		glow: coarse(
			'<radialGradient id="glow"><stop offset="0" stop-color="#FFC04A" stop-opacity=".9"/><stop offset="1" stop-color="#FF8A3A" stop-opacity="0"/></radialGradient><ellipse rx="390" ry="90" fill="url(#glow)"/>',
			0.25,
		),
	},
	clips: {
		earthquake: {
			length: 0.9,
			pieces: [
				...([1, -1] as const).flatMap((side) => [
					moved("rift", [
						{ at: 0, size: [0.05 * side, 0.5] },
						{ at: 0.12, size: [0.3 * side, 1], ease: "out" },
						{ at: 0.2, size: [1.06 * side, 1.6], ease: "in" },
						{ at: 0.27, size: [1.02 * side, 1.25], ease: "out" },
						{ at: 0.62, size: [1.02 * side, 1.15] },
						{ at: 0.9, size: [side, 0], ease: "in" },
					]),
					...[80, 190, 290].map((x, i) =>
						moved("branch", [
							{ at: 0.18 + i * 0.02, x: x * side, y: i % 2 ? -6 : 6, size: 0.1 },
							{
								at: 0.28 + i * 0.02,
								x: x * side,
								y: i % 2 ? -6 : 6,
								size: [1.4 * side, i % 2 ? -1.3 : 1.3],
								ease: "out",
							},
							{ at: 0.62, x: x * side, y: i % 2 ? -6 : 6, size: [1.4 * side, i % 2 ? -1.3 : 1.3] },
							{ at: 0.82, x: x * side, y: 0, size: [1.2 * side, 0], ease: "in" },
						]),
					),
				]),
				moved("glow", [
					{ at: 0.17, size: [0.6, 0.1], opacity: 0 },
					{ at: 0.24, size: [1, 1.2], ease: "out" },
					{ at: 0.62, size: [1, 0.9], opacity: 0.8 },
					{ at: 0.84, size: [1, 0.1], opacity: 0 },
				]),
				...[-330, -230, -130, -40, 60, 150, 250, 345].map((x, i) =>
					moved("slab", [
						{ at: 0.17 + Math.abs(x) / 5000, x, y: 6, angle: 0, size: 0.5 },
						{
							at: 0.34 + Math.abs(x) / 5000,
							x: x * 1.03,
							y: -64 - (i % 3) * 34,
							angle: i % 2 ? 50 : -40,
							size: 0.9 + (i % 3) * 0.2,
							ease: "out",
						},
						{ at: 0.56 + Math.abs(x) / 5000, x: x * 1.06, y: 8, angle: i % 2 ? 110 : -95, size: 0.8, ease: "in" },
						{ at: 0.66 + Math.abs(x) / 5000, x: x * 1.06, y: 8, angle: i % 2 ? 110 : -95, size: 0.1, ease: "in" },
					]),
				),
				...[-280, -90, 100, 290].map((x, i) => pop("dust", 2 + (i % 2) * 0.5, { x, y: -12, at: 0.22, length: 0.42 })),
				...fling("chip", {
					count: 9,
					reach: 250,
					from: -172,
					arc: 164,
					spin: 260,
					sink: 150,
					at: 0.19,
					length: 0.42,
					size: 1.4,
				}),
			],
		},
	},
} satisfies Effect;
