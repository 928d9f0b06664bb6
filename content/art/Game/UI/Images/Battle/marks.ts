import { picture } from "../../../../../drawing/picture";
import { star } from "../../../../../rigs/kit/shapes";

const jag = (size: number, fill: string) => `<path fill="${fill}" d="${star(0, 0, 36 * size, 23 * size, 11, 0.1)}"/>`;

export default {
	/** Behind the number of a critical hit. */
	burst: picture(
		104,
		72,
		`<g transform="translate(52 36) scale(1.42 1)">${jag(1, "#FFB52E")}${jag(0.8, "#FFE873")}</g>`,
	),
};
