/*
 * Draws the square tiles of the mine: soil, rock, two stages of cracks, moss and the dark. Soil
 * and rock pass through block, which uses one outline both for the body and for its shadow.
 * Cracks, moss and the dark are pictures of their own in the same size, so they can lie over a
 * tile without being shifted.
 */
import { box, picture } from "../../../../../drawing/picture";
import { mix } from "../../../../../rigs/kit/colors";
import { flat, large, line, oval, soft } from "../../../../../rigs/kit/shapes";

const SIZE = 105;

/** A block of the mine, a little uneven. Its shadow falls on the wall behind, where nothing stands beside it. */
function block(color: string, outline: string, marks: string): string {
	// The shadow comes first, under the body. It is moved by 7 and 9, so an outline that reaches
	// 103 casts it down to 112, beyond the tile's 105.
	return picture(
		SIZE,
		SIZE,
		`<g transform="translate(7 9)">${flat("#1B1030", outline, 0.45)}</g>${large(color, outline)}${marks}`,
	);
}

/**
 * Points run clockwise from the upper left and keep between 2 and 103, so the uneven edge stays
 * within the tile.
 */
const CLOD = soft(
	[3, 14],
	[16, 3],
	[52, 5],
	[90, 2],
	[102, 15],
	[100, 52],
	[103, 90],
	[90, 102],
	[50, 100],
	[14, 103],
	[2, 90],
	[5, 50],
);
/**
 * The facets of the rock below are drawn to fit this outline; move a corner here and they have to
 * follow.
 */
const STONE = soft(
	[4, 26, 1],
	[22, 4],
	[58, 3],
	[86, 5],
	[102, 24],
	[101, 60],
	[102, 84],
	[84, 102],
	[46, 101],
	[20, 102],
	[3, 82],
	[4, 54],
);

/**
 * Patches, pebbles and scratches are mixed from this colour, so a change here carries through to
 * them.
 */
const soil = "#C98552";
const stone = "#8D93C4";

/** Cracks run from where the pickaxe has struck. */
const crack = (...ways: string[]) =>
	picture(
		SIZE,
		SIZE,
		line("#FFFFFF", 4, ways.join(""), 0.35).replace("<path", '<path transform="translate(2 3)"') +
			line("#3A3468", 5, ways.join("")),
	);

/**
 * Facets of the rock share their corners: 72 40 occurs in three of them, and moving it in one
 * alone would open a gap. The second crack repeats the three ways of the first, makes each longer
 * and adds branches at their bends, so it reads as the same crack grown.
 */
export default {
	mine_tile_soil: block(
		soil,
		CLOD,
		[
			flat(mix(soil, "#FFE2B0", 0.45), "M14 20Q20 10 34 11H76Q88 10 92 20Q70 15 52 17Q30 15 14 20Z"),
			flat(
				mix(soil, "#5A2C3C", 0.32),
				`${oval(28, 44, 7, 5)}${oval(76, 36, 5, 4)}${oval(62, 72, 8, 5.5)}${oval(24, 78, 5, 4)}`,
			),
			flat(mix(soil, "#FFE2B0", 0.3), `${oval(26, 42, 5, 3)}${oval(60, 70, 5.5, 3)}${oval(84, 62, 4, 3)}`),
			line(mix(soil, "#5A2C3C", 0.3), 3.5, "M40 30Q46 36 43 44M82 80Q76 84 78 91"),
		].join(""),
	),
	mine_tile_rock: block(
		stone,
		STONE,
		[
			flat(mix(stone, "#FFFFFF", 0.42), "M12 28L24 10L60 9L50 30L30 40Z"),
			flat(mix(stone, "#FFFFFF", 0.2), "M60 9L84 11L96 28L72 40L50 30Z"),
			flat(mix(stone, "#3B2A7A", 0.24), "M72 40L96 28L95 62L78 76Z"),
			flat(mix(stone, "#3B2A7A", 0.34), "M78 76L95 62L96 82L82 96L56 95Z"),
			flat(mix(stone, "#3B2A7A", 0.12), "M30 40L50 30L72 40L78 76L56 95L34 74Z"),
			flat(mix(stone, "#FFFFFF", 0.14), "M12 28L30 40L34 74L10 80Z"),
		].join(""),
	),
	mine_crack_1: crack("M50 50L34 38L30 22M50 50L70 40L76 26M50 50L46 70L56 84"),
	mine_crack_2: crack(
		"M50 50L34 38L30 22L18 14M50 50L70 40L76 26L90 18M50 50L46 70L56 84L52 98M34 38L14 44M70 40L92 52M46 70L26 78L20 92M56 84L78 88",
	),
	/** Grows wherever soil or rock lies open to the air. */
	mine_moss: picture(
		SIZE,
		SIZE,
		[
			flat(
				"#1F7A78",
				"M6 16Q12 2 28 6Q40 -3 52 5Q66 -3 78 5Q94 1 100 16Q98 26 92 22Q88 34 82 23Q74 18 70 26Q64 36 60 24Q48 18 42 25Q36 33 32 24Q26 20 20 27Q14 34 12 24Q6 26 6 16Z",
			),
			flat(
				"#3FC08C",
				"M8 14Q14 3 28 7Q40 -2 52 6Q66 -2 78 6Q92 2 98 14Q88 20 80 15Q66 20 54 15Q40 20 28 15Q16 20 8 14Z",
			),
			flat("#B8FFD9", `${oval(24, 9, 6, 2.5)}${oval(74, 9, 7, 2.5)}`, 0.8),
			flat("#FFF6A8", `${oval(46, 3, 3.5)}${oval(88, 4, 2.5)}`),
		].join(""),
	),
	/** Lies over what the light hasn't reached. */
	mine_tile_dark: picture(SIZE, SIZE, box(0, 0, SIZE, SIZE, 0, "#1E1238"), { bleed: "all" }),
};
