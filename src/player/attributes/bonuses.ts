import { type Amount, NumberPlus, PROP_TYPE } from "../../core";
import { modifiers } from "./modifiers";

/** An amount and so many percent more. */
export function raise(amount: Amount, percent: Amount): string {
	return NumberPlus.add(amount, NumberPlus.div(NumberPlus.mul(amount, percent), 100));
}

/** An amount raised by all bonuses to an attribute, added up. */
export function withBonus(amount: Amount, prop: PROP_TYPE): Amount {
	const percent = modifiers.sum(prop);
	return percent === "0" ? amount : raise(amount, percent);
}

/** The same where a sum below 0 counts for nothing. */
export function withGain(amount: Amount, prop: PROP_TYPE): Amount {
	return modifiers.sum(prop).startsWith("-") ? amount : withBonus(amount, prop);
}

/** An amount raised by one bonus after another, each on top of those before it. */
export function compounded(amount: Amount, prop: PROP_TYPE): string {
	return modifiers.of(prop).reduce((total, { value }) => raise(total, value), String(amount));
}

/** What a fight or the idle chest pays out for so many coins. */
export function withCoinBonuses(coins: Amount): Amount {
	return withGain(withGain(coins, PROP_TYPE.CoinAdd), PROP_TYPE.BlessCoins);
}

/** What enemies do with a hit, when something weakens or strengthens them: the sum is the share that is left, in percent. */
export function enemyDamage(damage: Amount): Amount {
	const share = modifiers.sum(PROP_TYPE.EnemyDamagePercent);
	return share === "0" || share === "100" ? damage : NumberPlus.div(NumberPlus.mul(damage, share), 100);
}
