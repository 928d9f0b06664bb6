/*
 * Draws old masonry and candles as Pieces, from shapes joined back to front. Walls and stubs rise
 * from 0,0 into negative y, while the hanging candle grows down from it into positive y. Colours
 * that are also used with "~" for a glow, the first of `glass` and of `light`, must be single
 * plain colours, since `withFills` writes all that follows the "~" into each stop.
 */
import { mix } from "../../rigs/kit/colors";
import { flat, large, line, oval, small } from "../../rigs/kit/shapes";
import { drips, flame } from "./buildings";
import { type Piece, tidy } from "./place";

const INK = "#3B1F4A";

/** The abbey on its hill, 260 high. */
export function abbey(stone: string, glass: string): Piece {
	// Heights are measured from the tip: at 216 the wall ends at -156 and the roof begins at -152,
	// so the roof overlaps the wall by 4 and leaves no gap.
	const spire = (x: number, height: number) =>
		large(stone, `M${x - 20} 40V${-height + 60}H${x + 20}V40Z`) +
		large(
			mix(stone, "#4A3A9A", 0.35),
			`M${x - 26} ${-height + 64}Q${x - 6} ${-height + 40} ${x} ${-height}Q${x + 6} ${-height + 40} ${x + 26} ${-height + 64}Z`,
		) +
		flat(glass, `M${x - 6} ${-height + 104}v-18q6 -8 12 0v18Z`);
	// Eight panes, 45 degrees apart on a circle of 17. Neighbours are about 13 apart and 12 wide,
	// so a thin dark line stays between them; the middle pane of 8 ends before their inner edge at
	// 11.
	const petals = Array.from({ length: 8 }, (_, i) => {
		const turn = (i / 8) * 2 * Math.PI;
		return oval(tidy(17 * Math.cos(turn)), tidy(-112 + 17 * Math.sin(turn)), 6);
	});
	return {
		reach: 140,
		drawing: [
			large(stone, "M-130 40V-62L-100 -84H100L130 -62V40Z"),
			spire(-84, 216),
			spire(84, 250),
			large(stone, "M-58 40V-120Q-20 -140 0 -184Q20 -140 58 -120V40Z"),
			flat(mix(stone, INK, 0.3), oval(0, -112, 32)),
			flat(glass, petals.join("") + oval(0, -112, 8)),
			flat(glass, "M-12 30V-30q12 -20 24 0V30Z"),
			flat(glass, [-114, 102].map((x) => `M${x} 0v-30q6 -9 12 0v30Z`).join(""), 0.9),
		].join(""),
	};
}

/** An arch that stands alone; its window has kept its glass. 190 high. */
export function ruin(stone: string, glass: readonly [string, string, string]): Piece {
	// Used twice, as the glass and as the hole in the stone. Both outlines run the same way round,
	// so without `evenodd` the stone would fill the hole and cover the glass. Because the stone is
	// drawn later, it also trims the leading at the rim.
	const window = "M-36 -16V-96Q-32 -136 0 -150Q32 -136 36 -96V-16Z";
	return {
		reach: 100,
		drawing: [
			flat(`~${glass[0]}`, oval(0, -80, 98, 104), 0.45),
			flat(glass[0], window),
			flat(glass[1], "M-36 -16V-60L0 -40L36 -60V-16ZM0 -150Q-24 -140 -32 -114L0 -92L32 -114Q24 -140 0 -150Z", 0.95),
			flat(glass[2], "M0 -106L22 -76L0 -46L-22 -76Z"),
			line(
				mix(stone, INK, 0.4),
				4,
				"M0 -150V-16M-36 -60L0 -40L36 -60M-32 -114L0 -92L32 -114M-22 -76L0 -106L22 -76L0 -46Z",
			),
			`<path class="c2" fill-rule="evenodd" fill="${stone}" d="M-60 6V-100Q-54 -150 -20 -172L-8 -188L6 -172L16 -178Q44 -158 50 -130L62 -124L56 -104V-60L66 -52V6Z${window}"/>`,
			small(mix(stone, "#FFFFFF", 0.15), "M-68 6V-8H-30V6ZM30 6V-8H74V6Z"),
		].join(""),
	};
}

/** What is left of a column. */
export const stump = (stone: string, height = 60): Piece => ({
	reach: 30,
	drawing:
		large(stone, `M-17 4V${-height}L-8 ${-height - 10}L2 ${-height + 2}L10 ${-height - 12}L17 ${-height - 4}V4Z`) +
		line(mix(stone, INK, 0.3), 3, `M-6 -10V${-height + 16}M6 -10V${-height + 12}`, 0.4) +
		small(mix(stone, "#FFFFFF", 0.15), "M-26 6V-8H26V6Z"),
});

/** Candles that were left burning in a corner. */
export function stubs(wax: string, light: readonly [string, string] = ["#FFC04A", "#FFF0A0"]): Piece {
	const stub = (x: number, height: number, half: number) =>
		small(wax, `M${x - half} 4V${-height}H${x + half}V4Z`) +
		flat(mix(wax, "#FFFFFF", 0.5), drips(x - half - 1, x + half + 1, -height, 12)) +
		flame(x, -height - 8, half / 15, light);
	// The tallest stub comes last and stands in front; it overlaps the right one by 2.
	return {
		reach: 46,
		drawing: flat(`~${light[0]}`, oval(0, -38, 46), 0.6) + stub(-20, 22, 9) + stub(18, 16, 9) + stub(0, 36, 11),
	};
}

/** A candle as tall as a tower that hangs from above, burning downwards; 0,0 is where it comes from. */
export function hangingCandle(length: number, width: number, wax: string, light: readonly [string, string]): Piece {
	const half = width / 2;
	const foot = length - 30;
	// With length 300 and width 60, the wax narrows from 60 to 42 and ends at 277, and the flame
	// starts at 292. The flame is drawn to rise from its point, so it is flipped to burn
	// downwards. The glow is the widest part and sets the reach.
	return {
		reach: width * 1.6,
		drawing: [
			flat(`~${light[0]}`, oval(0, length + 4, width * 1.6), 0.75),
			flat(wax, `M${-half} 0H${half}L${half * 0.7} ${foot}Q0 ${foot + 14} ${-half * 0.7} ${foot}Z`),
			flat(
				mix(wax, INK, 0.3),
				`M${half * 0.2} 0H${half}L${half * 0.7} ${foot}Q${half * 0.4} ${foot + 7} ${half * 0.1} ${foot + 7}Z`,
				0.7,
			),
			flat(mix(wax, "#FFFFFF", 0.45), drips(-half * 0.7 - 3, half * 0.7 + 3, foot - 12, 22)),
			`<g transform="translate(0 ${foot + 22}) scale(1 -1)">${flame(0, 0, width / 38, light)}</g>`,
		].join(""),
	};
}
