import type { Figure } from "../kit/figure";
import { fair } from "./fair";
import { mountain } from "./mountain";
import { road } from "./road";
import { wild } from "./wild";

/** Those who have a name and a whole wave for themselves. */
export const bosses: Record<string, Figure> = { ...road, ...mountain, ...fair, ...wild };
