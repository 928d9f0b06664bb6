/*
 * Draws the things of a fair as pieces, each with shapes around its own 0,0 and a reach to either
 * side. Repeated parts such as stripes, awning bows, cabins and beams are computed from a counter
 * into path data, then joined with the fixed shapes from back to front. Standing things have their
 * foot near 0 and rise into negative y, while others are placed from their middle or upper end.
 */
import { mix } from "../../rigs/kit/colors";
import { flat, large, line, oval, small, star } from "../../rigs/kit/shapes";
import { type Piece, tidy } from "./place";

const WHITE = "#FFF8EC";

/** A striped tent with a pennant, 190 high. */
export function tent(color: string): Piece {
	const dark = mix(color, "#3B1F4A", 0.3);
	const stripes = [-2, 0, 2].map((i) => {
		const [from, to] = [i * 18 - 9, i * 18 + 9];
		// Fits one stripe to the tent's outline at each height: an edge at 45 comes to 6.3 at the
		// tip, 56.25 at the eaves and 58.5 on the ground, inside the wall's 60.
		return `M${from * 0.14} -150L${from * 1.25} -74L${to * 1.25} -74L${to * 0.14} -150ZM${from * 1.15} -74L${from * 1.3} 6H${to * 1.3}L${to * 1.15} -74Z`;
	});
	// Seven bows of 17 make 119, which fills the edge from -60 to 60.
	const scallops = Array.from({ length: 7 }, () => "q8.500 16 17 0");
	return {
		reach: 78,
		drawing: [
			line("#8A5E4E", 4, "M0 -148V-186"),
			small(dark, "M0 -186Q14 -190 30 -178Q16 -172 0 -170Z"),
			large(WHITE, "M-52 -76L-60 6H60L52 -76Z"),
			large(WHITE, "M-60 -72Q-18 -96 -3 -150H3Q18 -96 60 -72Z"),
			flat(color, stripes.join(""), 0.95),
			flat(dark, "M-14 6Q-12 -40 0 -52Q12 -40 14 6Z", 0.85),
			small(color, `M-60 -76${scallops.join("")}V-80H-60Z`),
		].join(""),
	};
}

/** A stall with an awning and goods on the counter, 110 high. */
export function stall(color: string, goods = "#FFD24A"): Piece {
	const bows = (from: number) =>
		Array.from({ length: 3 }, (_, i) => `M${from + i * 36} -100h18L${from + i * 36 + 20} -74q-10 12 -20 0Z`);
	// The counter is drawn after the goods and covers their lower part, so they seem to stand
	// behind its edge.
	return {
		reach: 64,
		drawing: [
			line("#A5704E", 6, "M-46 4V-84M46 4V-84"),
			flat("#7A4A5A", "M-44 -40V-78H44V-40Z", 0.55),
			small(goods, `${oval(-26, -44, 9)}${oval(-8, -46, 10)}${oval(12, -44, 9)}${oval(30, -45, 9)}`),
			large("#D9964E", "M-54 4V-38H54V4Z"),
			line("#A5643C", 3, "M-52 -24H52M-52 -10H52", 0.5),
			large(
				WHITE,
				"M-50 -100H50L60 -74q-10 12 -20 0q-10 12 -20 0q-10 12 -20 0q-10 12 -20 0q-10 12 -20 0q-10 12 -20 0Z",
			),
			flat(color, bows(-50).join(""), 0.95),
		].join(""),
	};
}

/** The big wheel: 280 high, with a lantern for every cabin. */
export function wheel(rim: string, cabins: readonly string[]): Piece {
	const middle = -156;
	const at = (turn: number, r: number) => [tidy(r * Math.cos(turn)), tidy(middle + r * Math.sin(turn))] as const;
	// The extra 0.2 keeps cabins from sitting exactly level with the hub.
	const turns = Array.from({ length: 10 }, (_, i) => (i / 10) * 2 * Math.PI + 0.2);
	const spokes = turns.map((turn) => `M0 ${middle}L${at(turn, 112).join(" ")}`);
	const boxes = turns.map((turn, i) => {
		const [x, y] = at(turn, 114);
		// Cabins are built upright around their point on the rim, not turned with the spokes.
		// Colours repeat in order: with 3 of them the tenth cabin gets the same one as the first,
		// its neighbour.
		return small(
			cabins[i % cabins.length],
			`M${x - 14} ${y + 4}H${x + 14}L${x + 10} ${y + 24}H${x - 10}ZM${x - 15} ${y + 2}Q${x} ${y - 16} ${x + 15} ${y + 2}Z`,
		);
	});
	return {
		reach: 134,
		drawing: [
			line(mix(rim, "#3B1F4A", 0.25), 9, `M-58 6L0 ${middle}L58 6M-34 -58H34`),
			line(rim, 4, spokes.join("")),
			`<path fill="none" stroke="${rim}" stroke-width="8" d="${oval(0, middle, 112)}"/>`,
			`<path fill="none" stroke="${rim}" stroke-width="4" d="${oval(0, middle, 78)}"/>`,
			boxes.join(""),
			small("#FFD24A", star(0, middle, 22, 11)),
		].join(""),
	};
}

/** A balloon with its basket; 0,0 is its middle. */
export const balloon = (color: string): Piece => ({
	reach: 44,
	drawing: [
		line("#8A5E4E", 2.5, "M-14 34L-8 58M14 34L8 58"),
		large(color, "M0 -46C30 -46 42 -24 42 -4C42 16 22 30 12 40H-12C-22 30 -42 16 -42 -4C-42 -24 -30 -46 0 -46Z"),
		flat(WHITE, "M-14 -44Q-30 -10 -10 40H-3Q-14 -10 -4 -46ZM14 -44Q30 -10 10 40H3Q14 -10 4 -46Z", 0.85),
		small("#C98A4B", "M-10 56H10L8 70H-8Z"),
	].join(""),
});

/** One flag of a bunting that hangs from 0,0. */
export const flag = (color: string): Piece => ({ reach: 14, drawing: flat(color, "M-13 -2H13L0 26Z") });

/** A firework at its widest. */
export function firework(color: string, size: number): Piece {
	const rays = Array.from({ length: 14 }, (_, i) => {
		const turn = (i / 14) * 2 * Math.PI;
		// Beams alternate between long and short, and as 14 is even the pattern closes. At size
		// 100 they run from 40 to 100 or 78, with sparks at 110 and 85.8.
		const [from, to] = [size * 0.4, size * (i % 2 ? 0.78 : 1)];
		return {
			path: `M${tidy(from * Math.cos(turn))} ${tidy(from * Math.sin(turn))}L${tidy(to * Math.cos(turn))} ${tidy(to * Math.sin(turn))}`,
			tip: oval(to * 1.1 * Math.cos(turn), to * 1.1 * Math.sin(turn), 3),
		};
	});
	return {
		reach: size * 1.6,
		drawing: [
			flat(`~${color}`, oval(0, 0, size * 1.5), 0.5),
			line(color, 4, rays.map(({ path }) => path).join("")),
			flat("#FFFFFF", rays.map(({ tip }) => tip).join(""), 0.9),
		].join(""),
	};
}
