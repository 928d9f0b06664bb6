/*
 * Draws two paper lanterns, each with a chest below, that differ only in colours and emblem. A
 * single function holds the whole drawing and the export calls it once for coins and once for
 * diamonds.
 */
import { ICONS } from "../../../../../drawing/icons";
import { sparkle } from "../../../../../drawing/lights";
import { glow, gradient, picture } from "../../../../../drawing/picture";

/**
 * The paper's gradient runs through these three tones; dark also colours the rim and the folds.
 */
interface Paper {
	light: string;
	middle: string;
	dark: string;
}

/** A paper lantern that has carried off a chest. */
function flyer({ light, middle, dark }: Paper, emblem: string): string {
	// The cords come first, so that the lantern's rim covers their upper ends. The emblem's field
	// of 64 shrinks to 48 and begins at x 41, which centres it at 65, half of the width.
	return picture(
		130,
		190,
		[
			gradient("paper", light, middle, dark),
			glow("flame", [0, "#FFF6C8", 1], [0.5, "#FFE27A", 0.6], [1, "#FFE27A", 0]),
			'<path fill="none" stroke="#3B1F4A" stroke-width="4" d="M42 104L34 142M88 104L96 142"/>',
			'<g class="ink"><path class="c2" fill="url(#g-paper)" d="M65 4C104 4 122 30 116 58C112 80 98 92 92 106H38C32 92 18 80 14 58C8 30 26 4 65 4Z"/>',
			`<path class="c1" fill="${dark}" d="M36 100H94V110Q94 115 89 115H41Q36 115 36 110Z"/></g>`,
			`<path fill="${dark}" opacity=".28" d="M44 8C30 34 32 74 46 100H40C22 74 18 34 44 8ZM86 8C100 34 98 74 84 100H90C108 74 112 34 86 8Z"/>`,
			'<circle cx="65" cy="88" r="34" fill="url(#g-flame)"/>',
			`<g transform="translate(41 28) scale(.75)"><g class="ink">${emblem}</g></g>`,
			`<g class="ink"><g transform="translate(27 128) scale(1.18 .95)">${ICONS.chest}</g></g>`,
			sparkle(112, 122, 0.45) + sparkle(20, 118, 0.35),
		].join(""),
	);
}

/**
 * Emblems keep to a field of 64 by 64 and bring no ink group, since flyer wraps them in one.
 */
const coin =
	'<circle class="c1" cx="32" cy="32" r="28" fill="#FFC62E"/><circle cx="32" cy="32" r="19" fill="#F09A1E"/><circle cx="33" cy="33" r="17" fill="#FFD95A"/>' +
	'<path fill="#F09A1E" d="M32 19q11 13 8 20q-3 7 -9 7q-9 -1 -9 -9q0 -7 10 -18Z"/>';
const diamond =
	'<path class="c1" fill="#5BD7FF" d="M16 10H48L62 28L32 58L2 28Z"/><path fill="#B8F3FF" d="M16 10L24 28H2ZM38 10L44 28H20Z"/><path fill="#2E9DF0" d="M24 28H44L32 58Z"/>';

/** What floats over the battle from time to time. */
export default {
	"flyer-coins": flyer({ light: "#FFF0B0", middle: "#FFB848", dark: "#E8702A" }, coin),
	"flyer-diamonds": flyer({ light: "#D8F4FF", middle: "#7CB4FF", dark: "#5B5BE8" }, diamond),
};
