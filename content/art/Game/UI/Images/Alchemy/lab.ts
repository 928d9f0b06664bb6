/*
 * Paints an alchemist's room as one SVG string and exports it under the key lab. Small helpers
 * return markup for a bottle, a book and a shelf, while window and still are finished strings.
 * They are joined in room from back to front: wall, window, shelf, floor, rug, still, steam. The
 * result goes through withFills once, as a whole.
 */
import { flame } from "../../../../../drawing/scenery/buildings";
import { withFills } from "../../../../../drawing/scenery/place";
import { mix } from "../../../../../rigs/kit/colors";
import { flat, large, line, oval, puff, small, star } from "../../../../../rigs/kit/shapes";

/**
 * Wall and floor follow this width, but the rug, the boards and the stars are centred on a literal
 * 375, its half.
 */
const WIDTH = 750;
const HEIGHT = 1030;
/**
 * Where wall and floor meet. The wall is painted 10 further down, so no gap can open, and the
 * floor then covers the surplus.
 */
const FLOOR = 560;
const INK = "#3B1F4A";

/**
 * Fifteen rows of eight places in one path. The last row starts at 560 and vanishes under the
 * floor, which is painted later.
 */
const stones = Array.from({ length: 15 }, (_, row) =>
	Array.from({ length: 8 }, (_, i) => {
		// Odd rows move left by half a stone, as in masonry.
		const [x, y] = [i * 108 - (row % 2) * 54, row * 40];
		// A stone appears where column and row leave the same remainder by 4, which makes two in a
		// row: columns 0 and 4 in row 0, 1 and 5 in row 1. The others give an empty string. A
		// stone is 104 by 30 in a cell of 108 by 40, which leaves the joints.
		return (i * 7 + row * 5) % 4 === 0 ? `M${x + 6} ${y + 5}h92q6 0 6 6v18q0 6 -6 6h-92q-6 0 -6 -6v-18q0 -6 6 -6Z` : "";
	}).join(""),
).join("");

/** A bottle that stands on 0,0. */
const bottle = (x: number, y: number, color: string, kind: number) => {
	// Heights are negative because y grows downwards in SVG. The kind is an index into these
	// three, and nothing checks it at run time.
	const shapes = [
		"M-16 0Q-20 -2 -20 -8V-30Q-20 -38 -10 -42V-58H10V-42Q20 -38 20 -30V-8Q20 -2 16 0Z",
		"M-18 0C-34 -10 -28 -38 -8 -42V-62H8V-42C28 -38 34 -10 18 0Z",
		"M-12 0V-52Q-12 -58 -7 -60V-74H7V-60Q12 -58 12 -52V0Z",
	];
	// Painted from back to front: halo, pale glass, liquid, shine, cork. The third shape has a
	// neck up to -74 instead of about -60, so its cork sits higher.
	return `<g transform="translate(${x} ${y})">${flat(`~${color}`, oval(0, -24, 46), 0.45)}${small(mix(color, "#FFFFFF", 0.25), shapes[kind]!)}${flat(color, oval(0, -16, 13, 12), 0.9)}${flat("#FFFFFF", "M-10 -28Q-12 -12 -8 -8H-4Q-8 -16 -6 -30Z", 0.7)}${small("#B5724A", kind === 2 ? "M-9 -84H9V-72H-9Z" : "M-12 -70H12V-57H-12Z")}</g>`;
};

/**
 * The things bring their own coordinates and must be given the same y as the shelf. The board is
 * painted after them and hides their lower edge. It juts out by 10 on both sides: 500 with a width
 * of 240 reaches from 490 to 750.
 */
const shelf = (x: number, y: number, width: number, ...things: string[]) =>
	flat("#2A1A4E", `M${x} ${y + 14}h${width}v12h${-width}Z`, 0.5) +
	things.join("") +
	large("#9A5F4A", `M${x - 10} ${y}h${width + 20}v16h${-width - 20}Z`) +
	flat("#C98A62", `M${x - 10} ${y}h${width + 20}v5h${-width - 20}Z`);

/**
 * Stands on y and grows upwards, 20 wide. With y 352 and height 58 the top is at 294 and the label
 * begins at 304.
 */
const book = (x: number, y: number, color: string, height: number) =>
	small(color, `M${x} ${y}V${y - height}h20V${y}Z`) + flat("#FFE9B0", `M${x + 4} ${y - height + 10}h12v5h-12Z`, 0.9);

