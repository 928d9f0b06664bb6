import { NumberPlus, PROP_TYPE } from "../../core";
import { neighbours } from "../neighbours";
import { UserProp } from "../stats/UserProp";
import { compounded, raise } from "./bonuses";
import { modifiers, restingOn } from "./modifiers";

/*
 * What the battle hero is worth with everything that the player has: the stats bought with coins, and all bonuses. Each
 * value is computed when it is asked for, and again only after something that it rests on has changed.
 */

const { ATK, HP, HPRecovery, ASPD, CriticalHitChance, CriticalHitDamage, DoubleShot, TripleShot } = PROP_TYPE;
const { BaseAtk, AddAtk, BlessAtk, BaseHP, BuffAspd, NormalAtk, SkillHurtAdd, BossDamageAmount } = PROP_TYPE;
const ofAtk = [ATK, BaseAtk, BlessAtk, AddAtk];
const ofHp = [HP, BaseHP];

/** A stat without bonuses; "0" for other attributes. */
function baseOf(stat: PROP_TYPE): string {
	return UserProp.Instance.getData(stat)?.value ?? "0";
}

export const heroAtk = restingOn(ofAtk, () => {
	if (!UserProp.Instance.getData(ATK)) return "0";
	const multiplied = compounded(NumberPlus.add(baseOf(ATK), modifiers.sum(BaseAtk)), ATK);
	const bless = modifiers.sum(BlessAtk);
	const blessed = bless.startsWith("-") ? multiplied : raise(multiplied, bless);
	return NumberPlus.add(blessed, modifiers.sum(AddAtk));
});

export const heroHp = restingOn(ofHp, () => {
	if (!UserProp.Instance.getData(HP)) return "0";
	return compounded(NumberPlus.add(baseOf(HP), modifiers.sum(BaseHP)), HP);
});

/** Health that comes back each second. More health means more of it. */
export const heroHpRecovery = restingOn([HPRecovery, HP], () =>
	compounded(raise(baseOf(HPRecovery), modifiers.sum(HPRecovery)), HP),
);

export const heroCriticalChance = restingOn([CriticalHitChance], () => increased(CriticalHitChance));

export const heroCriticalDamage = restingOn([CriticalHitDamage], () => increased(CriticalHitDamage));

/** Attacks a second, with what fights add for a while. */
export const heroAspd = restingOn([ASPD, BuffAspd], () => {
	const aspd = NumberPlus.add(multiplied(ASPD), modifiers.sum(BuffAspd));
	neighbours.reports.setUserProperty({ UserASPD: aspd });
	return aspd;
});

/** The figure by which players compare themselves: health and what the hero deals in a second. */
export const battleValue = restingOn(
	[
		...ofAtk,
		...ofHp,
		ASPD,
		CriticalHitChance,
		CriticalHitDamage,
		DoubleShot,
		TripleShot,
		NormalAtk,
		SkillHurtAdd,
		BossDamageAmount,
	],
	() => {
		const { add, sub, mul, div } = NumberPlus;
		const share = (percent: string) => div(percent, 100);
		const crit = add(1, mul(share(heroCriticalChance()), sub(share(heroCriticalDamage()), 1)));
		const shots = share(add(100, add(multiplied(DoubleShot), multiplied(TripleShot))));
		const shot = add(mul(shots, add(share(modifiers.sum(NormalAtk)), 1)), share(modifiers.sum(SkillHurtAdd)));
		const boss = share(add(100, modifiers.sum(BossDamageAmount)));
		const perSecond = mul(heroAtk(), multiplied(ASPD));
		return add(heroHp(), mul(mul(mul(perSecond, crit), shot), boss));
	},
);

/** The factor of all skills' cool-downs. */
export const skillCdFactor = restingOn([PROP_TYPE.SkillCd, PROP_TYPE.BlessSkill], () => {
	const shares = modifiers.of(PROP_TYPE.SkillCd).map(({ value }) => Number(value) / 100);
	const factor = shares.filter((share) => share < 1).reduce((rest, share) => rest * (1 - share), 1);
	// The blessing gives what is left to wait for after 100: 130 stands for 30 % less.
	const bless = Number(modifiers.sum(PROP_TYPE.BlessSkill));
	return bless > 100 && bless < 200 ? factor * (1 - (bless - 100) / 100) : factor;
});

/** The value of any attribute. */
export function attributeValue(prop: PROP_TYPE): string {
	switch (prop) {
		case ATK:
		case BlessAtk:
			return heroAtk();
		case HP:
			return heroHp();
		case HPRecovery:
			return heroHpRecovery();
		case CriticalHitChance:
			return heroCriticalChance();
		case CriticalHitDamage:
			return heroCriticalDamage();
		case PROP_TYPE.SkillCd:
		case PROP_TYPE.BlessSkill:
			return String(skillCdFactor());
		case ASPD:
		case DoubleShot:
		case TripleShot:
			return multiplied(prop);
		default:
			return modifiers.sum(prop);
	}
}

function increased(stat: PROP_TYPE): string {
	return NumberPlus.add(baseOf(stat), modifiers.sum(stat));
}

function multiplied(stat: PROP_TYPE): string {
	return raise(baseOf(stat), modifiers.sum(stat));
}
