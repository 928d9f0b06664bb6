import { human } from "./bodies/human";
import type { Figure } from "./kit/figure";
import { hair } from "./parts/hair";
import { weapons } from "./parts/weapons";

/** The heroes by key. */
export const heroes: Record<string, Figure> = {
	wick: human({ colors: { hairLine: "#E04A22" }, hair: hair.flame, weapon: weapons.sword }),
};
