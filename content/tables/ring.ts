import { SKILL_FIRE_TYPE } from "../../src/core";
import type { RingRow, Tables } from "../../src/tables";
import { nameId, type RingEntry, rings } from "../world";
import { rounded } from "./curves/curve";
import skills from "./skill";

/** A ring strengthens its skill by this many percent, and by so many more with each level of the ring. */
const base = 20;
const growth = 2;

function row(ring: RingEntry): RingRow {
	// The game adds a ring's figure to the percentage of a shot instead of raising it by that share.
	const { bulletType, baseValue } = skills[ring.skill];
	const share = bulletType === SKILL_FIRE_TYPE.Bullet ? baseValue / 100 : 1;
	return {
		id: ring.id,
		quality: ring.quality,
		rate: 10,
		skillID: ring.skill,
		skillUP: rounded(base * share, 2),
		skillUPLevel: rounded(growth * share, 2),
		icon: nameId("ring", ring),
		name: nameId("ring", ring),
	};
}

export default Object.fromEntries(rings.map((ring) => [ring.id, row(ring)])) satisfies Tables["ring"];
