import { MAX_QUALITY, QUALITY_COLOR } from "../../core";
import type { Label } from "../../engine";
import { INK, PALE_LINE } from "../kit/colors";

/** Writes a heading in the colour of a quality. */
export function paintQuality(label: Label, quality: number): void {
	label.node.color = `#${QUALITY_COLOR[quality]}`;
	label.outline = quality === MAX_QUALITY ? PALE_LINE : INK; // the highest is dark red
}
