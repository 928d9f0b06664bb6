/*
 * Turns each difficulty's reward texts into two lists read side by side, and gives the highest key
 * as the last difficulty.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { decoded, unzipped } from "../reading";
import type { LegionRushInfo, LegionRushRow } from "./rows";

/** The difficulties of the legion run. */
@Singleton
export class LegionRushCfg extends RowsCfg<LegionRushInfo> {
	override readonly jsonFileName = "legionRush";

	static get Instance(): LegionRushCfg {
		return Singleton.get(LegionRushCfg);
	}

	/**
	 * The reward field gives way to qualities and nums: "3|10" becomes 3 in one and 10 in the
	 * other.
	 */
	override loaded(): void {
		this.replaceRows<LegionRushRow>(({ reward, ...row }) => {
			const [qualities, nums] = unzipped(reward);
			return { ...decoded(row, "multiAtk", "multiHP"), qualities, nums };
		});
	}

	getMax(): number {
		return this.highestKey;
	}
}
