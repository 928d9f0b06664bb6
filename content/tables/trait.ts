import { PROP_TYPE } from "../../src/core";
import type { Tables, TraitRow } from "../../src/tables";
import { byId, rounded } from "./curves/curve";

const {
	ATK,
	HP,
	HPRecovery,
	CriticalHitDamage,
	CriticalHitChance,
	CoinAdd,
	SkillHurtAdd,
	PartnerAtk,
	BossDamageAmount,
	NormalAtk,
	SkillCd,
} = PROP_TYPE;

/** How many times the lowest grade a trait is worth in the grades F, E, D, C, B, A, S and SS. */
const worth = [1, 1.6, 2.5, 4, 6, 9, 14, 22];

/**
 * What a trait of the lowest grade gives in percent, and the first grade it is seen in: rare traits are not only bigger,
 * they know tricks that common ones don't.
 */
const talents = [
	{ prop: ATK, value: 1.5, from: 1 },
	{ prop: HP, value: 2, from: 1 },
	{ prop: HPRecovery, value: 2, from: 1 },
	{ prop: CriticalHitDamage, value: 3, from: 1 },
	{ prop: CoinAdd, value: 2, from: 1 },
	{ prop: NormalAtk, value: 1.5, from: 1 },
	{ prop: SkillHurtAdd, value: 1.5, from: 3 },
	{ prop: PartnerAtk, value: 2, from: 5 },
	{ prop: BossDamageAmount, value: 1.2, from: 7 },
	{ prop: CriticalHitChance, value: 0.3, from: 8 },
	{ prop: SkillCd, value: 0.5, from: 8 },
] as const;

/** Ids tell grade and attribute: 801 is the attack trait of grade 8. */
export default byId(
	worth.flatMap((times, index): TraitRow[] => {
		const grade = index + 1;
		return talents
			.filter(({ from }) => from <= grade)
			.map(({ prop, value }) => ({
				id: grade * 100 + prop,
				quality: grade,
				propType: prop,
				propAdd: rounded(value * times, 2),
			}));
	}),
) satisfies Tables["trait"];
