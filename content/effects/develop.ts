import { flat, oval } from "../rigs/kit/shapes";
import { type EffectPiece, onPage } from "./kit/effect";

const LENGTH = 3;

/** A mote of light that rises in a sway, and is gone. */
function mote(picture: string, x: number, at: number, size: number, height: number): EffectPiece {
	const length = 1.5;
	const sway = x > 0 ? -16 : 16;
	return {
		picture,
		glows: picture === "glimmer",
		keys: [
			{ at, x, y: -30, size: size * 0.4, opacity: 0 },
			{ at: at + length * 0.25, x: x + sway * 0.6, y: -30 - height * 0.3, size },
			{ at: at + length * 0.6, x: x - sway * 0.4, y: -30 - height * 0.7, size: size * 0.9, opacity: 0.9 },
			{ at: at + length, x: x + sway, y: -30 - height, size: size * 0.3, opacity: 0 },
		],
	};
}

/** Sparks around a place where somebody is at work. The middle is its foot. */
export default onPage("blows", {
	pictures: {
		glimmer: flat("#FFD77A", oval(0, 0, 11), 0.45) + flat("#FFF6C2", oval(0, 0, 5)),
		twinkle: flat("#FFF6C2", "M0 -13Q2 -2 13 0Q2 2 0 13Q-2 2 -13 0Q-2 -2 0 -13Z"),
	},
	clips: {
		develop1: {
			length: LENGTH,
			loops: true,
			pieces: [
				mote("glimmer", -112, 0, 1.1, 170),
				mote("twinkle", 104, 0.3, 1, 200),
				mote("glimmer", 58, 0.7, 0.9, 230),
				mote("twinkle", -64, 1, 0.8, 240),
				mote("glimmer", 126, 1.3, 1.2, 150),
				mote("glimmer", -20, 1.5, 0.9, 250),
			],
		},
	},
});
