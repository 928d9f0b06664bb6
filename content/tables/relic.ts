import { PROP_TYPE } from "../../src/core";
import type { RelicRow, Tables } from "../../src/tables";
import { nameId, type RelicEntry, relics } from "../world";
import { planFor } from "./curves/curve";
import * as does from "./effects/relics";

const {
	ATK,
	HP,
	CoinAdd,
	CriticalHitChance,
	CriticalHitDamage,
	SkillHurtAdd,
	BossDamageAmount,
	HPRecoveryRate,
	BuffAspd,
	PartnerAtk,
	PartnerAspd,
	PartnerAspdRelic2,
	PartnerAspdRelic12,
} = PROP_TYPE;

interface Plan {
	readonly effect: does.Effect;
	/** The figure in its text at level 1, and what each level adds. */
	readonly value: readonly [first: number, step: number];
	/** What owning it raises. */
	readonly props: readonly PROP_TYPE[];
}

/**
 * Only one relic of a type can be equipped, so the four of a type answer the same question in four ways. Hearth: how do
 * I get through the wave? Garden: whom do I take along? Workshop: which skill do I build on? Belfry: how do I beat the
 * boss in time? Cellar: which humble card do I make great? Observatory: what comes from above? Throne: what am I, in the
 * end?
 */
const plans: Readonly<Record<string, Plan>> = {
	tinderbox: { effect: does.casts("sparkburst"), value: [15, -0.5], props: [ATK] },
	kettle: { effect: does.comforts(), value: [1.5, 0.2], props: [HP] },
	slippers: { effect: does.gives(HPRecoveryRate), value: [0.5, 0.1], props: [HP] },
	bellows: { effect: does.rouses(BuffAspd, 5), value: [0.15, 0.05], props: [ATK] },

	wateringcan: { effect: does.castsWith("water", 1, "downpour"), value: [36, -1], props: [ATK] },
	gnome: { effect: does.givesPer("folk", CoinAdd), value: [6, 1], props: [CoinAdd] },
	sunflower: { effect: does.slowsWith("leaf", 1), value: [8, 1], props: [HP] },
	beehive: { effect: does.gives(PartnerAspdRelic2), value: [0.1, 0.02], props: [PartnerAtk] },

	anvil: { effect: does.strengthens("hammer"), value: [30, 5], props: [ATK] },
	goggles: { effect: does.countsAs(CriticalHitChance, SkillHurtAdd), value: [30, 5], props: [CriticalHitDamage] },
	windupmouse: { effect: does.handsOn(1), value: [1, 0.1], props: [HP] },
	magnet: { effect: does.hurries("thunder"), value: [15, 2], props: [ATK] },

	handbell: { effect: does.prepares(), value: [40, 4], props: [ATK] },
	hourglass: { effect: does.waits(), value: [3, 0.2], props: [BossDamageAmount] },
	weathercock: { effect: does.lasts("arrows"), value: [30, 5], props: [HP] },
	gargoyle: { effect: does.scares(), value: [4, 0.4], props: [HP] },

	cheese: { effect: does.strikesAgain("stomp"), value: [60, 10], props: [HP] },
	skeletonkey: { effect: does.surprises("bomb", 4), value: [80, 10], props: [ATK] },
	jampot: { effect: does.sweetens("frenzy", PartnerAspd), value: [40, 5], props: [HP] },
	spider: { effect: does.doubles("candledrop"), value: [40, 5], props: [ATK] },

	telescope: { effect: does.gives(PartnerAspdRelic12), value: [0.2, 0.03], props: [ATK] },
	starchart: { effect: does.castsWith("night", 2, "starfall"), value: [30, -0.5], props: [SkillHurtAdd] },
	meteorite: { effect: does.bursts(12), value: [300, 30], props: [ATK] },
	orrery: { effect: does.givesPer("spark", SkillHurtAdd), value: [8, 1], props: [HP] },

	crown: { effect: does.givesPerRelic(ATK), value: [1.5, 0.1], props: [ATK, HP] },
	signet: { effect: does.promotes(1.12), value: [50, 10], props: [HP] },
	goblet: { effect: does.bravery(), value: [10, 2], props: [HP] },
	lastcandle: { effect: does.casts("daybreak"), value: [40, -0.5], props: [ATK, HP] },
};

/** The further up the house, the longer the way to a relic's top. */
export const topLevel = (type: number) => 8 + 2 * type;

/**
 * Percent for owning a relic, by type. Next to nothing: it sleeps. At its top level it wakes up, and the game multiplies
 * this by 70.
 */
const asleep = [1, 1, 2, 3, 4, 5, 6];

/** Weights in a find: the last of each type keeps itself scarce. */
const rates = [10, 10, 8, 4];

function row(relic: RelicEntry, index: number): RelicRow {
	const { effect, value, props } = planFor(plans, relic);
	const place = index % 4;
	return {
		id: relic.id,
		type: relic.type,
		// The last of a type only comes to a house whose floor below is complete.
		pre: place === 3 ? relic.type - 1 : 0,
		rate: rates[place],
		maxLevel: topLevel(relic.type),
		owned: asleep[relic.type - 1],
		ownedUP: 0,
		props,
		...effect,
		effectValue: value[0],
		effectUp: value[1],
		icon: nameId("relic", relic),
		name: nameId("relic", relic),
		desc: `${nameId("relic", relic)}_desc`,
	};
}

export default Object.fromEntries(
	relics.map((relic, index) => [relic.id, row(relic, index)]),
) satisfies Tables["relic"];
