import { MgrRing } from "../../../src/relics";
import { repeat, VISIT } from "./habit";

/** Wears the best ring, makes shavings of the others, and all of them go into the best one. */
export function polishRings(): number {
	const rings = MgrRing.Instance;
	const best = rings.getAllRingData().toSorted((a, b) => rings.getAtkUp(b.id) - rings.getAtkUp(a.id))[0];
	if (!best) return 0;
	const isNew = best.id !== rings.getEquipRingId();
	if (isNew) rings.equipRing(best.id);
	const others = rings.getCanBreakList();
	for (const id of others) rings.breakDownRing(id, false);
	const isAffordable = () => Number(rings.getRingChipCount()) >= rings.getCostCount(best.id);
	const raised = repeat(() => {
		if (!rings.canStrengthen(best.id) || !isAffordable()) return false;
		rings.strengthenRing(best.id);
		return true;
	});
	return isNew || others.length + raised > 0 ? VISIT : 0;
}
