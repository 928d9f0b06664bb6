import { bosses } from "../bosses";
import type { Figure } from "../kit/figure";
import { balls } from "./balls";
import { beastlings } from "./beasts";
import { caps } from "./caps";
import { drops } from "./drops";
import { flyers } from "./flyers";
import { folk } from "./folk";

/** The enemies by key. */
export const enemies: Record<string, Figure> = {
	...drops,
	...caps,
	...balls,
	...flyers,
	...folk,
	...beastlings,
	...bosses,
};
