/*
 * Draws the frames that hold portraits and things, and exports them as one map from picture name
 * to drawing. A quality from 1 to 7 picks its colours from QUALITIES at index quality - 1; card
 * adds ornaments to its frame, while cell leaves them out. Shapes are joined from back to front,
 * so a later one covers an earlier one. The radial gradient from window has to be part of each
 * drawing that fills a box with g-window.
 */
import { INK, QUALITIES } from "../../../../../drawing/colors";
import { ICONS } from "../../../../../drawing/icons";
import { rays, sparkle } from "../../../../../drawing/lights";
import { box, gradient, picture } from "../../../../../drawing/picture";

const dot = (x: number, y: number, fill: string) =>
	`<circle cx="${x}" cy="${y}" r="7" fill="${INK}"/><circle cx="${x}" cy="${y}" r="4.5" fill="${fill}"/>`;

/**
 * Centred on x 78, the middle of the 156 wide card, with its tip at y -10, above the frame.
 */
const DIAMOND = '<g class="ink"><path class="c1" d="M61 4l17 -14 17 14 -17 14Z" fill="#FFE27A"/></g>';
const CROWN =
	'<g class="ink"><path class="c1" fill="#FFE08A" d="M48 14q-6 -13 -6 -26q9 8 18 8q10 -6 18 -19q8 13 18 19q9 0 18 -8q0 13 -6 26q-30 7 -60 0Z"/></g><circle cx="78" cy="1" r="6" fill="#1FA67C"/>';
/**
 * At .78 the 64 px icon is about 50 wide, so a shift of 53 puts its middle at 78 too.
 */
const FLAME = `<g transform="translate(53 -25) scale(.78)" class="ink">${ICONS.flame}</g>`;

/** What tells a quality apart without its colour: studs, then a jewel, a crown, a flame. */
function ornament(quality: number, light: string): string {
	const sparkles = sparkle(130, 38, 0.55) + sparkle(24, 138, 0.42) + sparkle(134, 116, 0.32);
	const corners = dot(13, 13, light) + dot(143, 13, light);
	// Qualities 3 and 4 get the same studs; besides the colour, only the rays that card adds from
	// 4 upwards tell them apart.
	return ["", dot(78, 7, light), corners, corners, corners + DIAMOND, CROWN + sparkles, FLAME + sparkles][quality - 1];
}

const window = (light: string, dark: string) =>
	`<radialGradient id="g-window" cy=".42" r=".65"><stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></radialGradient>`;

/** A frame for a portrait of 132 x 150, with room for a name below. */
function card(quality: number): string {
	// A quality outside 1 to 7 has no entry, and taking it apart throws.
	const {
		frame,
		window: [light, dark],
	} = QUALITIES[quality - 1];
	// Frames have two colours, but quality 7 has four, so the darkest is found by length and not
	// by a fixed index.
	const lip = frame[frame.length - 1];
	// The order matters: the glow from quality 5 upwards lies under the ink, and the rays follow
	// the window, clipped to its 132 x 149 area so that they don't run over the frame. The lip is
	// the face's box moved down by 4, which leaves a 4 px edge below.
	const drawing = [
		gradient("frame", ...frame),
		window(light, dark),
		'<clipPath id="g-inside"><rect x="12" y="13" width="132" height="149" rx="11"/></clipPath>',
		quality > 4 ? box(-5, -5, 166, 217, 26, frame[0], 0.45) : "",
		box(0, 0, 156, 207, 21, INK),
		box(4, 8, 148, 196, 18, lip),
		box(4, 4, 148, 196, 18, "url(#g-frame)"),
		box(11, 11, 134, 152, 12, lip),
		box(12, 13, 132, 149, 11, "url(#g-window)"),
		quality > 3 ? `<g clip-path="url(#g-inside)">${rays(78, 86, 150, 10, 0.35)}</g>` : "",
		box(18, 7, 120, 3, 1.5, "#fff", 0.75),
		ornament(quality, light),
	];
	// The crown reaches up to about y -23 and the glow to -5, so the margin has to stay larger
	// than whatever ornament draws outside the card.
	return picture(156, 207, drawing.join(""), { margin: 40, page: "cells" });
}

