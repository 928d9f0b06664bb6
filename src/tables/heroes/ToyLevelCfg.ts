import { ASSET_TYPE, NumberPlus, Singleton } from "../../core";
import { playerState } from "../playerState";
import { RowsCfg } from "../RowsCfg";
import type { ToyLevelRow } from "./rows";

@Singleton
export class ToyLevelCfg extends RowsCfg<ToyLevelRow> {
	override readonly jsonFileName = "toyStrengLevel";

	static get Instance(): ToyLevelCfg {
		return Singleton.get(ToyLevelCfg);
	}

	getMaxLevel(): number {
		return this.highestKey;
	}

	/** How far a toy can be strengthened with the toy chips in the wallet, and how many chips that takes. */
	getMaxLvCostData(level: number, maxLevel: number): { count: number; level: number } {
		const chips = playerState.amountOf(ASSET_TYPE.ToyChip);
		let count = 0;
		for (; level < maxLevel; level++) {
			const cost = this.get(level)?.costNum;
			if (cost === undefined || !NumberPlus.compare(chips, count + cost)) break;
			count += cost;
		}
		return { count, level };
	}
}
