/*
 * Makes a round wax medal with a scalloped golden rim. `seal` computes the rim's outline around
 * the middle of the square, and the plain disc is painted over it, leaving the teeth visible.
 */
import { gradient, picture } from "../../../../../drawing/picture";

const SIZE = 116;
const MIDDLE = SIZE / 2;

/** A seal with soft teeth; `reach` is the radius of their tips. */
function seal(teeth: number, reach: number, depth: number): string {
	const at = (angle: number, radius: number) =>
		`${(MIDDLE + radius * Math.sin(angle)).toFixed(1)} ${(MIDDLE - radius * Math.cos(angle)).toFixed(1)}`;
	const step = Math.PI / teeth;
	const waves = Array.from({ length: teeth }, (_, index) => {
		const angle = 2 * index * step;
		// Falls from tip to valley, then climbs to the next tip. For 14, 56, 6 the valleys lie at
		// radius 50.
		return `Q${at(angle + step / 2, reach + 2)} ${at(angle + step, reach - depth)}Q${at(angle + 1.5 * step, reach - depth - 2)} ${at(angle + 2 * step, reach)}`;
	});
	return `M${at(0, reach)}${waves.join("")}Z`;
}

/** Stands behind the number of the pass level. */
const medal = picture(
	SIZE,
	SIZE,
	gradient("wax", "#C79BFF", "#8A5BE8", "#5B36AE") +
		gradient("rim", "#FFE98A", "#FFC62E", "#E8922A") +
		`<g class="ink"><path class="c2" fill="url(#g-rim)" d="${seal(14, 56, 6)}"/></g>` +
		`<circle class="c1" cx="${MIDDLE}" cy="${MIDDLE}" r="40" fill="url(#g-wax)"/>`,
);

export default { medal };
