/*
 * Draws a house that is open at the front, and the land that it stands in, as two separate
 * pictures. The rooms are painted one by one over stones and roofs, each with its outline, wall,
 * floor and furniture. The land takes its horizon from the measures of the house, so that the
 * grass meets the house at the right height when both pictures are centred on each other. Roofs,
 * curtains and furniture have coordinates of their own and don't follow when a room is moved.
 */
import { INK } from "../../../../../drawing/colors";
import { placed } from "../../../../../drawing/emblem";
import { sparkle } from "../../../../../drawing/lights";
import { box, glow, gradient, picture } from "../../../../../drawing/picture";
import type { Piece } from "../../../../../drawing/scenery/place";
import { fir, tree } from "../../../../../drawing/scenery/plants";
import { cloud } from "../../../../../drawing/scenery/sky";
import { bell } from "../../../../../drawing/things/marks";
import { flat, large, line, oval, place, small } from "../../../../../rigs/kit/shapes";

const WIDTH = 700;
const HEIGHT = 660;
/** Where the grass is, and the cellar begins. */
const GROUND = 468;
/** Where rooms begin: side by side, and one above the other. */
const [LEFT, MIDDLE, RIGHT] = [34, 246, 458];
/**
 * Columns are 212 apart for rooms 208 wide, and these rows 160 apart for rooms 152 high. The gaps
 * are narrower than two outlines of 5, so neighbours share one dark line.
 */
const [TOP, MAIN] = [152, 312];

const inked = (...parts: readonly string[]) => parts.map((part) => `<g class="ink">${part}</g>`).join("");

/**
 * The position is the upper left corner of the wallpaper; the outline reaches 5 further on each
 * side.
 */
interface Room {
	readonly x: number;
	readonly y: number;
	readonly width?: number;
	readonly height?: number;
	/** Wallpaper, from above. */
	readonly wall: readonly [string, string];
	readonly floor: string;
}

/** A room without its front wall, as in a doll's house. */
function room(name: string, { x, y, width = 208, height = 152, wall, floor }: Room, furniture: string): string {
	// The name becomes the id of the wall's gradient, so no two rooms may share one. The floor is
	// the lowest 26 units, 18 straight and 8 for the rounded corners, which match those of the
	// wall. Furniture is placed in the house's coordinates, not the room's.
	return (
		gradient(name, ...wall) +
		box(x - 5, y - 5, width + 10, height + 10, 12, INK) +
		box(x, y, width, height, 8, `url(#g-${name})`) +
		flat(floor, `M${x} ${y + height - 26}h${width}v18q0 8 -8 8h${16 - width}q-8 0 -8 -8Z`) +
		flat("#FFFFFF", `M${x + 10} ${y + 5}h${width - 20}v4h${20 - width}Z`, 0.35) +
		furniture
	);
}

/**
 * Each is x, y and size. They lie on both sides of the cellar, which is painted later.
 */
const stones = [
	[70, 560, 30],
	[150, 610, 22],
	[112, 520, 16],
	[560, 540, 26],
	[640, 600, 32],
	[520, 620, 18],
	[610, 512, 14],
]
	.map(
		([x, y, size]) =>
			flat("#9A6A58", oval(x!, y!, size!, size! * 0.72)) +
			flat("#B58470", oval(x! - 3, y! - 3, size! * 0.7, size! * 0.45)),
	)
	.join("");

/** Rows of round tiles on a pointed roof, from its top down to its eaves. */
function tiles(color: string, [x, top]: readonly [number, number], foot: number, half: number): string {
	const ROWS = 4;
	return Array.from({ length: ROWS }, (_, row) => {
		// The odd fractions keep the first row off the tip and the last above the eaves. For a
		// roof from 10 to 150 the rows run from about 43 to 135.
		const y = top + ((foot - top) * (row + 1.1)) / (ROWS + 0.6);
		// Half the roof's width at this height, less 9 to stay clear of the slope. A roof with a
		// half width under about 38 would make it negative in the first row.
		const reach = (half * (y - top)) / (foot - top) - 9;
		// Rows have 2, 4, 6 and 8 tiles.
		const count = 2 * row + 2;
		const width = (2 * reach) / count;
		// One arc is repeated, and the widths add up to twice the reach, so the row ends as far
		// right as it began left.
		return line(color, 5, `M${x - reach} ${y}${`q${width / 2} 16 ${width} 0`.repeat(count)}`);
	}).join("");
}

