/** Heights in design pixels, from the foot of the screen. */
export const MENU_HEIGHT = 122;
/** The upper edge of the stat panel, on which the skills stand. Long screens have a higher one: see `LowerHalf`. */
export const PANEL_HEIGHT = 666;
