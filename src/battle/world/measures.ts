/** What the camera shows from left to right. */
export const VIEW_WIDTH = 750;
/** The height at which the world meets the foot of the screen, far below the panel that hides it. */
export const SCREEN_FOOT = -812;