/**
 * Painted before the rooms, whose outlines then cover the eaves.
 */
const roofs = inked(
	`${large("#6C7BE0", "M24 160L136 6L248 160Q136 134 24 160Z")}${tiles("#4F5CC0", [136, 10], 150, 100)}`,
	`${large("#E0566A", "M218 156L350 30L482 156Q350 130 218 156Z")}${tiles("#B83A54", [350, 34], 146, 118)}`,
	`${large("#8FB2F0", "M456 158C458 72 512 36 564 36S670 72 672 158Z")}${line("#6E92DC", 5, "M486 156C490 100 514 62 540 46M642 156C640 100 616 62 592 46")}${small("#3B4C9C", "M548 36H582L577 158H554Z")}`,
);

/**
 * Hangs from the ceiling at y 152 and is 44 wide, towards the right for 1 and the left for -1. The
 * gold line follows the same curve as the cloth's free edge.
 */
const drop = (x: number, way: 1 | -1) =>
	flat("#B8387A", `M${x} 152h${44 * way}q-4 66 ${-44 * way} 86Z`) +
	line("#FFD65C", 6, `M${x + 44 * way} 152q-4 66 ${-44 * way} 86`);

const night = [
	[484, 172, 0.35],
	[640, 180, 0.45],
	[540, 164, 0.25],
	[484, 250, 0.25],
	[600, 166, 0.2],
]
	.map(([x, y, size]) => sparkle(x!, y!, size!, "#FFF3B8"))
	.join("");

/** The house where relics feel at home: a room for each kind. Their places are in the middles of the rooms. */
const house = [
	stones,
	roofs,
	box(LEFT + 20, TOP + 20, RIGHT + 168 - LEFT, MAIN + 120 - TOP, 0, INK), // where the corners of four rooms meet
	room(
		"belfry",
		{ x: LEFT, y: TOP, wall: ["#CFE0FF", "#8FA6E8"], floor: "#7A6AB8" },
		inked(place(66, 180, 12, bell())) + inked(place(210, 178, -12, bell(), 0.85)),
	),
	room("throne", { x: MIDDLE, y: TOP, wall: ["#F4A6C8", "#C8649E"], floor: "#8A3A78" }, drop(246, 1) + drop(454, -1)),
	room(
		"observatory",
		{ x: RIGHT, y: TOP, wall: ["#2E3A86", "#5C62B8"], floor: "#3A3270" },
		night + placed("planet", 606, 170, 46),
	),
	room(
		"garden",
		{ x: LEFT, y: MAIN, height: 160, wall: ["#BDEBFF", "#E2F8C8"], floor: "#7CC860" },
		placed("tulips", 38, 394, 58) + placed("garden", 188, 408, 46) + placed("butterfly", 192, 322, 36, 18),
	),
	room(
		"hearth",
		{ x: MIDDLE, y: MAIN, height: 160, wall: ["#FFD9A0", "#F2AE6A"], floor: "#B06A44" },
		placed("hearth", 250, 392, 66) + placed("logs", 406, 420, 42),
	),
	room(
		"workshop",
		{ x: RIGHT, y: MAIN, height: 160, wall: ["#C9E2C0", "#8FBF98"], floor: "#7A8A5A" },
		placed("cog", 470, 322, 40) + placed("toolbox", 612, 416, 48) + placed("workshop", 616, 324, 40),
	),
	room(
		"cellar",
		{ x: MIDDLE, y: 484, height: 154, wall: ["#8A78B8", "#5A4A88"], floor: "#43356E" },
		placed("barrel", 254, 568, 54) + placed("barrel", 404, 582, 42) + placed("web", 412, 492, 34),
	),
	placed("snufferKey", 66, 574, 38, 40),
	placed("bone", 570, 560, 40, 10),
];

