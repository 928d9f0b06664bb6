import { PROP_PRECENT_TYPE, PROP_TYPE } from "../../src/core";
import type { PropRow, Tables } from "../../src/tables";
import { attributes, nameId } from "../world";

const {
	ATK,
	HP,
	HPRecovery,
	ASPD,
	CriticalHitChance,
	CriticalHitDamage,
	DoubleShot,
	TripleShot,
	BaseAtk,
	BaseHP,
	AddAtk,
	BossBattleTime,
	PickaxMax,
	PartnerAspdRelic2,
	PartnerAspdRelic12,
	BuffAspd,
} = PROP_TYPE;

/** Bonuses that are added as they are; all others are percentages. */
const plain: readonly PROP_TYPE[] = [
	BaseAtk,
	BaseHP,
	AddAtk,
	BossBattleTime,
	PickaxMax,
	PartnerAspdRelic2,
	PartnerAspdRelic12,
	BuffAspd,
];

/**
 * The eight stats that coins raise: the value at level 1 and the highest level, 0 for none. What a level adds is fixed:
 * 10 attack, 10 health, 0.7 recovery, 0.01 attacks a second, 0.1 % chance, 1 % critical damage.
 */
const bought: Readonly<Partial<Record<PROP_TYPE, Pick<PropRow, "base" | "levelMax" | "color">>>> = {
	[ATK]: { base: 10, levelMax: 0, color: "#D33C27" },
	[HP]: { base: 100, levelMax: 0, color: "#2D833A" },
	[HPRecovery]: { base: 2, levelMax: 0, color: "#208175" },
	// Four attacks a second is as fast as an eye can follow.
	[ASPD]: { base: 1.2, levelMax: 281, color: "#AC600E" },
	[CriticalHitChance]: { base: 1, levelMax: 701, color: "#B54AA5" },
	[CriticalHitDamage]: { base: 150, levelMax: 0, color: "#8B4FC8" },
	[DoubleShot]: { base: 1, levelMax: 991, color: "#3170D6" },
	[TripleShot]: { base: 1, levelMax: 491, color: "#2B55A8" },
};

export default Object.fromEntries(
	attributes.map((attribute) => [
		attribute.id,
		{
			name: nameId("prop", attribute),
			desc: `${nameId("prop", attribute)}_desc`,
			icon: nameId("prop", attribute),
			color: "#714441",
			percent: plain.includes(attribute.id) ? PROP_PRECENT_TYPE.Value : PROP_PRECENT_TYPE.Percent,
			...bought[attribute.id as PROP_TYPE],
		} satisfies PropRow,
	]),
) satisfies Tables["prop"];
