import { flat } from "../rigs/kit/shapes";
import { type EffectPiece, onPage } from "./kit/effect";
import { coarse } from "./kit/pieces";

const LENGTH = 1.2;

/** A spark that leaves the flame on its way and stays behind. */
function spark(at: number, y: number, size: number): EffectPiece {
	return {
		picture: "spark",
		slows: true,
		keys: [
			{ at, x: -4, y, size: size * 0.4 },
			{ at: at + 0.12, x: -16, y: y - 4, size },
			{ at: at + 0.4, x: -44, y: y - 10, size: size * 0.2, opacity: 0 },
		],
	};
}

/** What the flame that marks the wave of a parade trails behind it. */
export default onPage("blows", {
	pictures: {
		halo: coarse(
			'<radialGradient id="halo"><stop offset="0" stop-color="#FFF3B8" stop-opacity=".9"/><stop offset="1" stop-color="#FFB52E" stop-opacity="0"/></radialGradient><circle r="46" fill="url(#halo)"/>',
		),
		spark: flat("#FFF3B8", "M0 -9Q1 -1 9 0Q1 1 0 9Q-1 1 -9 0Q-1 -1 0 -9Z"),
	},
	clips: {
		progress_effect: {
			length: LENGTH,
			loops: true,
			pieces: [
				{
					picture: "halo",
					keys: [
						{ at: 0, size: 0.8, opacity: 0.7 },
						{ at: LENGTH / 2, size: 1.1 },
						{ at: LENGTH, size: 0.8, opacity: 0.7 },
					],
				},
				...[0, 0.2, 0.4, 0.6, 0.78].map((at, i) => spark(at, [-8, 6, -2, 10, -14][i]!, [1, 0.8, 1.1, 0.7, 0.9][i]!)),
			],
		},
	},
});