/**
 * The land around it, as high as the tallest phone: its middle is the middle of the house. Screens that are lower than the game
 * is drawn for show the page smaller, and more of the land on both sides.
 */
const LAND = { width: 750, height: 1500, beside: 80 };
/**
 * 750 + 468 - 330 = 888: the middle of the land, moved down by as much as the grass lies below the
 * middle of the house.
 */
const HORIZON = LAND.height / 2 + GROUND - HEIGHT / 2;
const [WEST, EAST] = [-LAND.beside, LAND.width + LAND.beside];
/**
 * The waves have to advance by exactly 750, as in 300 + 260 + 190; level stretches of 80 fill both
 * sides. The shape is filled down to the bottom, so nearer hills must come later.
 */
const across = (y: number, waves: string) =>
	`M${WEST} ${HORIZON + y}h${LAND.beside}${waves}H${EAST}V${LAND.height}H${WEST}Z`;
const standing = (x: number, y: number, { drawing }: Piece, size: number) =>
	`<g transform="translate(${x} ${HORIZON + y}) scale(${size})">${drawing}</g>`;
const puffs = cloud("#FFFFFF", "#DCEEFF");
/** The edge of the meadow, so thick. */
const turf = (thickness: number) =>
	`M${WEST} ${HORIZON - 6}h${LAND.beside}q190 -10 375 6t375 -2H${EAST}v${thickness}H${LAND.width}q-190 12 -375 -2t-375 4H${WEST}Z`;

/**
 * The earth starts 12 below the horizon, and the darker turf, drawn after it, hides that edge. The
 * lighter turf is thinner and leaves a dark rim showing.
 */
const land = [
	gradient("sky", "#6FBEF5", "#A9DCFB", "#E4F5FF", "#E4F5FF"),
	glow("sun", [0, "#FFF6C8", 0.95], [0.25, "#FFF1B8", 0.5], [1, "#FFF1B8", 0]),
	gradient("depth", "#8A5A50", "#5C3A48", "#43293C"),
	`<path fill="url(#g-sky)" d="M${WEST} 0H${EAST}V${HORIZON + 40}H${WEST}Z"/><circle cx="610" cy="${HORIZON - 560}" r="220" fill="url(#g-sun)"/>`,
	standing(120, -590, puffs, 0.9),
	standing(420, -500, puffs, 0.6),
	standing(690, -420, puffs, 0.8),
	flat("#A8DCE0", across(-150, "q150 -90 300 -30t260 -10t190 20")),
	flat("#8ED0B0", across(-84, "q120 -70 260 -10t300 -30t190 30")),
	standing(36, -40, fir("#5FB890"), 1),
	standing(716, -44, tree("#6CC47C"), 1),
	flat("#7CCB78", across(-30, "q200 -36 400 0t350 -10")),
	`<path fill="url(#g-depth)" d="M${WEST} ${HORIZON + 12}H${EAST}V${LAND.height}H${WEST}Z"/>`,
	flat("#6FBF5A", turf(28)),
	flat("#97DA70", turf(9)),
	...[
		[40, 280, 24],
		[210, 330, 18],
		[560, 300, 26],
		[700, 380, 20],
		[330, 430, 30],
	].map(([x, y, size]) => flat("#6E4650", oval(x!, HORIZON + y!, size!, size! * 0.7), 0.7)),
].join("");

/**
 * The land is drawn from x -80, so it is shifted by 80 to start at 0.
 */
export default {
	house: picture(WIDTH, HEIGHT, house.join(""), { margin: 12 }),
	land: picture(EAST - WEST, LAND.height, `<g transform="translate(${LAND.beside} 0)">${land}</g>`, {
		bleed: "all",
		density: 1,
	}),
};
