/*
 * Finds an effect's table row and figure by `relicId`, which must be set before either is read.
 */
import { RelicData } from "../../player";
import { RelicCfg, type RelicRow } from "../../tables";
import { ItemEffect } from "./ItemEffect";

/** The base of what relics do in battle. */
export abstract class IRelic extends ItemEffect {
	relicId = 0;

	protected override get row(): RelicRow {
		return RelicCfg.Instance.get(this.relicId)!;
	}

	/**
	 * "0" while the player has no such relic.
	 */
	protected override get value(): string {
		return RelicData.Instance.getData(this.relicId)?.effectValue ?? "0";
	}
}
