import { type Amount, NumberPlus, PROP_TYPE } from "../../core";
import { MgrUser } from "../../player";

/** The hero's value of a stat, all bonuses included. */
export function statValue(type: PROP_TYPE): Amount {
	return MgrUser.Instance.calcProp(type);
}

/** A value of a stat as its row shows it: "1.24A", "1.21", "12.50%". */
export function statText(type: PROP_TYPE, value: Amount): string {
	switch (type) {
		case PROP_TYPE.ASPD:
			return NumberPlus.toFixed(value, 2);
		case PROP_TYPE.CriticalHitChance:
		case PROP_TYPE.DoubleShot:
		case PROP_TYPE.TripleShot:
			return `${NumberPlus.toFixed(value, 2)}%`;
		case PROP_TYPE.CriticalHitDamage:
			return `${NumberPlus.format(value)}%`;
		default:
			return NumberPlus.format(value);
	}
}
