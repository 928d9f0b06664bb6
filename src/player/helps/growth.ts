import type { Amount } from "../../core";
import { battleValue } from "../attributes/heroValues";
import type { PropAddation } from "../attributes/PropAddation";

/** By what share the battle value would grow if these bonuses had other values: 0.25 is a quarter. */
export function growthWith(changes: readonly (readonly [PropAddation, Amount])[]): number {
	const restore = changes.map(([bonus, value]) => bonus.tryOut(value));
	const then = Number(battleValue());
	for (const back of restore.reverse()) back();
	const now = Number(battleValue()); // read last: a view that asks is up to date with what holds
	return now > 0 && Number.isFinite(then) ? then / now - 1 : 0;
}
