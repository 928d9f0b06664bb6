import { PROP_TYPE } from "../../src/core";
import type { Tables, TreasureRow } from "../../src/tables";
import { nameId, type TreasureEntry, treasures } from "../world";
import { planFor } from "./curves/curve";
import type { Effect } from "./effects/relics";
import * as does from "./effects/treasures";

const {
	ATK,
	HP,
	ASPD,
	CoinAdd,
	CriticalHitChance,
	CriticalHitDamage,
	SkillHurtAdd,
	BossDamageAmount,
	NormalAtk,
	PartnerAtk,
	SkillCd,
} = PROP_TYPE;

interface Plan {
	readonly effect: Effect;
	/** The figure in its text at level 1, and what each level adds. */
	readonly value: readonly [first: number, step: number];
}

/**
 * One treasure of a type hangs in the hall at a time. Five partners can come along, and no treasure is at its best with
 * the five strongest: each asks for neighbours, for fur, for feathers, for somebody who can read.
 */
const plans: Readonly<Record<string, Plan>> = {
	landscape: { effect: does.gives(CoinAdd), value: [10, 2] },
	portrait: { effect: does.givesPer("folk", CriticalHitDamage), value: [10, 2] },
	stilllife: { effect: does.givesWith("strong", 2, HP), value: [15, 3] },
	nightscape: { effect: does.castsWith("night", 2, "willowisp"), value: [24, -0.5] },

	fiddle: { effect: does.givesPer("swift", ASPD), value: [2, 0.5] },
	horn: { effect: does.strengthensWith("water", 1, "blizzard"), value: [30, 5] },
	drum: { effect: does.drills("wax", "piggyback"), value: [60, 12] },
	harp: { effect: does.strengthens("cuts"), value: [30, 5] },

	foxmask: { effect: does.givesWith("fur", 3, CriticalHitChance), value: [4, 0.5] },
	sunmask: { effect: does.strengthensWith("spark", 2, "firefield"), value: [40, 6] },
	grumpymask: { effect: does.gives(NormalAtk), value: [10, 2] },
	mothmask: { effect: does.castsWith("feather", 2, "moondust"), value: [26, -0.5] },

	oillamp: { effect: does.strengthens("eye"), value: [30, 5] },
	lampion: { effect: does.gives(SkillCd), value: [3, 0.5] },
	stormlamp: { effect: does.surprises("thunder", 4), value: [100, 15] },
	chandelier: { effect: does.castsWith("spark", 3, "beacon"), value: [28, -0.5] },

	cookbook: { effect: does.givesWith("folk", 2, PartnerAtk), value: [20, 4] },
	atlas: { effect: does.givesPer("archer", NormalAtk), value: [5, 1] },
	grimoire: { effect: does.castsWith("folk", 1, "snapdragon"), value: [26, -0.5] },
	almanac: { effect: does.givesPer("spark", SkillHurtAdd), value: [6, 1] },

	frogstatue: { effect: does.givesPer("water", CoinAdd), value: [8, 2] },
	bust: { effect: does.strengthensWith("stone", 2, "quake"), value: [40, 6] },
	knightstatue: { effect: does.givesWith("strong", 3, ATK), value: [15, 2] },
	lionstatue: { effect: does.gives(BossDamageAmount), value: [10, 1] },
};

/** By place on the shelf, from the modest piece to the one that visitors come for. */
const topLevels = [10, 12, 15, 20];
/** Percent of attack and health for owning it, at level 1; the game multiplies it by 10 at the top level. */
const owned = [1, 2, 4, 8];

function row(treasure: TreasureEntry, index: number): TreasureRow {
	const { effect, value } = planFor(plans, treasure);
	const place = index % 4;
	return {
		id: treasure.id,
		type: treasure.type,
		maxLevel: topLevels[place],
		ownedHp: owned[place],
		ownedHpUP: owned[place] / 4,
		ownedAtk: owned[place],
		ownedAtkUP: owned[place] / 4,
		...effect,
		effectValue: value[0],
		effectUp: value[1],
		icon: nameId("treasure", treasure),
		name: nameId("treasure", treasure),
		desc: `${nameId("treasure", treasure)}_desc`,
	};
}

export default Object.fromEntries(
	treasures.map((treasure, index) => [treasure.id, row(treasure, index)]),
) satisfies Tables["treasure"];
