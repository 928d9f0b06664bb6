import { ARMOUR } from "./armour";
import { BOXES } from "./boxes";
import { CARDS } from "./cards";
import { FURNITURE } from "./furniture";
import { PARADE } from "./parade";
import { POWERS } from "./powers";
import { RELICS, ROOMS } from "./relics";
import { RINGS } from "./rings";
import { SKILLS } from "./skills";
import { STUDIES } from "./studies";
import { TOYS } from "./toys";
import { TREASURES } from "./treasures";
import { WALLET } from "./wallet";
import { WEAPONS } from "./weapons";

/** Things of this world, 64 by 64; each entry of theirs is a part with an ink line of its own. */
export const THINGS = {
	...ARMOUR,
	...BOXES,
	...CARDS,
	...FURNITURE,
	...PARADE,
	...POWERS,
	...RELICS,
	...RINGS,
	...ROOMS,
	...SKILLS,
	...STUDIES,
	...TOYS,
	...TREASURES,
	...WALLET,
	...WEAPONS,
};
