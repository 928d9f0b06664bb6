/** How fast the fight runs: 2 while double speed lasts, else 1. Read it at each use, it changes at any time. */
export const battleSpeed = { factor: 1 };
