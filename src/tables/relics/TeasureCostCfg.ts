/*
 * Looks up what a treasure costs by its id, through one shared instance; callers must be ready for
 * undefined.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { TreasureCostRow } from "./rows";

/** What each treasure costs. */
@Singleton
export class TeasureCostCfg extends RowsCfg<TreasureCostRow> {
	override readonly jsonFileName = "treasureCost";

	static get Instance(): TeasureCostCfg {
		return Singleton.get(TeasureCostCfg);
	}

	getDataByTeasureId(id: number): TreasureCostRow | undefined {
		return this.get(id);
	}
}
