import { QUALITY_COLOR } from "../../core";

/** Rings begin one quality higher than everything else, so they have the colour, and the frame, of the quality below. */
export function ringColor(quality: number): string {
	return `#${QUALITY_COLOR[quality - 1]}`;
}
