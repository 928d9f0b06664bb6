/** Heights in design pixels, from the foot of the screen. What lies below the battle keeps its size on every screen. */
export const MENU_HEIGHT = 122;
/** The upper edge of the stat panel, on which the skills stand. */
export const PANEL_HEIGHT = 666;
