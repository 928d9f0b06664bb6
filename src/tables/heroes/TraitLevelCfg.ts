import { Singleton, Utils } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { TraitLevelRow } from "./rows";

/** The chances of the trait qualities. */
@Singleton
export class TraitLevelCfg extends RowsCfg<TraitLevelRow> {
	override readonly jsonFileName = "traitLevel";

	static get Instance(): TraitLevelCfg {
		return Singleton.get(TraitLevelCfg);
	}

	/** A quality by chance. */
	random(): number {
		return Utils.getElementByWeight(this.rows, ({ rate }) => rate)!.quality;
	}
}