/**
 * The moon is a crescent because a smaller disc in a night blue covers part of the bright one. The
 * bars come last and measure 86 from the middle, just the radius of the pane.
 */
const window = [
	flat("~#9CC4FF", oval(150, 190, 210), 0.5),
	large("#8E6ABF", oval(150, 190, 104)),
	flat("#24337E #5A7FD6", oval(150, 190, 86)),
	flat("#FFF3C8", oval(176, 166, 30)) + flat("#3A56A8", oval(190, 158, 25)),
	...[
		[104, 150],
		[120, 214],
		[186, 232],
		[90, 190],
		[150, 128],
	].map(([x, y], i) => flat("#FFFFFF", star(x!, y!, 7 - (i % 3), 2, 4), 0.9)),
	line("#8E6ABF", 9, "M150 104V276M64 190H236"),
].join("");

/** A still: what boils in its belly drips out of its beak, shining. */
const still = [
	flat("~#7AD8FF", oval(96, 500, 190), 0.5),
	large("#8A5E4E", "M40 604V562H150V604H136V580H54V604Z"),
	flame(74, 566, 0.8) + flame(98, 568, 1) + flame(120, 566, 0.75),
	large(
		"#E8894A",
		"M18 500C18 440 60 418 78 414V372H112V414C130 418 172 440 172 500C172 548 140 560 95 560C50 560 18 548 18 500Z",
	),
	flat("#8AE4FF", oval(95, 492, 40, 34)) +
		flat("#E2FAFF", `${oval(82, 482, 9)}${oval(104, 498, 6)}${oval(92, 508, 4)}`),
	line("#B8603A", 6, oval(95, 492, 42, 36)),
	large("#E8894A", "M74 372Q70 336 108 334Q178 340 214 420L198 430Q166 372 112 374Z"),
	flat("#FFD0A0", "M40 476Q46 444 74 432Q60 456 58 486Q46 494 40 476Z", 0.7),
	small("#CFEBFF", "M186 560Q172 540 190 520V490H222V520Q240 540 226 560Z") + flat("#5AC8FF", oval(206, 544, 20, 13)),
	flat("#8AE4FF", "M205 438Q214 456 205 462Q196 456 205 438Z"),
].join("");

/**
 * The boards fan out from the middle, 96 apart at the wall and 190 apart at the lower edge, which
 * gives depth. The eight stars lie on an ellipse between the two rings, the first at 649,690;
 * 6.283 is a full turn in radians.
 */
const room = [
	flat("#4E3A86 #6F4F9E", `M0 0H${WIDTH}V${FLOOR + 10}H0Z`),
	flat("#FFFFFF", stones, 0.05),
	window,
	shelf(
		500,
		352,
		240,
		bottle(534, 352, "#8AF0A0", 1),
		bottle(592, 352, "#C79BFF", 2),
		bottle(646, 352, "#FF9A5A", 0),
		book(686, 352, "#8A5BE8", 58),
		book(708, 352, "#FFB52E", 68),
	),
	flat("#8A5A5E #6A4258", `M0 ${FLOOR}H${WIDTH}V${HEIGHT}H0Z`),
	line(
		"#5A3450",
		4,
		Array.from({ length: 9 }, (_, i) => `M${375 + (i - 4) * 96} ${FLOOR}L${375 + (i - 4) * 190} ${HEIGHT}`).join(""),
		0.5,
	),
	flat("#3B2450", `M0 ${FLOOR}H${WIDTH}V${FLOOR + 14}H0Z`, 0.5),
	// a rug with a circle on it: here heroes take shape
	flat(INK, oval(378, 700, 330, 84), 0.3),
	flat("#5B4BC0", oval(375, 690, 330, 80)),
	line("#FFD77A", 7, oval(375, 690, 306, 70)),
	line("#9CC4FF", 4, oval(375, 690, 240, 52), 0.8),
	flat(
		"#FFD77A",
		[0, 1, 2, 3, 4, 5, 6, 7]
			.map((i) => star(375 + 274 * Math.cos((i / 8) * 6.283), 690 + 61 * Math.sin((i / 8) * 6.283), 11, 4, 4))
			.join(""),
	),
	flat("~#9CE4FF", oval(375, 690, 260, 70), 0.55),
	still,
	flat("#F4E9FF", puff(150, 320, 18, 10, 6), 0.35) + flat("#F4E9FF", puff(190, 290, 12, 7, 6), 0.25),
].join("");

export default {
	lab: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTH} ${HEIGHT}" data-bleed="all" data-density="1.3">${withFills(room)}</svg>`,
};
