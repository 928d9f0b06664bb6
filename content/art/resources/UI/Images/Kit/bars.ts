/*
 * Draws the parts of bars as SVG and exports them as one map from picture name to drawing, built
 * when the module loads. Colours come from BUTTONS and INK. Every picture but the flame passes
 * through sliced, which sets slices at the left and right ends only.
 */
import { BUTTONS, INK } from "../../../../../drawing/colors";
import { box, picture } from "../../../../../drawing/picture";

/**
 * The side has to exceed the radius of the ends, or their curve is stretched too: 18 for a radius
 * of 17, 14 for 12.
 */
const sliced = (width: number, height: number, drawing: string, side: number) =>
	picture(width, height, drawing, { slice: [0, side, 0, side] });

const trough = (inside: string) => box(0, 0, 100, 34, 17, INK) + box(5, 5, 90, 24, 12, inside);

/**
 * A height of 24 fits the hollow of trough, 9 that of bar-small. At 24 the radius is 12 and the
 * upper colour covers 13.2.
 */
const filling = ([top, bottom]: readonly string[], height: number) => {
	const round = height / 2;
	return (
		box(0, 0, 90, height, round, bottom) +
		box(0, 0, 90, height * 0.55, round * 0.55, top) +
		box(round / 2, height * 0.16, 90 - round, height * 0.18, height * 0.09, "#fff", 0.6)
	);
};

const flame =
	'<path class="c1" fill="#FF7A2E" d="M28 0C32 13 50 21 48 39C46 53 35 60 26 60C13 60 4 51 4 39C4 29 12 27 14 17C19 19 21 23 22 27C28 21 30 11 28 0Z"/>' +
	'<path fill="#FFD84A" d="M28 24C30 34 39 36 38 44C37 52 31 55 26 55C18 55 14 49 15 43C16 38 21 36 21 32C25 32 29 28 28 24Z"/>' +
	'<path fill="#FFF6C2" d="M27 41C28 45 32 46 31 49C30 52 28 53 26 53C23 53 21 51 22 48C23 45 26 45 27 41Z"/>';

/**
 * The last two boxes both end at 39, so the lighter one shows as a 3 px upper edge.
 */
const pill = box(0, 0, 120, 42, 21, INK) + box(3, 3, 114, 36, 18, "#5A4078") + box(3, 6, 114, 33, 16.5, "#4A3066");

const LARGE = ["red", "yellow", "green", "blue", "purple", "pink"] as const;
const SMALL = ["green", "red", "yellow"] as const;

export default {
	bar: sliced(100, 34, trough("#4A3560"), 18),
	"bar-light": sliced(100, 34, trough("#D8B585"), 18),
	...Object.fromEntries(LARGE.map((color) => [`bar-${color}`, sliced(90, 24, filling(BUTTONS[color], 24), 14)])),
	"bar-small": sliced(66, 15, box(0, 0, 66, 15, 7.5, INK) + box(3, 3, 60, 9, 4.5, "#4A3560"), 10),
	...Object.fromEntries(SMALL.map((color) => [`bar-small-${color}`, sliced(90, 9, filling(BUTTONS[color], 9), 6)])),
	"bar-flame": picture(52, 66, `<g class="ink" transform="translate(0 3)">${flame}</g>`),
	pill: sliced(120, 42, pill, 24),
};
