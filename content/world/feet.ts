/**
 * Where the pictures of a place end below, from the top of a screen of the usual height. The ground goes on behind the round
 * corners of the panel, which begins at 668.
 */
export const FEET = { sky: 640, far: 446, mid: 522, ground: 740 };
