/*
 * Draws a single arrow that points upwards, and turns it by 180 degrees about the centre of its
 * field for the falling value.
 */
import { picture } from "../../../../../../drawing/picture";

const arrow = (fill: string, turn: number) =>
	picture(
		64,
		64,
		`<g class="ink"><path class="c1" fill="${fill}" transform="rotate(${turn} 32 32)" d="M32 7L57 34H43V56H21V34H7Z"/></g>`,
	);

/** A value has risen or fallen. */
export default { icon_arrow_up: arrow("#4FC23A", 0), icon_arrow_down: arrow("#F04A5C", 180) };
