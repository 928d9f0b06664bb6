/** Pixels of a picture for each design pixel. */
export const RESOLUTION = 2;
