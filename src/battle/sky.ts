import { view } from "../engine";

/** Lower screens have hardly any sky: there the buttons make room for the fight. */
const LOW = 1200;

/** What lies on the sky, from the upper edge of the screen: the level's name, and at both sides the buttons. */
export const TITLE_FOOT = 184;
export const SIDE = { top: 150, width: 184, foot: 340 };
/** A fifth button at the right stands below the others, in the corner. */
export const FIFTH = { width: 92, foot: 425 };
/**
 * On low screens all buttons stand in one row, smaller and below the level's name: up to four from the left edge on, and up to
 * five from the right. Between them there is sky above the hero's head.
 */
export const LOW_SIDE = { top: 188, scale: 0.78, foot: 268, left: 294, right: 360 };

export function isSkyLow(): boolean {
	return view.visibleSize.height < LOW;
}
