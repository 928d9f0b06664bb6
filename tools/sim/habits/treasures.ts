/*
 * Lets the simulated player put his takings into treasures, each step making one purchase or one
 * upgrade.
 */
import { UNLOCKSYS_ID } from "../../../src/core";
import { TreasureData } from "../../../src/player";
import { MgrTeasure } from "../../../src/relics";
import { TeasureCfg } from "../../../src/tables";
import { isOpen, repeat, VISIT } from "./habit";

/** Buys and raises whatever can be paid, the modest pieces first. */
export function collectTreasures(): number {
	if (!isOpen(UNLOCKSYS_ID.Rob)) return 0;
	return repeat(spendTakings) > 0 ? VISIT : 0;
}

function spendTakings(): boolean {
	const treasures = MgrTeasure.Instance;
	for (const { id, type } of Object.values(TeasureCfg.Instance.cfg)) {
		if (TreasureData.Instance.getData(id)) {
			if (treasures.lvUpEnable(id)) return treasures.lvUp(id);
		} else if (treasures.buyTreasure(id)) {
			// A negative answer means that no piece of this type is worn, so a later purchase of
			// the same type replaces nothing.
			if (TreasureData.Instance.getEquip(type) < 0) treasures.equip(id);
			return true;
		}
	}
	return false;
}
