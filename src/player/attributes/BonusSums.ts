import { type Amount, NumberPlus, type PROP_TYPE } from "../../core";
import { PropAddation } from "./PropAddation";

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
	set(parts: Iterable<readonly [PROP_TYPE, Amount]>): void {
		const sums = new Map<PROP_TYPE, string>([...this.bonuses.keys()].map((prop) => [prop, "0"]));
		for (const [prop, value] of parts) sums.set(prop, NumberPlus.add(sums.get(prop) ?? "0", value));
		for (const [prop, sum] of sums) this.of(prop).value = sum;
	}

	active(): void {
		for (const bonus of this.bonuses.values()) bonus.active();
	}
}
