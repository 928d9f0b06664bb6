/*
 * Draws the grounds on which other things lie, such as panels, rows, ribbons and bubbles, and
 * exports them as one map from picture name to drawing. Nearly all are stacks of rounded boxes
 * from back to front: a shadow or ink, a darker lip, a shorter face and sometimes a line of gloss.
 * Most go through sliced, whose four numbers have to enclose the corners and any other detail that
 * must not stretch. A change to a box's size therefore has to be carried over to the picture's
 * size and slice in the export.
 */
import { INK } from "../../../../../drawing/colors";
import { box, gradient, picture } from "../../../../../drawing/picture";

/** Cream on a blue frame with a light upper edge. */
const panel =
	box(0, 6, 210, 170, 41, INK, 0.3) +
	box(0, 0, 210, 170, 41, INK) +
	box(5, 5, 200, 160, 36, "#4660C8") +
	box(5, 5, 200, 155, 36, "#6C8BF5") +
	box(30, 7.5, 150, 3.5, 1.7, "#fff", 0.55) +
	box(12, 12, 186, 143, 30, "#4660C8") +
	box(14, 15, 182, 138, 27, "#FFEFD2");

/**
 * The shadow is moved down by 4 and ends at 104, which is why the picture is 104 high for a box of
 * 100 and its lower slice is 38 instead of 34. The face is 6 px shorter than the lip, which shows
 * below it.
 */
const panelPlain =
	box(0, 4, 120, 100, 26, INK, 0.28) +
	box(0, 0, 120, 100, 26, INK) +
	box(4, 4, 112, 92, 22, "#E9C998") +
	box(4, 4, 112, 86, 22, "#FFEFD2") +
	box(24, 7, 72, 3, 1.5, "#fff", 0.8);

/** Only its upper edge is seen; the rest lies below the screen or behind the menu. */
const sheet =
	`<path fill="${INK}" d="M0 40Q0 0 40 0H120Q160 0 160 40V140H0Z"/>` +
	`<path fill="#6C8BF5" d="M0 45Q0 5 40 5H120Q160 5 160 45V140H0Z"/>` +
	`<path fill="#4660C8" d="M0 54Q0 14 40 14H120Q160 14 160 54V140H0Z"/>` +
	`<path fill="#FFE9C4" d="M0 57Q0 17 40 17H120Q160 17 160 57V140H0Z"/>`;

/** Drops of wax, in rows that are shifted against each other. */
const drop = (x: number, y: number) =>
	`<path fill="#F3D8A6" opacity=".8" d="M${x} ${y - 24}C${x + 5} ${y - 12} ${x + 16} ${y - 2} ${x + 16} ${y + 10}a16 16 0 0 1 -32 0C${x - 16} ${y - 2} ${x - 5} ${y - 12} ${x} ${y - 24}Z"/>`;
/**
 * The second drop is moved by 75 and 90, half of the 150 x 180 picture, so that copies side by
 * side form evenly staggered rows. Both drops lie wholly inside, so none is cut at an edge.
 */
const drops = drop(40, 50) + drop(115, 140);

/**
 * The lip and the face start at the same height, but the face is 84 high instead of 90, so 6 px of
 * the lip remain below.
 */
const row = (edge: string, lip: string, face: string) =>
	box(0, 0, 106, 96, 23, edge) + box(3, 3, 100, 90, 20, lip) + box(3, 3, 100, 84, 20, face);

/**
 * Here the darker layers show at the top, the reverse of row: the last two boxes both end at 78
 * but start at 4 and 6, so the surface looks sunk in.
 */
const inset = box(0, 0, 80, 80, 20, "#D9B27C") + box(2, 4, 76, 74, 18, "#F3D6A2") + box(2, 6, 76, 72, 17, "#F8DFB1");

/**
 * Built for 448 x 98: the ends run from 3 to 445, and half of their 6 px stroke fills the rest. A
 * slice of 110 at each side holds the notched ends and the corners of the body, so only the middle
 * grows with the text.
 */
function ribbon(dark: string, lip: string, face: string): string {
	// The notched ends come first, so that the body covers their inner edges.
	return (
		`<path d="M27 28 h-24 l16 32 -16 32 h60Z M421 28 h24 l-16 32 16 32 h-60Z" fill="${dark}" stroke="${INK}" stroke-width="6" stroke-linejoin="round"/>` +
		box(29, 6, 390, 82, 22, INK) +
		box(35, 12, 378, 70, 17, lip) +
		box(35, 12, 378, 63, 17, face) +
		box(45, 17, 358, 20, 10, "#fff", 0.28)
	);
}

const strip =
	gradient("strip", "#5A3C78", "#3D2558") + box(0, 0, 160, 64, 20, INK) + box(3, 3, 154, 58, 17, "url(#g-strip)");

