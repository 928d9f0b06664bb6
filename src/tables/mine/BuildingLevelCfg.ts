/*
 * Indexes the levels by building when the table loads, and finds a single level or the highest one
 * through that index.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { decoded, groupBy, type Index } from "../reading";
import type { BuildingLevelRow } from "./rows";

/** The levels of all plunder buildings; level 0 is the building before it is built. */
@Singleton
export class BuildingLevelCfg extends RowsCfg<BuildingLevelRow> {
	override readonly jsonFileName = "buildingLevel";

	private buildings: Index<BuildingLevelRow> = {};

	static get Instance(): BuildingLevelCfg {
		return Singleton.get(BuildingLevelCfg);
	}

	override loaded(): void {
		// Must come before the grouping, so that the index holds the decoded rows.
		this.replaceRows<BuildingLevelRow>((row) => decoded(row, "outNum", "levelCost", "maxStock"));
		this.buildings = groupBy(this.rows, ({ buildingId }) => buildingId);
	}

	getCfg(buildingId: number | string, level: number | string): BuildingLevelRow | null {
		const levels = this.buildings[Number(buildingId)] ?? [];
		// Of two rows for the same level the later one wins.
		return levels.findLast(({ buildingLevel }) => buildingLevel === Number(level)) ?? null;
	}

	getBuildMaxLevel(buildingId: number): number {
		// The leading 0 is the result for a building without rows, where `Math.max` of nothing
		// would give −Infinity.
		return Math.max(0, ...(this.buildings[buildingId] ?? []).map(({ buildingLevel }) => buildingLevel));
	}
}
