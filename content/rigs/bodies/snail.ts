/*
 * Draws a snail with a shell, or another load, supplied by the style, and gives it one fixed set
 * of clips. The body carries the head, and the head carries the stalks and the face, so a movement
 * of the body runs through to the eyes. The shell hangs on the root beside the body, which lets
 * the clips move the two apart. Extras join the standard parts at the end, and the clips already
 * have moves ready for a `weapon` and a `handB` among them.
 */
import type { Palette } from "../kit/colors";
import { face } from "../kit/face";
import { type Figure, type Part, type Place, withParts } from "../kit/figure";
import { type Clips, repeated } from "../kit/motion";
import { flat, large, oval, small } from "../kit/shapes";

/**
 * There is no standard shell or slime colour, so both must come from the style; the rest can be
 * left out.
 */
export interface SnailStyle {
	/** "slime" for the snail itself, and what the shell names. */
	readonly colors: Palette;
	/** Standing on 96,196. */
	readonly shell: string;
	/**
	 * Parts named `weapon` and `handB` take part in the attack; the snail has none of its own.
	 */
	readonly extras?: readonly (readonly [Place, Part])[];
	readonly scale?: number;
}

/**
 * One table serves all snails, so a change made to it at run time would show in each of them. In
 * `run` the body bunches up to 0.92 while the head draws back by 6, then stretches to 1.1 while
 * the head reaches out by 10. In `play` the weapon jerks back to -22 as the hand shoots forward to
 * 26. `dead` passes the resting angle, bounces and then holds its last pose from 0.62 on.
 */
const clips: Clips = {
	standby: repeated(
		{
			length: 1.2,
			loops: true,
			keys: [
				{ at: 0, pose: {} },
				{ at: 0.6, pose: { head: { a: -3, y: 3 }, shell: { sx: 1.015, sy: 0.985 }, body: { sx: 1.02 } } },
			],
		},
		2,
		[1.3],
	),
	run: {
		length: 0.5,
		loops: true,
		keys: [
			{ at: 0, pose: { body: { sx: 0.92, sy: 1.08 }, head: { a: -4, x: -6 }, shell: { a: -3, y: -4 } } },
			{ at: 0.25, pose: { body: { sx: 1.1, sy: 0.94 }, head: { a: 5, x: 10 }, shell: { a: 4, x: 4 } } },
		],
	},
	play: {
		length: 0.46,
		keys: [
			{
				at: 0,
				pose: { root: { a: -5, x: -8 }, head: -8, shell: -6, weapon: { a: -6, x: -8 }, handB: { a: -14, x: -14 } },
			},
			{
				at: 0.06,
				pose: {
					root: { a: 5, x: 14, sx: 1.05, sy: 0.95 },
					head: 8,
					shell: { a: -9, x: -8 },
					weapon: { a: -4, x: -22 },
					handB: { a: 8, x: 26 },
				},
				ease: "in",
				look: "shout",
			},
			{
				at: 0.2,
				pose: { root: { a: 2, x: 8 }, head: 3, shell: 3, weapon: { x: 4 }, handB: { a: 5, x: 22 } },
				ease: "out",
				look: "shout",
			},
			{ at: 0.46, pose: {} },
		],
	},
	be_hit: {
		length: 0.3,
		keys: [
			{ at: 0, pose: { root: { a: -9, x: -8 }, head: -16 }, look: "hurt" },
			{ at: 0.1, pose: { root: { a: -12, x: -12 }, head: -20 }, ease: "out", look: "hurt" },
			{ at: 0.3, pose: {} },
		],
	},
	dead: {
		length: 0.8,
		keys: [
			{ at: 0, pose: { root: { a: -12, x: -10 }, head: -16 }, look: "hurt" },
			{ at: 0.18, pose: { root: { a: -34, x: 8, y: -50 }, head: -22 }, ease: "out", look: "out" },
			{ at: 0.42, pose: { root: { a: -88, x: 60, y: -98 }, head: 12 }, ease: "fall", look: "out" },
			{ at: 0.52, pose: { root: { a: -78, x: 60, y: -112 }, head: -6 }, ease: "out", look: "out" },
			{ at: 0.62, pose: { root: { a: -84, x: 60, y: -100 }, head: 4 }, ease: "in", look: "out" },
			{ at: 0.8, pose: { root: { a: -84, x: 60, y: -100 }, head: 4 }, look: "out" },
		],
	},
};

/** A snail, and whatever it carries in place of a shell. */
export function snail(style: SnailStyle): Figure {
	// Drawn from back to front: the shell covers the body's back, the head comes over the shell,
	// and the head lies between the far stalk and the near one. Because the shell is on the root,
	// the stretching of the body in `run` does not distort it. Both stalks have their pivots near
	// the top of the head, where they are joined to it.
	const parts: Part[] = [
		{
			name: "body",
			on: "root",
			pivot: [110, 218],
			drawing: large(
				"$slime",
				"M8 214C24 194 60 186 100 184C140 182 176 182 196 190C214 198 216 216 202 219H18Q6 220 8 214Z",
			),
		},
		{ name: "shell", on: "root", pivot: [96, 206], drawing: style.shell },
		{
			name: "stalkB",
			on: "head",
			pivot: [196, 126],
			loose: 0.5,
			drawing: small("$slime:far", "M190 128C190 112 196 96 206 84C214 78 222 86 216 94C208 104 204 116 202 130Z"),
		},
		{
			name: "head",
			on: "body",
			pivot: [176, 196],
			drawing:
				large(
					"$slime",
					"M150 208C152 182 142 166 144 146C146 124 166 112 188 114C214 116 228 134 226 154C224 176 206 182 204 212Z",
				) + flat("$blush", oval(166, 164, 8, 5.5), 0.7),
		},
		{
			name: "stalkF",
			on: "head",
			pivot: [168, 124],
			loose: 0.5,
			drawing: small("$slime", "M160 128C156 112 156 94 162 80C168 72 178 78 174 88C170 100 172 114 176 126Z"),
		},
		...face({
			on: "head",
			looks: "right",
			eyes: [
				{ at: [178, 146], rx: 9, ry: 13 },
				{ at: [208, 146], rx: 8, ry: 13 },
			],
			mouth: { at: [195, 166], size: 8, kind: "smile" },
		}),
	];
	// The colours are copied, so the figure does not share the style's object, but the clips are
	// shared. With no fallback palette, each name used by the shell drawing has to be in `colors`
	// or be known elsewhere.
	return {
		parts: withParts(parts, ...(style.extras ?? [])),
		clips,
		colors: { ...style.colors },
		feet: [112, 220],
		faces: "right",
		scale: style.scale ?? 0.6,
		shadow: 200,
	};
}

/**
 * A ready drawing for the `shell` field. Its lowest point, at 94,206, lies next to the shell's
 * pivot at 96,206, so it rocks on its base. It needs "shell" and "shellLine" among the colours;
 * the winding is a bare stroke without fill, so the shell shows through between its turns.
 */
export const spiral =
	large("$shell", "M20 150C16 104 52 76 92 76C136 76 168 108 166 150C164 186 136 206 94 206C52 206 24 186 20 150Z") +
	`<path fill="none" stroke="$shellLine" stroke-width="9" stroke-linecap="round" opacity=".75" d="M150 150C148 116 118 98 90 100C62 102 44 126 48 150C52 174 76 184 96 180C116 176 126 158 120 144C114 132 98 130 90 138C84 146 90 154 98 152"/>`;
