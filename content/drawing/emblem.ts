import { ICONS } from "./icons";
import { picture } from "./picture";
import { THINGS } from "./things";
import { at, plus, spark } from "./things/marks";

/** The small things of the art guide, and everything else that has been drawn for this world. */
type Thing = keyof typeof ICONS | keyof typeof THINGS;

const partsOf = (name: Thing): readonly string[] =>
	name in ICONS ? [ICONS[name as keyof typeof ICONS]] : THINGS[name as keyof typeof THINGS];

const inked = (parts: readonly string[]) => parts.map((part) => `<g class="ink">${part}</g>`).join("");

/** An icon of 64 by 64 from parts that are drawn one over the other, each with a line of its own. */
export const emblem = (...parts: readonly string[]): string => picture(64, 64, inked(parts));

/** What tells relatives apart, in the lower right corner. */
const SIGNS = { ...ICONS, plus: at(32, 32, plus, 1.5), spark: at(32, 32, spark(), 1.5) };

export function thing(name: Thing, sign?: keyof typeof SIGNS): string {
	return emblem(...partsOf(name), ...(sign ? [`<g transform="translate(32 32) scale(.53)">${SIGNS[sign]}</g>`] : []));
}

/** The same as a part of a larger picture, where it is `size` wide; x and y are its upper left corner. */
export function placed(name: Thing, x: number, y: number, size: number, angle = 0): string {
	return at(
		x + size / 2,
		y + size / 2,
		`<g transform="translate(-32 -32)">${inked(partsOf(name))}</g>`,
		size / 64,
		angle,
	);
}
