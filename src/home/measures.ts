/** Height of the menu at the foot of the screen. */
export const MENU_HEIGHT = 122;
