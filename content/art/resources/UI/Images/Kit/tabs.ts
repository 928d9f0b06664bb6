/*
 * Draws the controls for choosing and switching, along with badges and marks, and exports them as
 * one map from picture name to drawing. States of one control, such as tab and tab-on or the two
 * toggles, share size and slice, so that swapping them moves nothing. Colours come partly from
 * BUTTONS, whose entries hold upper face, lower face and lip in that order, and partly from values
 * written out here.
 */
import { BUTTONS, INK } from "../../../../../drawing/colors";
import { box, gradient, picture } from "../../../../../drawing/picture";

type Slice = readonly [number, number, number, number];
const sliced = (width: number, height: number, drawing: string, slice: Slice) =>
	picture(width, height, drawing, { slice });

/** The one that is on is open below, where it joins the panel; `foot` is the line below the others. */
function tab(edge: string, top: string, bottom: string, { shine, foot = 0 }: { shine: number; foot?: number }): string {
	// The outline has round upper corners and a straight lower edge at end. With an inset of 4 it
	// runs from x 4 to 116, inside the edge of 0 to 120.
	const shape = (inset: number, end = 70) =>
		`M${inset} ${end}V${24 + inset / 2}Q${inset} ${inset} ${24 + inset / 2} ${inset}H${96 - inset / 2}Q${120 - inset} ${inset} ${120 - inset} ${24 + inset / 2}V${end}Z`;
	// A foot of 4 ends the face at 66, so 4 px of the edge colour remain as a line; with 0 the
	// face reaches 70 and no line closes it.
	return (
		gradient("tab", top, bottom) +
		`<path fill="${edge}" d="${shape(0)}"/><path fill="url(#g-tab)" d="${shape(4, 70 - foot)}"/>` +
		box(22, 8, 76, 4, 2, "#fff", shine)
	);
}

const segment = box(0, 0, 90, 50, 25, "#A97F52") + box(2, 3, 86, 46, 23, "#C9A070");
/**
 * Called at once, so that the names taken from BUTTONS stay local. The face is 4 px shorter than
 * the lip.
 */
const segmentOn = (() => {
	const [top, bottom, lip] = BUTTONS.purple;
	return (
		gradient("on", top, bottom) +
		box(0, 0, 90, 50, 25, INK) +
		box(4, 4, 82, 42, 21, lip) +
		box(4, 4, 82, 38, 19, "url(#g-on)") +
		box(18, 8, 54, 10, 5, "#fff", 0.3)
	);
})();

/**
 * The knob is 44 wide: at 2 it ends at 46 and at 46 it ends at 90, so both states leave 2 px of
 * the 92 free. The groove's fills repeat the middle entries of BUTTONS.green and BUTTONS.grey and
 * have to be changed along with them.
 */
function toggle(isOn: boolean): string {
	const [top, , lip] = isOn ? BUTTONS.green : BUTTONS.grey;
	const x = isOn ? 46 : 2;
	return (
		box(0, 2, 92, 44, 22, INK) +
		box(4, 6, 84, 36, 18, lip) +
		box(4, 10, 84, 32, 16, isOn ? "#4FC23A" : "#AEB4CE") +
		box(x, 0, 44, 48, 22, INK) +
		box(x + 4, 4, 36, 40, 18, isOn ? "#E6D5B4" : "#C9C3D2") +
		box(x + 4, 4, 36, 35, 17.5, "#FFFBF0") +
		box(x + 13, 14, 18, 15, 7.5, top)
	);
}

const tick = '<path class="c1" fill="#6BE25A" d="M5 27L14 18L24 28L43 5L53 14L26 46Q23 49 20 46Z"/>';

/**
 * Reads entries 1 and 2, so it needs all three colours of a button; the type accepts a shorter
 * list, which would give an undefined fill.
 */
const disc = (color: readonly string[]) =>
	box(0, 0, 40, 40, 20, INK) + box(4, 4, 32, 32, 16, color[2]) + box(4, 4, 32, 29, 14.5, color[1]);

/**
 * The ink and the light strip end at y 14, within the upper slice of 16, so they keep their
 * thickness when the bar grows.
 */
const navBar = `${box(0, 0, 60, 122, 0, "#5E46A8")}<path fill="${INK}" d="M0 0h60v6H0Z"/><path fill="#7A60CC" d="M0 6h60v8H0Z"/>`;

/**
 * Both outlines run down to 140, the lower edge of the picture, so no ink closes the shape below.
 */
const navOn =
	gradient("nav", "#FFDC5C", "#FFAE2E") +
	`<path fill="${INK}" d="M0 140V24Q0 0 24 0H124Q148 0 148 24V140Z"/>` +
	`<path fill="url(#g-nav)" d="M5 140V25Q5 5 25 5H123Q143 5 143 25V140Z"/>` +
	box(22, 9, 104, 5, 2.5, "#fff", 0.7);

/**
 * Slices of 14 above and below leave 2 px of the 30 to stretch, so it can grow in height as well
 * as in width.
 */
const tag = box(0, 0, 60, 30, 15, "#fff");

/**
 * A badge-wide keeps 20 px at each end, more than its radius of 18, and stretches only the 10 px
 * between them.
 */
export default {
	tab: sliced(120, 70, tab("#3B1F4A", "#B9A2E8", "#8E74CE", { shine: 0.35, foot: 4 }), [30, 34, 20, 34]),
	"tab-on": sliced(120, 70, tab("#3B1F4A", "#FFF6E0", "#FFEFD2", { shine: 0.9 }), [30, 34, 20, 34]),
	segment: sliced(90, 50, segment, [0, 28, 0, 28]),
	"segment-on": sliced(90, 50, segmentOn, [0, 28, 0, 28]),
	"toggle-off": picture(92, 48, toggle(false)),
	"toggle-on": picture(92, 48, toggle(true)),
	check: picture(58, 52, `<g class="ink">${tick}</g>`),
	"nav-bar": picture(60, 122, navBar, { slice: [16, 4, 8, 4], bleed: "all" }),
	"nav-on": picture(148, 140, navOn, { slice: [30, 30, 8, 30], bleed: "all" }),
	"nav-line": picture(4, 96, box(0, 0, 2, 96, 1, "#4A3590") + box(2, 0, 2, 96, 1, "#7A60CC"), { bleed: "all" }),
	badge: picture(
		36,
		36,
		box(0, 0, 36, 36, 18, INK) + box(4, 4, 28, 28, 14, "#F04A5C") + box(10, 7, 16, 6, 3, "#fff", 0.4),
	),
	"badge-wide": sliced(
		50,
		36,
		box(0, 0, 50, 36, 18, INK) + box(4, 4, 42, 28, 14, "#F04A5C") + box(10, 7, 30, 6, 3, "#fff", 0.4),
		[0, 20, 0, 20],
	),
	tag: sliced(60, 30, tag, [14, 16, 14, 16]),
	done: picture(
		40,
		40,
		`${disc(BUTTONS.green)}<path d="M12 20l6 6 11 -12" fill="none" stroke="#fff" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round"/>`,
	),
	ring: sliced(
		80,
		80,
		'<rect x="3" y="3" width="74" height="74" rx="20" fill="none" stroke="#fff" stroke-width="6"/>',
		[26, 26, 26, 26],
	),
};
