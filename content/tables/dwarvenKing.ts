import type { DwarvenKingRow, Pair, Tables } from "../../src/tables";
import { bossAttack, bossHealth, levelCount } from "./curves/campaign";
import { amount, eachLevel } from "./curves/curve";

const levels = 30;
/** Campaign level of the players for whom the king's second level is within reach. */
const first = 40;
const madeFor = (level: number) => first + ((level - 2) * (levelCount - first)) / (levels - 2);

/** Cards for the fight: more and better ones the angrier he got. */
function cards(level: number): readonly Pair[] {
	const quality = Math.min(6, 1 + Math.floor(level / 5));
	const many = 3 + (level % 5);
	return quality === 1 ? [`1|${many}`] : [`${quality - 1}|${many + 4}`, `${quality}|${Math.ceil(many / 2)}`];
}

/**
 * Nobody fells Grumble. He counts the blows, and every so often he takes the player seriously and hits harder: a level is
 * reached by the damage of one fight.
 */
export default eachLevel(
	1,
	levels,
	(level): DwarvenKingRow => ({
		id: level,
		hp: level === 1 ? "0" : amount(bossHealth(madeFor(level))),
		atkMulit: amount(bossAttack(madeFor(level)) / 10),
		reward: cards(level),
		tailt: 25 + 5 * level,
	}),
) satisfies Tables["dwarvenKing"];
