import { type Amount, NumberPlus, type PROP_TYPE } from "../../core";
import { PropAddation } from "./PropAddation";

type Part = readonly [PROP_TYPE, Amount];

/** One bonus for each attribute that these parts add to, not switched on yet. */
export function bonusesOf(parts: Iterable<Part>): PropAddation[] {
	const sums = new Map<PROP_TYPE, string>();
	for (const [prop, value] of parts) sums.set(prop, NumberPlus.add(sums.get(prop) ?? "0", value));
	return [...sums].map(([prop, sum]) => {
		const bonus = new PropAddation().setProp(prop);
		bonus.value = sum;
		return bonus;
	});
}

/** What one feature adds to the player's attributes: one bonus for each, summed up from many parts. */
export class BonusSums {
	private readonly bonuses = new Map<PROP_TYPE, PropAddation>();

	/** The bonus to an attribute, 0 if nothing has set it. */
	of(prop: PROP_TYPE): PropAddation {
		let bonus = this.bonuses.get(prop);
		if (!bonus) {
			bonus = new PropAddation().setProp(prop);
			this.bonuses.set(prop, bonus);
		}
		return bonus;
	}

	/** Sums these parts up. Attributes that have none any more fall back to 0. */
	set(parts: Iterable<Part>): void {
		const nothing = [...this.bonuses.keys()].map((prop): Part => [prop, "0"]);
		for (const { prop, value } of bonusesOf([...nothing, ...parts])) this.of(prop).value = value;
	}

	active(): void {
		for (const bonus of this.bonuses.values()) bonus.active();
	}
}
