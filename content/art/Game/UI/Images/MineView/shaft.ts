/*
 * Builds the backdrop of a mine shaft as three pictures: a piece of wall, the surface above it,
 * and a signboard. Small helpers return strings of SVG shapes, which are listed from back to front
 * and joined, so the order in a list decides what covers what. The wall is made to be stacked on
 * itself: whatever crosses its upper or lower edge is drawn again at the opposite one. The sizes
 * derive from one tile length.
 */
import { still } from "../../../../../drawing/embed";
import { picture } from "../../../../../drawing/picture";
import { candle, lantern } from "../../../../../drawing/scenery/buildings";
import { type Piece, withFills } from "../../../../../drawing/scenery/place";
import { bush, flower, tree, tuft } from "../../../../../drawing/scenery/plants";
import { cloud } from "../../../../../drawing/scenery/sky";
import { flat, large, line, oval, place, small, soft } from "../../../../../rigs/kit/shapes";
import { partners } from "../../../../../rigs/partners";

const TILE = 105;
const WIDTH = 750;
/** The shaft is six tiles wide; beside it stand the props. */
const SIDE = (WIDTH - 6 * TILE) / 2;

/** Draws it again where it goes on beyond the lower or the upper edge, so that the wall can follow itself. */
const WALL_HEIGHT = 4 * TILE;
/**
 * Tries the shape one wall height above, in place and one below, and keeps the copies that touch
 * the wall. With y 29 and reach 40 it is drawn at 29 and again at 449, since 449 - 40 is less than
 * 420. A reach smaller than the shape would leave a cut at the seam.
 */
const around = (y: number, reach: number, draw: (y: number) => string) =>
	[y - WALL_HEIGHT, y, y + WALL_HEIGHT]
		.filter((at) => at + reach > 0 && at - reach < WALL_HEIGHT)
		.map(draw)
		.join("");

/**
 * Scattered by arithmetic instead of chance, so each run gives the same stones. The first, i = 0,
 * lands at x 375 and y 210 with size 26.
 */
const stones = Array.from({ length: 16 }, (_, i) => {
	const x = SIDE + 40 + ((i * 0.7549 + 0.5) % 1) * 550;
	const y = ((i * 0.5698 + 0.5) % 1) * WALL_HEIGHT;
	// Runs through 26, 40, 54, 33 and 47, then starts again.
	const size = 26 + ((i * 7) % 5) * 7;
	const shape = soft(
		[-size, 2],
		[-size * 0.6, -size * 0.6],
		[size * 0.3, -size * 0.7],
		[size, -size * 0.1],
		[size * 0.7, size * 0.55],
		[-size * 0.4, size * 0.6],
	);
	return around(y, size, (at) => place(x, at, 0, flat(i % 3 ? "#52386E" : "#3C2856", shape)));
}).join("");

/**
 * These stay well inside the edges, the lowest centre being at y 339, so they need no second copy.
 */
const glints = ["#7CF0E0", "#FF9AD0", "#FFD65C"]
	.map((color, i) =>
		place(SIDE + 110 + i * 200, 90 + i * 120, 0, flat(color, `${oval(0, 0, 5)}${oval(18, 9, 3)}`, 0.5)),
	)
	.join("");

/**
 * Runs the full height so that it meets itself at the seam, while the grain stops short of both
 * edges. At x 28 it fills 7 to 53, within the 60 units beside the tiles.
 */
const post = (x: number) =>
	flat("#241541", `M${x - 21} 0H${x + 25}V${WALL_HEIGHT}H${x - 21}Z`, 0.6) +
	flat("#B5713F", `M${x - 17} 0H${x + 17}V${WALL_HEIGHT}H${x - 17}Z`) +
	flat("#D9955A", `M${x - 17} 0H${x - 8}V${WALL_HEIGHT}H${x - 17}Z`) +
	flat("#8A4E3C", `M${x + 9} 0H${x + 17}V${WALL_HEIGHT}H${x + 9}Z`) +
	line("#8A4E3C", 3, `M${x - 2} 40V110M${x + 3} 250V330`, 0.7);

const beam =
	flat("#241541", `M0 198H${WIDTH}V232H0Z`, 0.5) +
	flat("#A8663C", `M0 190H${WIDTH}V222H0Z`) +
	flat("#CC8850", `M0 190H${WIDTH}V198H0Z`) +
	[24, WIDTH - 24].map((x) => small("#8C93B8", oval(x, 206, 8))).join("");

const lamp = (x: number) =>
	flat("~#FFC46A", oval(x, 60, 120, 110), 0.55) +
	line("#5A3A68", 4, `M${x} 8V34`) +
	small("#F4A53A", `M${x - 13} 36H${x + 13}L${x + 16} 72H${x - 16}Z`) +
	flat("#FFF3B8", oval(x, 55, 8, 12)) +
	small("#6A4A78", `M${x - 17} 30H${x + 17}V38H${x - 17}ZM${x - 18} 70H${x + 18}V79H${x - 18}Z`);

