/*
 * Draws buildings and lights as pieces, each a string of shapes around its own 0,0 with a reach to
 * either side. Heights are negative because y counts downwards. Shapes are joined from back to
 * front, so later ones hide the seams of earlier ones. A row of towers is put together from
 * candle, which takes its wax edge from drips, and from flame, whose lights are kept apart from
 * the bodies until the end.
 */
import { mix } from "../../rigs/kit/colors";
import { flat, large, line, oval, small } from "../../rigs/kit/shapes";
import { behind, type Piece, put, tidy } from "./place";

export const flame = (x: number, y: number, size = 1, colors: readonly [string, string] = ["#FFC04A", "#FFF0A0"]) =>
	`<g transform="translate(${tidy(x)} ${tidy(y)}) scale(${size})">${flat(colors[0], "M1 -30Q14 -12 11 -2Q7 8 0 8Q-9 7 -10 -3Q-9 -12 1 -30Z")}${flat(colors[1], "M1 -15Q8 -6 6 0Q4 5 0 5Q-5 4 -5 -1Q-5 -6 1 -15Z")}</g>`;

/** Wax that has run down from an edge between two points. */
export function drips(from: number, to: number, y: number, depth: number): string {
	// Runs are about 13 wide, and there are at least two. A candle of width 44 has an edge of 50,
	// which gives 4 runs of 12.5.
	const count = Math.max(2, Math.round((to - from) / 13));
	const step = (to - from) / count;
	const runs = Array.from({ length: count }, (_, i) => {
		// Stepping by 0.618 and keeping the remainder varies the lengths without chance, between
		// 0.45 and 1.2 times depth. With depth 22 the first three fall about 16.5, 10.2 and 20.4.
		const fall = tidy(depth * (0.45 + ((i * 0.618 + 0.4) % 1) * 0.75));
		const width = tidy(step / 2);
		// Goes down, around the rounded tip to the left and up again, which is why the path starts
		// at `to` and not at `from`.
		return `v${fall}a${width} ${width} 0 0 1 ${-2 * width} 0v${-fall}`;
	});
	return `M${to} ${y}${runs.join("")}Z`;
}

/** A tower like a candle. Its light is what one sees of a town from afar. */
export function candle(height: number, width = 44, wax = "#F3E6F4", top = "#FFFDF6"): Piece {
	const half = width / 2;
	return {
		reach: half + 8,
		drawing: [
			flat(wax, `M${-half} 70V${-height}q${half} -10 ${width} 0V70Z`),
			flat(mix(wax, "#7A6BD0", 0.25), `M${half * 0.25} 70V${-height - 4}q${half * 0.5} 0 ${half * 0.75} 4V70Z`),
			flat(
				top,
				`${drips(-half - 3, half + 3, -height, 22)}M${-half - 3} ${-height + 2}q${half + 3} -18 ${width + 6} 0Z`,
			),
			flat("#FFE9A0", `M${-half * 0.4} ${-height * 0.5}q${half * 0.3} -10 ${half * 0.6} 0v14h${-half * 0.6}Z`),
		].join(""),
	};
}

/** Towers like candles, each with its place, height and width. The air dims them, but not their lights. */
export function candles(
	towers: readonly (readonly [x: number, height: number, width: number])[],
	{ y, air, share, wax, top }: { y: number; air: string; share: number; wax?: string; top?: string },
): string {
	const lights = towers.map(([x, height, width]) => {
		// The flame grows with its tower: a width of 45 gives scale 1.
		const light = flat("~#FFE08A", oval(0, 0, width * 1.3), 0.6) + flame(0, 0, 0.5 + width / 90);
		return put(x, y - height - 18, { reach: width * 1.3, drawing: light });
	});
	// Without wax or top, undefined is passed on and candle falls back on its own defaults.
	return (
		behind(air, share, towers.map(([x, height, width]) => put(x, y, candle(height, width, wax, top))).join("")) +
		lights.join("")
	);
}

/** A house with a bell-shaped roof, 125 high. */
export function house(roof: string, walls = "#FFF1D2", windows = "#FFD65C"): Piece {
	// The roof comes last to hide the foot of the chimney and the top of the walls.
	return {
		reach: 64,
		drawing: [
			large(walls, "M-44 4V-50H44V4Z"),
			flat("#B5694A", "M-10 4V-24q10 -14 20 0V4Z"),
			flat(windows, "M-34 -16v-16q7 -8 14 0v16ZM20 -16v-16q7 -8 14 0v16Z"),
			small("#F4E3C8", "M18 -76v-26h16v34Z"),
			flame(26, -104, 0.7),
			large(roof, "M-60 -44Q-30 -62 -14 -98Q0 -112 14 -98Q30 -62 60 -44Q0 -34 -60 -44Z"),
		].join(""),
	};
}

/** A hut on stilts, its feet in the water. 150 high. */
export function hut(roof: string, walls = "#D9A873"): Piece {
	const wood = "#8A5B48";
	return {
		reach: 66,
		drawing: [
			line(wood, 7, "M-38 6V-36M36 6V-36M-12 6V-34M14 6V-34"),
			line(mix(wood, "#FFFFFF", 0.2), 4, "M-38 -8L-12 -28M36 -8L14 -28"),
			small("#B07A55", "M-56 -40H56V-30H-56Z"),
			large(walls, "M-40 -38L-36 -88H36L40 -38Z"),
			flat("#7A4636", "M-30 -40V-68q9 -10 18 0V-40Z"),
			flat("#FFE27A", "M4 -54V-72H26V-54Z"),
			line("#8A5B48", 3, "M15 -72V-54M4 -63H26"),
			large(
				roof,
				"M-60 -80Q-24 -96 -6 -140Q2 -148 10 -138Q28 -96 60 -80Q50 -70 40 -78Q30 -68 18 -77Q6 -67 -6 -77Q-18 -67 -30 -77Q-46 -68 -60 -80Z",
			),
		].join(""),
	};
}

/** A post with a lantern, 100 high. */
export const lantern = (light = "#FFC04A", post = "#8A5E4E", roof = "#5E6BB8"): Piece => ({
	reach: 50,
	drawing: [
		flat(`~${light}`, oval(0, -78, 48), 0.7),
		small(post, "M-5 2L-4 -60H4L5 2Z"),
		flat("#FFF3C4", "M-12 -62L-15 -92H15L12 -62Z"),
		flame(0, -72, 0.6, [light, "#FFF0A0"]),
		line(roof, 3, "M-12 -62L-15 -92M12 -62L15 -92"),
		small(roof, "M-20 -90L-8 -106H8L20 -90ZM-15 -64H15V-58H-15Z"),
	].join(""),
});

/** A rail fence of so many posts. */
export function fence(posts: number, wood = "#EBC598"): Piece {
	// Measured between the middles of the outer posts: 4 posts give 102, from -51 to 51. The rails
	// run 12 further on each side, which is also the reach.
	const width = (posts - 1) * 34;
	const rails = mix(wood, "#8A4B2E", 0.35);
	const post = (i: number) => small(wood, `M${tidy(i * 34 - width / 2 - 6)} 4v-34q6 -12 12 0v34Z`);
	return {
		reach: width / 2 + 12,
		drawing:
			flat(
				rails,
				`M${-width / 2 - 12} -28h${width + 24}v6h${-width - 24}ZM${-width / 2 - 12} -14h${width + 24}v6h${-width - 24}Z`,
			) + Array.from({ length: posts }, (_, i) => post(i)).join(""),
	};
}
