import type { Tables } from "../../src/tables";
import { treasures } from "../world";
import { eachLevel } from "./curves/curve";
import treasure from "./treasure";
import { priceOf } from "./treasureCost";

/**
 * The second level costs a third of the treasure itself, and each further one so much more than the last. Modest pieces
 * have few levels, so their prices rise faster: each is worth saving for.
 */
const first = 0.33;
const growth = [1.85, 1.45, 1.45, 1.2];

export default Object.fromEntries(
	treasures.map(({ id }, index) => [
		id,
		eachLevel(1, treasure[id].maxLevel - 1, (level) => ({
			cost: priceOf(index, first * growth[index % 4] ** (level - 1)),
		})),
	]),
) satisfies Tables["treasureLevel"];
