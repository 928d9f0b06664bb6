import { ICONS } from "./icons";
import { boxOf } from "./measure";
import { picture } from "./picture";
import { THINGS } from "./things";
import { at, plus, spark } from "./things/marks";

/** The small things of the art guide, and everything else that has been drawn for this world. */
type Thing = keyof typeof ICONS | keyof typeof THINGS;

const partsOf = (name: Thing): readonly string[] =>
	name in ICONS ? [ICONS[name as keyof typeof ICONS]] : THINGS[name as keyof typeof THINGS];

const inked = (parts: readonly string[]) => parts.map((part) => `<g class="ink">${part}</g>`).join("");

const SIDE = 64;

/** All icons are equally large: what reaches beyond their square is moved back, and made smaller where it must be. */
function fitted(parts: readonly string[]): string {
	const { x, y, width, height } = boxOf(parts.join(""));
	const size = Math.min(1, SIDE / Math.max(width, height));
	const inside = (start: number, length: number) =>
		Math.max(0, Math.min(start * size, SIDE - length * size)) - start * size;
	return at(inside(x, width), inside(y, height), inked(parts), size);
}

/** An icon from parts that are drawn one over the other, each with a line of its own. */
export const emblem = (...parts: readonly string[]): string => picture(SIDE, SIDE, fitted(parts));

/** What tells relatives apart, in the lower right corner. */
const SIGNS = { ...ICONS, plus: at(32, 32, plus, 1.5), spark: at(32, 32, spark(), 1.5) };

export function thing(name: Thing, sign?: keyof typeof SIGNS): string {
	const corner = sign ? inked([at(32, 32, SIGNS[sign], 0.53)]) : "";
	return picture(SIDE, SIDE, fitted(partsOf(name)) + corner);
}

/** The same as a part of a larger picture, where it is `size` wide; x and y are its upper left corner. */
export function placed(name: Thing, x: number, y: number, size: number, angle = 0): string {
	return at(x + size / 2, y + size / 2, at(-SIDE / 2, -SIDE / 2, fitted(partsOf(name))), size / SIDE, angle);
}
