/*
 * Draws stone, crystal and water, and builds most of its light and shade by mixing the given
 * colour with a lighter or darker one. Most shapes are Pieces around 0,0, but `teeth` returns a
 * strip over the full WIDTH that is used as it is. Its unevenness is computed from the index, so
 * the same arguments give the same teeth.
 */
import { mix } from "../../rigs/kit/colors";
import { flat, large, line, oval, small } from "../../rigs/kit/shapes";
import { type Piece, tidy, WIDTH } from "./place";

const INK = "#3B1F4A";

/** A boulder, 40 high. */
export const rock = (color: string): Piece => ({
	reach: 40,
	drawing:
		small(color, "M-34 6Q-38 -14 -22 -22Q-14 -40 6 -38Q24 -36 28 -20Q40 -12 36 6Q0 12 -34 6Z") +
		flat(mix(color, "#FFFFFF", 0.4), "M-22 -18Q-12 -34 4 -33Q-2 -26 -4 -16Q-14 -20 -22 -18Z", 0.6),
});

/** A cluster of crystals that light their surroundings, 90 high. */
export function crystals(color: string): Piece {
	const light = mix(color, "#FFFFFF", 0.55);
	const dark = mix(color, "#3B2A7A", 0.35);
	// `width` is half the shard's breadth, and `lean` moves the tip and shoulders but not the
	// foot. The dark and light facets share the tip and the outer edges with the full shape below
	// them, and leave a strip of plain colour between: at width 13, from -5.2 to 2.6 at the foot.
	const shard = (x: number, height: number, width: number, lean: number) => {
		const tip = x + lean;
		const shoulder = height * 0.78;
		return (
			flat(
				color,
				`M${x - width} 4L${tip - width} ${-shoulder}L${tip} ${-height}L${tip + width} ${-shoulder}L${x + width} 4Z`,
			) +
			flat(
				dark,
				`M${x + width * 0.2} 4L${tip + width * 0.2} ${-shoulder + 6}L${tip} ${-height}L${tip + width} ${-shoulder}L${x + width} 4Z`,
				0.7,
			) +
			flat(
				light,
				`M${x - width} 4L${tip - width} ${-shoulder}L${tip} ${-height}L${tip - width * 0.35} ${-shoulder + 6}L${x - width * 0.4} 4Z`,
				0.85,
			)
		);
	};
	return {
		reach: 95,
		drawing: [
			flat(`~${color}`, oval(0, -36, 95, 70), 0.55),
			shard(-22, 54, 9, -16),
			shard(24, 62, 9, 16),
			shard(0, 92, 13, 2),
			shard(-10, 36, 7, -6),
			shard(14, 30, 7, 8),
		].join(""),
	};
}

/** Stone that has grown upwards, 80 high. */
export const stalagmite = (color: string): Piece => ({
	reach: 34,
	drawing:
		large(color, "M-32 6Q-16 -6 -12 -34Q-8 -70 0 -82Q8 -68 12 -32Q16 -6 32 6Q0 12 -32 6Z") +
		flat(mix(color, "#FFFFFF", 0.35), "M-12 -20Q-8 -58 -1 -70Q-2 -40 -5 -18Z", 0.6),
});

/** Teeth that hang from above all along the way: stone, ice or wax. */
export function teeth(fill: string, y: number, count: number, longest: number, blunt = 4): string {
	// Gives a value from -0.5 to just under 0.5 that depends on the index alone.
	const unevenly = (i: number) => ((i * 0.618034 + 0.13) % 1) - 0.5;
	// The first and last edges stay exactly on 0 and WIDTH, so the strip closes at both sides. The
	// others move by at most 0.4 of a tooth and so keep their order: with 10 teeth, edge 1 goes
	// from 150 to 179.8.
	const edge = (i: number) => tidy(i % count ? ((i + unevenly(i) * 0.8) / count) * WIDTH : (i / count) * WIDTH);
	const path = Array.from({ length: count }, (_, i) => {
		const [from, to] = [edge(i), edge(i + 1)];
		const tip = tidy((from + to) / 2 + unevenly(i + 3) * 14);
		// This is the y of the tip, not a length. The tooth gets 0.3 to 1 times `longest`, and
		// less in proportion if it is narrower than the average, so that narrow teeth don't become
		// needles. The rounded end adds `blunt` below it.
		const length = tidy(y + longest * (0.65 + unevenly(i * 2 + 1) * 0.7) * Math.min(1, ((to - from) * count) / WIDTH));
		const side = tidy((to - from) / 4);
		return `Q${from + side} ${y + 6} ${tip - blunt} ${length}Q${tip} ${length + blunt * 2} ${tip + blunt} ${length}Q${to - side} ${y + 6} ${to} ${y}`;
	});
	return flat(fill, `M0 ${y}${path.join("")}V0H0Z`);
}

/** A high mountain with snow that drips like wax. Its foot is `width` wide. */
export function peak(width: number, height: number, stone: string, snow: string): Piece {
	const half = width / 2;
	// Turns shares into coordinates: x from -1 to 1 across the foot, y from 0 at the foot to 1 at
	// the summit. With width 400 and height 300, `at(-0.2, 0.82)` is "-40 -246".
	const at = (x: number, y: number) => `${tidy(x * half)} ${tidy(-y * height)}`;
	// The control point at 1.16 brings the curve up to about 1, the full height. Stone and snow
	// use the same points there and must change together, or stone shows above the snow.
	return {
		reach: half,
		drawing: [
			flat(
				stone,
				`M${at(-1, 0)}Q${at(-0.42, 0.3)} ${at(-0.2, 0.82)}Q${at(-0.02, 1.16)} ${at(0.14, 0.84)}Q${at(0.4, 0.34)} ${at(1, 0)}V80H${-half}Z`,
			),
			flat(
				mix(stone, INK, 0.16),
				`M${at(0.02, 1)}Q${at(0.1, 0.96)} ${at(0.14, 0.84)}Q${at(0.4, 0.34)} ${at(1, 0)}V80H${tidy(half * 0.1)}Q${at(0.26, 0.3)} ${at(0.08, 0.62)}Q${at(0.02, 0.8)} ${at(0.02, 1)}Z`,
				0.6,
			),
			flat(
				snow,
				`M${at(-0.325, 0.55)}Q${at(-0.26, 0.66)} ${at(-0.2, 0.82)}Q${at(-0.02, 1.16)} ${at(0.14, 0.84)}Q${at(0.2, 0.7)} ${at(0.3, 0.52)}Q${at(0.33, 0.36)} ${at(0.25, 0.36)}Q${at(0.2, 0.38)} ${at(0.19, 0.5)}Q${at(0.14, 0.6)} ${at(0.1, 0.5)}Q${at(0.1, 0.26)} ${at(0.03, 0.26)}Q${at(-0.03, 0.26)} ${at(-0.04, 0.46)}Q${at(-0.08, 0.56)} ${at(-0.12, 0.46)}Q${at(-0.13, 0.36)} ${at(-0.18, 0.38)}Q${at(-0.21, 0.4)} ${at(-0.22, 0.5)}Q${at(-0.27, 0.6)} ${at(-0.325, 0.55)}Z`,
			),
		].join(""),
	};
}

/** Still water on the ground. */
export const puddle = (water: string, width = 60): Piece => ({
	reach: width,
	drawing:
		flat(mix(water, INK, 0.25), oval(0, -2, width, width * 0.2), 0.6) +
		flat(water, oval(0, 0, width, width * 0.19)) +
		line("#FFFFFF", 3, `M${-width * 0.5} -2h${width * 0.4}M${width * 0.1} 4h${width * 0.3}`, 0.55),
});
