import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { decoded } from "../reading";
import type { GoldRushInfo, GoldRushRow } from "./rows";

/** The difficulties of the gold rush; their factors serve the boss rush too. */
@Singleton
export class GoldRushCfg extends RowsCfg<GoldRushInfo> {
	override readonly jsonFileName = "goldRush";

	maxLevel = 0;

	static get Instance(): GoldRushCfg {
		return Singleton.get(GoldRushCfg);
	}

	override loaded(): void {
		this.replaceRows<GoldRushRow>((row, _index, id) => ({ ...decoded(row, "reward", "multiAttack", "multiHP"), id }));
		this.maxLevel = this.highestKey;
	}

	getMax(): number {
		return this.maxLevel;
	}
}
