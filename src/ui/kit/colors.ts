/** The line around everything that can be held or pressed, and the shadow of texts on colour. */
export const INK = "#3B1F4A";
/** The line around plain red letters, which nobody could read within the plum one. */
export const PALE_LINE = "#FFF3D6";
/** Sentences on cream ground. */
export const TEXT = "#4A2C5E";
/** Side remarks on cream ground. */
export const MUTED = "#8A6B78";
/** Values that have grown. */
export const GAIN = "#1F732D";
/** The ring around the one that is chosen on cream ground. */
export const CHOSEN = "#F4609E";
export const WHITE = "#FFFFFF";
/** Darkens the strip of toasts, whose texts are pure red, orange and green. */
export const TOAST_GROUND = "#8D80A8";
