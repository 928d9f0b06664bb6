/*
 * Shows a burst of light in two clips of equal length, one to lie behind a figure and one before
 * it, so that they end together when started together. Both draw on one set of pictures, which
 * share a page with other effects.
 */
import { flat } from "../rigs/kit/shapes";
import { type EffectPiece, onPage } from "./kit/effect";

/**
 * Each piece has to be over by now. The last spark starts at 0.3 and takes 0.56 seconds, so it
 * ends at 0.86.
 */
const LENGTH = 0.9;

/** Something that rises around the hero, one after another. */
function rising(picture: string, x: number, at: number, size: number): EffectPiece {
	// With this length, nothing may start later than 0.34 seconds into the clip, or it is cut off
	// while still visible.
	const length = 0.56;
	return {
		picture,
		slows: true,
		keys: [
			{ at, x, y: -10, size: size * 0.3, opacity: 0 },
			{ at: at + length * 0.3, x, y: -60, size },
			{ at: at + length * 0.7, x, y: -118, size },
			{ at: at + length, x, y: -150, size: size * 0.5, opacity: 0 },
		],
	};
}

/**
 * The drawing reaches from -100 to about 100 around its middle, so y is -90 throughout: at full
 * height its lower corners, drawn at 92, come to stand at 2, next to the feet.
 */
const pillar: EffectPiece = {
	picture: "pillar",
	glows: true,
	keys: [
		{ at: 0, y: -90, size: [0.2, 0.6], opacity: 0 },
		{ at: 0.14, y: -90, size: [1.15, 1] },
		{ at: 0.55, y: -90, size: [0.9, 1.05], opacity: 0.8 },
		{ at: LENGTH, y: -90, size: [0.3, 1.15], opacity: 0 },
	],
};

/**
 * Without x and y it stays at the middle, and without an opacity the first key counts as fully
 * visible. It spreads to 86 * 1.25 = 107.5 pixels on each side while it fades.
 */
const ripple = (at: number): EffectPiece => ({
	picture: "ripple",
	slows: true,
	keys: [
		{ at, size: 0.3 },
		{ at: at + 0.5, size: 1.25, opacity: 0 },
	],
});

/** A hero has grown: light behind the figure, sparks and arrows before it. The middle is between the feet. */
export default onPage("blows", {
	pictures: {
		pillar:
			'<linearGradient id="pillar" x1="0" y1="1" x2="0" y2="0"><stop offset="0" stop-color="#FFE58A" stop-opacity=".95"/><stop offset=".5" stop-color="#FFD050" stop-opacity=".5"/><stop offset="1" stop-color="#FFC840" stop-opacity="0"/></linearGradient>' +
			'<path fill="url(#pillar)" d="M-56 92Q0 112 56 92L44 -100H-44Z"/>',
		ripple: '<ellipse rx="86" ry="22" fill="none" stroke="#FFF3B8" stroke-width="7"/>',
		arrow: flat("#FFFFFF", "M0 -21L21 3H10V21H-10V3H-21Z") + flat("#7BE25A", "M0 -14L13 1H6V17H-6V1H-13Z"),
		spark: flat("#FFF6C2", "M0 -16Q2 -2 16 0Q2 2 0 16Q-2 2 -16 0Q-2 -2 0 -16Z"),
	},
	clips: {
		behind: { length: LENGTH, pieces: [ripple(0), ripple(0.16), pillar] },
		front: {
			length: LENGTH,
			pieces: [
				rising("spark", -52, 0.02, 1),
				rising("arrow", 40, 0.06, 0.9),
				rising("spark", 10, 0.14, 0.8),
				rising("arrow", -34, 0.22, 1),
				rising("spark", 58, 0.3, 1.1),
			],
		},
	},
});