/**
 * The shadow ends at 81, the height of the picture, and the lower slice is 36 to take it in.
 */
const banner =
	box(0, 5, 160, 76, 26, INK, 0.3) +
	box(0, 0, 160, 76, 26, INK) +
	box(4, 4, 152, 68, 22, "#5E46A8") +
	box(4, 4, 152, 61, 22, "#7A60CC") +
	box(24, 8, 112, 4, 2, "#fff", 0.4);

/**
 * The white tail is painted last because it has to cover the ink between body and tail, from 94 to
 * 98. The ink tail lies between x 52 and 92 and starts at y 90, so slices of 100 at the left and
 * 40 below keep it whole while the bubble grows.
 */
const bubble =
	`<path fill="${INK}" d="M52 90h40l-22 32q-6 6 -8 -2Z"/>` +
	box(0, 0, 160, 98, 30, INK) +
	box(4, 4, 152, 90, 26, "#fff") +
	`<path fill="#fff" d="M58 88h26l-17 25Z"/>`;

/** Nothing but "!", with the tip at the lower left. */
const smallBubble =
	`<path fill="${INK}" stroke="${INK}" stroke-width="4" stroke-linejoin="round" d="M5 47L8 28L26 36Z"/>` +
	box(0, 0, 46, 42, 17, INK) +
	box(4, 4, 38, 34, 13, "#fff") +
	'<path fill="#fff" d="M8 43L10 30L21 35Z"/>' +
	'<path fill="none" stroke="#F04A5C" stroke-width="6.5" stroke-linecap="round" d="M23 12V21.5M23 30V30.2"/>';

const solid = (fill: string) => picture(8, 8, `<rect width="8" height="8" fill="${fill}"/>`, { bleed: "all" });

/**
 * The rest parameter is a tuple, so a call with fewer or more than four slice numbers doesn't
 * compile.
 */
const sliced = (width: number, height: number, drawing: string, ...slice: [number, number, number, number]) =>
	picture(width, height, drawing, { slice });

/**
 * The rows share one size and slice, so that a row can change its state without moving what lies
 * on it.
 */
export default {
	panel: sliced(210, 176, panel, 48, 48, 48, 48),
	"panel-plain": sliced(120, 104, panelPlain, 34, 34, 38, 34),
	sheet: picture(160, 140, sheet, { slice: [62, 60, 20, 60], bleed: "left right bottom top" }),
	drops: picture(150, 180, drops, { margin: 0 }),
	row: sliced(106, 96, row("#B98D62", "#E9C998", "#FFFBF0"), 26, 26, 26, 26),
	"row-own": sliced(106, 96, row("#C98526", "#F2B544", "#FFE9A0"), 26, 26, 26, 26),
	"row-done": sliced(106, 96, row("#9C8F8A", "#C9BDB2", "#E4DCD0"), 26, 26, 26, 26),
	"row-dusk": sliced(106, 96, row("#8F76BE", "#AE92E2", "#DCC8FF"), 26, 26, 26, 26),
	"row-painted": sliced(106, 96, row("#7A7A7A", "#B4B4B4", "#fff"), 26, 26, 26, 26),
	"row-edge": sliced(106, 96, box(0, 0, 106, 96, 25, "#fff"), 26, 26, 26, 26),
	inset: sliced(80, 80, inset, 24, 24, 24, 24),
	ribbon: sliced(448, 98, ribbon("#B8387A", "#D0447F", "#F4609E"), 0, 110, 0, 110),
	"ribbon-blue": sliced(448, 98, ribbon("#2A5DBE", "#3473D2", "#4C9CF5"), 0, 110, 0, 110),
	"ribbon-gold": sliced(448, 98, ribbon("#C06A1C", "#E08A22", "#FFB838"), 0, 110, 0, 110),
	toast: sliced(160, 64, strip, 24, 28, 24, 28),
	banner: sliced(160, 81, banner, 32, 34, 36, 34),
	bubble: sliced(160, 130, bubble, 36, 44, 40, 100),
	"bubble-small": picture(46, 50, smallBubble),
	shade: picture(8, 8, `<rect width="8" height="8" fill="#24123A" opacity=".72"/>`, { bleed: "all" }),
	white: solid("#fff"),
	"fade-down": picture(
		8,
		128,
		'<linearGradient id="g-fade" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#fff"/><stop offset="1" stop-color="#fff" stop-opacity=".03"/></linearGradient><rect width="8" height="128" fill="url(#g-fade)"/>',
		{ bleed: "all" },
	),
	line: sliced(60, 5, box(0, 0, 60, 3, 1.5, "#E0BE8A") + box(0, 2.5, 60, 2, 1, "#fff", 0.7), 0, 4, 0, 4),
};
