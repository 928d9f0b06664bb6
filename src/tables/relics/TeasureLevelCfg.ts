/*
 * Finds a price row by two keys, first the treasure and then the level it is raised from; callers
 * must be ready for undefined.
 */
import { Singleton } from "../../core";
import { GroupsCfg } from "../RowsCfg";
import type { TreasureLevelRow } from "./rows";

/** What raising a treasure from each level costs. */
@Singleton
export class TeasureLevelCfg extends GroupsCfg<TreasureLevelRow> {
	override readonly jsonFileName = "treasureLevel";

	static get Instance(): TeasureLevelCfg {
		return Singleton.get(TeasureLevelCfg);
	}

	getData(id: number, level: number): TreasureLevelRow | undefined {
		return this.get(id, level);
	}
}
