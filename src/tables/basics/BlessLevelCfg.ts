/*
 * Reads the levels of blessings, keyed by blessing type and then by level.
 */
import { Singleton } from "../../core";
import { GroupsCfg } from "../RowsCfg";
import type { BlessLevelRow } from "./rows";

/** Levels by blessing. */
@Singleton
export class BlessLevelCfg extends GroupsCfg<BlessLevelRow> {
	override readonly jsonFileName = "blessLevel";

	static get Instance(): BlessLevelCfg {
		return Singleton.get(BlessLevelCfg);
	}

	/**
	 * 0 for a type without levels.
	 */
	maxLevel(type: number): number {
		return this.getMaxLevel(type);
	}
}
