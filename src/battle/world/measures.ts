import { view } from "../../engine";

/** What the camera shows from left to right. */
export const VIEW_WIDTH = 750;
/** The height at which the world meets the foot of the screen, far below the panel that hides it. */
export const SCREEN_FOOT = -812;

/** The upper edge of what lies below the fight, on which the skills stand. Long screens have a higher one: see `LowerHalf`. */
export const PANEL_HEIGHT = 666;

/** The menu at the foot of the screen. */
export const MENU_HEIGHT = 122;

/** What long screens have to spare is shared between the sky and what lies below the fight. */
const SHARE_BELOW = 0.42;
const MOST_BELOW = 210;
/** What low ones lack, the panel gives: up to a row of its list. The sky gives the rest. */
const LEAST_BELOW = -120;

/** How much higher than on an ordinary screen everything below the fight is; on low ones that is below 0. */
export function spareBelow(): number {
	const spare = view.visibleSize.height - view.designSize.height;
	return spare < 0 ? Math.max(LEAST_BELOW, spare) : Math.min(SHARE_BELOW * spare, MOST_BELOW);
}

/** How high what lies below the fight is on this screen. */
export function panelHeight(): number {
	return PANEL_HEIGHT + spareBelow();
}

/** How high the hero's head is above the foot of an ordinary screen. */
const HEAD_HEIGHT = 920;

/** How far below the upper edge of the screen the hero's head is. Low screens have hardly any sky above it. */
export function headFromTop(): number {
	return view.visibleSize.height - HEAD_HEIGHT - spareBelow();
}
