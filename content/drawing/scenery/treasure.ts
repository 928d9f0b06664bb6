/*
 * Draws gold and what holds it, as Pieces that stand on 0,0. Loose coins and the heap share one
 * coin shape, and the order of the strings decides what lies in front. The heap grows with its
 * width only sideways: its height and the size of its coins stay the same.
 */
import { mix } from "../../rigs/kit/colors";
import { flat, large, line, oval, small } from "../../rigs/kit/shapes";
import type { Piece } from "./place";

const GOLD = "#FFC93C";

/**
 * Flattened to look as if it lay on the ground: size 12 becomes 12 by 7.4, with a darker inner
 * oval of 6.6 by 3.8.
 */
const coin = (x: number, y: number, size: number) =>
	small(GOLD, oval(x, y, size, size * 0.62)) + flat("#E8961E", oval(x, y, size * 0.55, size * 0.32), 0.75);

/** Coins that lie about. */
export const coins = (count: 1 | 2 | 3): Piece => ({
	reach: 32,
	drawing: [coin(0, -5, 12), coin(19, -2, 10), coin(-18, 0, 11)].slice(0, count).join(""),
});

/** A heap of coins, 80 high. */
export function heap(width = 90): Piece {
	const tops = Array.from({ length: 13 }, (_, i) => {
		const turn = ((i + 0.5) / 13) * 2 - 1;
		// The mound's crest is at -74. The parabola lowers the coins towards the sides, and the
		// remainder scatters them between 0.35 and 0.9 of that height, so they stay on the mound:
		// the middle one lies at about -63.
		const y = -74 * (1 - turn * turn) * (0.35 + ((i * 0.618 + 0.2) % 1) * 0.55);
		return coin(turn * width * 0.8, y, 11);
	});
	return {
		reach: width + 8,
		drawing:
			large(
				"#F5B02E",
				`M${-width} 6Q${-width * 0.7} -30 ${-width * 0.36} -52Q0 -96 ${width * 0.36} -52Q${width * 0.7} -30 ${width} 6Z`,
			) + tops.join(""),
	};
}

/**
 * The gold is drawn first and shows in the gap between the box, which ends at -38, and the raised
 * lid.
 */
export const chest = (wood = "#C4703C"): Piece => ({
	reach: 46,
	drawing: [
		small(GOLD, `${oval(-18, -44, 12, 8)}${oval(4, -48, 13, 9)}${oval(22, -43, 11, 8)}`),
		large(wood, "M-40 4V-38H40V4Z"),
		large(mix(wood, "#FFD27A", 0.25), "M-42 -52C-44 -84 -30 -88 -20 -88H24C36 -88 46 -82 42 -52Z"),
		small(GOLD, "M-42 -38H42V-30H-42ZM-30 -88H-20V-52H-30ZM20 -88H30V-52H20ZM-42 -58H42V-51H-42Z"),
		small("#FFE27A", "M-9 -40H9V-20Q0 -14 -9 -20Z"),
	].join(""),
});

/** A piggy bank of china on its base: 150 high, and the pride of the house. */
export function pig(china: string): Piece {
	const dark = mix(china, "#A03A5C", 0.5);
	// The coin's lower edge at -129 meets the slot, which is drawn after it, so the coin seems to
	// be dropping in.
	return {
		reach: 84,
		drawing: [
			large("#F6E3D0", "M-70 6V-18H70V6ZM-58 -18V-30H58V-18Z"),
			large(china, "M-40 -28V-52H-18V-28ZM18 -28V-52H40V-28Z"),
			large(
				china,
				"M-62 -84C-62 -116 -34 -132 0 -132C36 -132 60 -114 60 -84C60 -56 34 -42 0 -42C-36 -42 -62 -56 -62 -84Z",
			),
			small(china, "M-44 -116Q-50 -142 -36 -146Q-22 -138 -20 -124ZM6 -126Q10 -148 26 -146Q34 -134 28 -118Z"),
			small(mix(china, "#FFFFFF", 0.25), oval(-34, -82, 20, 15)),
			flat(mix(china, "#FFFFFF", 0.6), oval(22, -108, 16, 9), 0.8),
			small(GOLD, oval(12, -142, 13, 13)),
			flat(dark, `${oval(-40, -82, 4, 6)}${oval(-27, -82, 4, 6)}`),
			flat(dark, `${oval(-42, -102, 4, 5)}${oval(-16, -102, 4, 5)}`),
			line(dark, 5, "M0 -127H24"),
			line(china, 6, "M60 -90q14 -4 10 -16q-8 -6 -10 4"),
		].join(""),
	};
}
