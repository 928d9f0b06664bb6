import { MAX_QUALITY, QUALITY_COLOR } from "../../core";
import type { Label } from "../../engine";
import { INK, PALE_LINE } from "../kit/colors";

/** The lines around names in colours that can't be read within the plum one: the highest quality is dark red. */
export const QUALITY_LINES: Readonly<Record<string, string>> = { [`#${QUALITY_COLOR[MAX_QUALITY]}`]: PALE_LINE };

/** Writes a heading in the colour of a quality. */
export function paintQuality(label: Label, quality: number): void {
	const color = `#${QUALITY_COLOR[quality]}`;
	label.node.color = color;
	label.outline = QUALITY_LINES[color] ?? INK;
}
