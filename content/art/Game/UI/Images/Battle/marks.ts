/*
 * Layers three stars of shrinking size into one burst, the smaller over the larger.
 */
import { picture } from "../../../../../drawing/picture";
import { star } from "../../../../../rigs/kit/shapes";

/**
 * Both radii shrink around the fixed middle 22,22.
 */
const jag = (size: number, fill: string) => `<path fill="${fill}" d="${star(22, 22, 21 * size, 9.5 * size, 8, 0.1)}"/>`;

export default {
	/** Beside the number of a critical hit. */
	burst: picture(44, 44, `${jag(1, "#F0652E")}${jag(0.8, "#FFD23E")}${jag(0.42, "#FFFFFF")}`),
};