/** A square frame for one thing. */
function cell(quality: number): string {
	const {
		frame,
		window: [light, dark],
	} = QUALITIES[quality - 1];
	// The face is 84 high on a lip of 88, which leaves 4 px below. The window starts 2 px lower
	// than the box behind it and ends with it, so a dark line remains along its top.
	const drawing = [
		gradient("frame", ...frame),
		window(light, dark),
		box(0, 0, 96, 96, 20, INK),
		box(4, 4, 88, 88, 16, frame[frame.length - 1]),
		box(4, 4, 88, 84, 16, "url(#g-frame)"),
		box(10, 10, 76, 74, 11, frame[frame.length - 1]),
		box(10, 12, 76, 72, 11, "url(#g-window)"),
		box(16, 6.5, 64, 2.5, 1.2, "#fff", 0.75),
	];
	return picture(96, 96, drawing.join(""), { slice: [26, 26, 26, 26], page: "cells" });
}

const tile = (light: string, dark: string, edge = dark) =>
	picture(
		76,
		76,
		window(light, dark) +
			box(0, 0, 76, 76, 20, INK) +
			box(4, 4, 68, 68, 16, edge) +
			box(8, 8, 60, 60, 12, "url(#g-window)") +
			box(14, 10, 48, 5, 2.5, "#fff", 0.5),
		{ slice: [24, 24, 24, 24], page: "cells" },
	);

/**
 * Has no slice, unlike tile, because a mark in the middle would be distorted when the middle is
 * stretched.
 */
const dark = (light: string, shade: string, mark = "") =>
	picture(
		84,
		84,
		window(light, shade) +
			box(0, 0, 84, 84, 24, INK) +
			box(4, 4, 76, 76, 20, shade) +
			box(8, 8, 68, 68, 16, "url(#g-window)") +
			box(14, 10, 56, 5, 2.5, "#fff", 0.45) +
			mark,
	);

/**
 * Has the size and slice of cell, so that one can replace the other without a shift.
 */
const empty = picture(
	96,
	96,
	box(0, 0, 96, 96, 20, "#D9B27C") +
		box(3, 5, 90, 88, 17, "#F6DDAE") +
		'<rect x="14" y="15" width="68" height="68" rx="12" fill="none" stroke="#D9B27C" stroke-width="4" stroke-dasharray="11 8"/>',
	{ slice: [26, 26, 26, 26], page: "cells" },
);

/**
 * With evenodd the inner outline of each path is a hole, so what lies behind stays visible. The
 * ink is 13 wide and the gold covers 4 to 9.5 of it, which leaves ink lines of 4 and 3.5.
 */
const avatar = picture(
	92,
	92,
	gradient("avatar", "#FFE06A", "#FFAE2E") +
		`<path fill="${INK}" fill-rule="evenodd" d="M24 0H68Q92 0 92 24V68Q92 92 68 92H24Q0 92 0 68V24Q0 0 24 0ZM26 13Q13 13 13 26V66Q13 79 26 79H66Q79 79 79 66V26Q79 13 66 13Z"/>` +
		'<path fill="url(#g-avatar)" fill-rule="evenodd" d="M24 4H68Q88 4 88 24V68Q88 88 68 88H24Q4 88 4 68V24Q4 4 24 4ZM26 9.5Q9.5 9.5 9.5 26V66Q9.5 82.5 26 82.5H66Q82.5 82.5 82.5 66V26Q82.5 9.5 66 9.5Z"/>',
);

/** Dims a cell or a card; paint it. */
const veil = picture(60, 60, box(0, 0, 60, 60, 19, "#fff"), { slice: [24, 24, 24, 24], page: "cells" });

/**
 * Has to agree with the length of QUALITIES: an 8 without an eighth entry would make card throw
 * while the module loads.
 */
const ALL = [1, 2, 3, 4, 5, 6, 7];

export default {
	...Object.fromEntries(ALL.map((quality) => [`card-${quality}`, card(quality)])),
	...Object.fromEntries(ALL.map((quality) => [`cell-${quality}`, cell(quality)])),
	"cell-empty": empty,
	"cell-dark": dark("#8A6CE0", "#46318F"),
	"cell-locked": dark("#A9AFC9", "#7C83A6", `<g transform="translate(22 20) scale(.62)" class="ink">${ICONS.lock}</g>`),
	"cell-peach": tile("#FFF3E6", "#FFBFA0"),
	"cell-pink": tile("#FFF0F4", "#FFB0C4"),
	"cell-blue": tile("#EEF8FF", "#A6D2FF"),
	"cell-gold": tile("#FFF9DE", "#FFD98A"),
	avatar,
	veil,
};
