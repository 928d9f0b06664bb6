/*
 * Finds the table row and figure of a treasure by `treasureId`, to be set before the effect works.
 */
import { TreasureData } from "../../player";
import { TeasureCfg, type TreasureRow } from "../../tables";
import { ItemEffect } from "./ItemEffect";

/** The base of what treasures do in battle. */
export abstract class ITreasure extends ItemEffect {
	treasureId = 0;

	protected override get row(): TreasureRow {
		return TeasureCfg.Instance.get(this.treasureId)!;
	}

	/**
	 * Read anew each time, so `recalc` picks up a raised level.
	 */
	protected override get value(): string {
		return TreasureData.Instance.getData(this.treasureId)?.effectValue ?? "0";
	}
}
