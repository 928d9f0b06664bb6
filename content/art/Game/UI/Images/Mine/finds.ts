/*
 * Draws what can be found in the mine: ores, coins, tools, a chest, and cubes with or without a
 * cage. Each picture goes through find, which enlarges drawings made on a grid of 64 and gives
 * every part its own ink group. Ores and cages are built from one metal colour, with lighter or
 * darker tones mixed from it, so the kinds differ in that colour alone.
 */
import { ICONS } from "../../../../../drawing/icons";
import { picture } from "../../../../../drawing/picture";
import { THINGS } from "../../../../../drawing/things";
import { mix } from "../../../../../rigs/kit/colors";
import { flat, line, oval, small } from "../../../../../rigs/kit/shapes";

/**
 * Parts are scaled by 74 / 64, about 1.16. Coordinates below stay on the grid of 64 and needn't
 * change with this.
 */
const SIZE = 74;

/** Something that sits in the soil: 64 by 64, a little larger. */
const find = (...parts: readonly string[]) =>
	picture(
		SIZE,
		SIZE,
		`<g transform="scale(${SIZE / 64})">${parts.map((part) => `<g class="ink">${part}</g>`).join("")}</g>`,
	);

/** Lumps of ore in a piece of stone. */
const ore = (metal: string) =>
	find(
		small("#7C7FA8", "M6 40Q4 24 18 18Q30 6 44 14Q60 20 60 38Q58 56 40 58Q18 62 6 40Z"),
		small(metal, "M16 34L24 20L38 22L40 36L28 44Z") +
			small(metal, "M38 40L50 32L56 44L46 54L36 50Z") +
			flat(mix(metal, "#FFFFFF", 0.6), "M20 32L25 23L32 24L26 32Z") +
			flat(mix(metal, "#FFFFFF", 0.6), "M42 41L49 36L50 41L45 45Z"),
	);

/**
 * At full size it spans x 6 to 58 and y 6 to 60. Position and size are arguments so that the same
 * cube also fits into a cage.
 */
const cube = (x = 0, y = 0, size = 1) =>
	`<g transform="translate(${x} ${y}) scale(${size})">${small("#FFC45A", "M32 6L58 19V46L32 60L6 46V19Z")}${flat("#FFE7A8", "M32 8L56 20L32 32L8 20Z")}${flat("#EB9A2E", "M32 33L56 21V45L32 58Z")}${flat("#FFF8DC", oval(20, 36, 4, 6), 0.9)}</g>`;

/** A cube behind bars; what has a cage is worth more. */
const caged = (metal: string) => {
	const dark = mix(metal, "#3B1F4A", 0.3);
	// The order makes the cage: handle, dark back, cube, then plates and bars over it. At 0.66 the
	// cube reaches from x 15 to about 49, which is just the space between the outer bars.
	return find(
		small(metal, "M22 9Q32 -4 42 9L38 11Q32 4 26 11Z") +
			small(dark, "M8 14H56V56H8Z") +
			cube(11, 16, 0.66) +
			small(metal, "M4 10Q32 4 60 10V19H4ZM4 52H60V62H4Z") +
			small(metal, "M8 16H15V54H8ZM49 16H56V54H49ZM28.500 16H35.500V54H28.500Z"),
	);
};

/**
 * Entries from THINGS are lists of parts and are spread; the gem is handed over as one part.
 */
export default {
	mine_tile_sp_bomb: find(...THINGS.firecracker),
	mine_tile_sp_box: find(
		small("#C4703C", "M6 28H58V56H6Z") +
			small("#E09050", "M4 30C4 12 14 8 22 8H42C52 8 60 14 60 30Z") +
			small("#FFC93C", "M12 9H20V56H12ZM44 9H52V56H44ZM4 28H60V34H4Z") +
			small("#FFE27A", "M26 26H38V40Q32 45 26 40Z"),
	),
	mine_tile_sp_bronze: ore("#E08A4C"),
	mine_tile_sp_silver: ore("#DDE8F8"),
	mine_tile_sp_gold: ore("#FFC93C"),
	mine_tile_sp_coin: find(
		small("#FFC93C", `${oval(20, 46, 17, 11)}`) + flat("#E8961E", oval(20, 45, 10, 6)),
		small("#FFC93C", `${oval(46, 48, 16, 11)}`) + flat("#E8961E", oval(46, 47, 9, 6)),
		small("#FFD65A", `${oval(32, 28, 20, 19)}`) +
			flat("#E8961E", oval(32, 28, 14, 13)) +
			flat("#FFF0B8", "M32 17C36 24 41 27 41 33A9 8 0 0 1 23 33C23 28 28 26 28 21Q30 23 31 25Q33 21 32 17Z"),
	),
	mine_tile_sp_drill: find(...THINGS.corkscrew),
	mine_tile_sp_exp: find(
		small("#9FE8FF", "M34 2L52 22L44 58L24 62L12 34Z") +
			flat("#E9FBFF", "M34 6L40 26L26 58L15 34Z") +
			flat("#5BB8F0", "M40 26L50 23L43 56L28 58Z"),
	),
	mine_tile_sp_gem: find(ICONS.gem),
	mine_tile_sp_pickax: find(...THINGS.pickaxe),
	mine_icon_mine_reward_01: find(cube() + line("#FFFFFF", 3, "M10 20L30 10", 0.6)),
	mine_icon_minecube_bronze: caged("#E08A4C"),
	mine_icon_minecube_silver: caged("#CBD8EE"),
	mine_icon_minecube_gold: caged("#FFC93C"),
};