/**
 * The posts come after the beam and cover its ends; the lamps hang in front of both.
 */
const wall = [
	flat("#46305F", `M0 0H${WIDTH}V${WALL_HEIGHT}H0Z`),
	stones,
	glints,
	beam,
	post(28),
	post(WIDTH - 28),
	lamp(28),
	lamp(WIDTH - 28),
];

const SKY_HEIGHT = 6 * TILE;
const GRASS = SKY_HEIGHT - 26;

/**
 * Scale comes before y, as most pieces rest on the grass and only some need another height, such
 * as the clouds.
 */
const stand = (x: number, piece: Piece, scale = 1, y = GRASS) => place(x, y, 0, piece.drawing, scale);

/** The tower over the shaft: a wheel, a rope, and a bucket that waits. */
const tower = [
	large("#A8663C", "M-92 4L-34 -238H-16L-70 4ZM92 4L34 -238H16L70 4Z"),
	small("#C98A4C", "M-66 -96H66V-82H-66ZM-48 -172H48V-158H-48Z"),
	large("#E5546A", "M-74 -238L0 -296L74 -238Z"),
	small("#FF8A8A", "M-74 -238H74V-226H-74Z"),
	small("#8C93B8", oval(0, -198, 26)),
	flat("#5E6694", oval(0, -198, 15)),
	small("#C9CFE4", oval(0, -198, 7)),
	line("#F6E3D0", 5, "M0 -172V-58"),
	small("#B5713F", "M-24 -60H24L18 -20H-18Z"),
	small("#FFC45A", "M-16 -72L0 -80L16 -72V-58H-16Z"),
].join("");

/** Daylight over the first metres. */
const surface = [
	flat("#6CC9FF #BFEBFF@.6 #F2FBE8", `M0 0H${WIDTH}V${SKY_HEIGHT}H0Z`),
	flat("~#FFFFFF", oval(600, 120, 190), 0.9),
	stand(150, cloud("#FFFFFF", "#DDF1FF"), 1.1, 150),
	stand(560, cloud("#FFFFFF", "#DDF1FF"), 0.8, 250),
	flat("#BFE6C8", `M0 470Q130 400 280 440T560 430T750 460V${SKY_HEIGHT}H0Z`),
	stand(84, candle(150, 40, "#E9F2F4"), 1, 470),
	stand(662, candle(196, 46, "#E9F2F4"), 1, 474),
	flat("#98DB8C", `M0 520Q190 474 390 512T750 510V${SKY_HEIGHT}H0Z`),
	stand(52, tree("#5CC06A"), 1.15, 560),
	stand(706, tree("#6CC86A"), 1, 552),
	flat(
		"#6FCB5C #4FAE4C",
		`M0 ${GRASS - 18}Q200 ${GRASS - 34} 400 ${GRASS - 20}T${WIDTH} ${GRASS - 20}V${SKY_HEIGHT}H0Z`,
	),
	stand(400, { reach: 0, drawing: tower }, 1.12, GRASS - 4),
	stand(598, lantern(), 0.9, GRASS - 6),
	stand(280, bush("#58BE62"), 0.7),
	...[36, 150, 330, 520, 700].map((x, i) => stand(x, i % 2 ? flower("#FF9AC0") : tuft("#4FAE4C"), 1, GRASS + 2)),
	still(partners.mole, "mole", { x: 186, y: GRASS + 2, scale: 0.74 }),
	flat(
		"#8A5438",
		`M0 ${SKY_HEIGHT - 14}Q190 ${SKY_HEIGHT - 22} 380 ${SKY_HEIGHT - 14}T${WIDTH} ${SKY_HEIGHT - 14}V${SKY_HEIGHT}H0Z`,
	),
];

/**
 * The sign uses plain colours only and does without withFills, but has to open its own ink group.
 */
export default {
	shaft_wall: picture(WIDTH, WALL_HEIGHT, withFills(wall.join("")), { bleed: "all", page: "shaft" }),
	depth_sign: picture(
		190,
		104,
		`<g class="ink">${line("#E8C99A", 6, "M48 6V40M142 6V40")}${large("#C98A4C", "M8 38Q4 32 12 31L178 28Q188 28 184 38L187 88Q188 97 178 96L14 99Q4 99 6 90Z")}${line("#9A5A3C", 4, "M22 50H76M120 84H170M24 88H58", 0.5)}${small("#8C93B8", `${oval(48, 42, 6)}${oval(142, 41, 6)}`)}</g>`,
		{ page: "shaft" },
	),
	shaft_surface: picture(WIDTH, SKY_HEIGHT, withFills(surface.join("")), { bleed: "all", page: "shaft" }),
};
