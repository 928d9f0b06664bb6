/*
 * Turns an attribute's value into label text: short amounts, fixed decimals or percentages, by the
 * kind of attribute.
 */
import { type Amount, NumberPlus, PROP_TYPE } from "../../core";

/** An attribute's value for a label: "1.24A", "1.21", "12.50%". */
export function attributeText(type: PROP_TYPE, value: Amount): string {
	switch (type) {
		case PROP_TYPE.ATK:
		case PROP_TYPE.HP:
		case PROP_TYPE.HPRecovery:
			return NumberPlus.format(value);
		case PROP_TYPE.ASPD:
			return NumberPlus.toFixed(value, 2);
		case PROP_TYPE.CriticalHitChance:
		case PROP_TYPE.DoubleShot:
		case PROP_TYPE.TripleShot:
			return `${NumberPlus.toFixed(value, 2)}%`;
		case PROP_TYPE.CriticalHitDamage:
			return `${NumberPlus.format(value)}%`;
		case PROP_TYPE.SkillCd:
			// Rounds up to a whole percent, so 12.1 shows as 13% rather than 12%.
			return `${Math.ceil(Number(value))}%`;
		default:
			return `${value}%`;
	}
}
