/*
 * Decodes the rows once on loading and keeps the highest difficulty beside them.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { decoded } from "../reading";
import type { CaveRushInfo, CaveRushRow } from "./rows";

/** The difficulties of the cave rush. */
@Singleton
export class CaveRushCfg extends RowsCfg<CaveRushInfo> {
	override readonly jsonFileName = "caveRush";

	maxLevel = 0;

	static get Instance(): CaveRushCfg {
		return Singleton.get(CaveRushCfg);
	}

	override loaded(): void {
		// The `id` is the row's key, a string even for numbered difficulties.
		this.replaceRows<CaveRushRow>((row, _index, id) => ({
			...decoded(row, "reward", "multiAttack", "multiHP", "caveHP"),
			id,
		}));
		// Keys 1, 2 and 10 give 10.
		this.maxLevel = this.highestKey;
	}

	getMax(): number {
		return this.maxLevel;
	}
}
