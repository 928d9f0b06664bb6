/*
 * Paints a cabinet of six velvet compartments in two columns and three rows. `VELVETS` decides how
 * many there are, and `compartment` works out each place from its index. Body and gable come
 * first, then the compartments, and the foot board last. The beam of light uses a gradient that
 * the `cabinet` list defines once for all of them.
 */
import { INK } from "../../../../../drawing/colors";
import { placed } from "../../../../../drawing/emblem";
import { box, gradient, picture } from "../../../../../drawing/picture";
import { flat, large, oval, small } from "../../../../../rigs/kit/shapes";

const WIDTH = 640;
const HEIGHT = 690;
const CASE = { width: 292, height: 186 };

/** Velvet behind each kind of treasure, above and below. */
const VELVETS: readonly (readonly [string, string])[] = [
	["#D65A78", "#8E2E56"],
	["#E0964A", "#9A5426"],
	["#8A6AE0", "#4E3A9A"],
	["#3F8FC8", "#24588E"],
	["#4FAE7A", "#286A56"],
	["#8C94B8", "#545C86"],
];

/** A compartment with its own light from above, and a ledge to stand on. */
function compartment(index: number): string {
	// Even indexes go left, odd ones right. Index 5 gets x = 328 and y = 472, ending at 620 and
	// 658: as far from the right side as index 0 is from the left, and exactly where the foot
	// board begins. A fourth row would not fit.
	const x = 20 + (index % 2) * (CASE.width + 16);
	const y = 72 + Math.floor(index / 2) * (CASE.height + 14);
	const [light, dark] = VELVETS[index]!;
	const middle = x + CASE.width / 2;
	// The index is part of the gradient's name because the six share one picture, where equal ids
	// would clash.
	return (
		gradient(`velvet${index}`, light, dark) +
		box(x, y, CASE.width, CASE.height, 14, INK) +
		box(x + 5, y + 5, CASE.width - 10, CASE.height - 10, 10, `url(#g-velvet${index})`) +
		`<path fill="url(#g-light)" d="M${middle - 34} ${y + 5}H${middle + 34}L${middle + 118} ${y + CASE.height - 30}H${middle - 118}Z"/>` +
		flat("#FFF6D8", oval(middle, y + 7, 26, 6)) +
		flat(INK, `M${x + 5} ${y + CASE.height - 34}h${CASE.width - 10}v5h${10 - CASE.width}Z`, 0.35) +
		`<g class="ink">${small("#C98A52", `M${x + 14} ${y + CASE.height - 30}h${CASE.width - 28}v14h${28 - CASE.width}Z`)}</g>`
	);
}

/** A cabinet with a compartment for each kind of treasure; their places are in the middles, above the ledges. */
const cabinet = [
	'<linearGradient id="g-light" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#FFF3C0" stop-opacity=".75"/><stop offset="1" stop-color="#FFF3C0" stop-opacity="0"/></linearGradient>',
	`<g class="ink2">${large("#A8643C", `M8 56H${WIDTH - 8}V${HEIGHT - 26}H8Z`)}</g>`,
	`<g class="ink2">${large("#C98250", `M0 62Q14 30 70 40Q160 54 ${WIDTH / 2 - 70} 18Q${WIDTH / 2} -16 ${WIDTH / 2 + 70} 18Q${WIDTH - 160} 54 ${WIDTH - 70} 40Q${WIDTH - 14} 30 ${WIDTH} 62Z`)}</g>`,
	placed("gem", WIDTH / 2 - 24, 6, 48),
	...VELVETS.map((_, index) => compartment(index)),
	`<g class="ink2">${large("#C98250", `M0 ${HEIGHT - 32}H${WIDTH}V${HEIGHT - 6}H0Z`)}</g>`,
];

export default { cabinet: picture(WIDTH, HEIGHT, cabinet.join(""), { margin: 20 }) };
