import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";

/** By summon level: the weights of toys of quality 2, 3, … */
@Singleton
export class ToySummonCfg extends RowsCfg<readonly number[]> {
	override readonly jsonFileName = "toySummon";

	static get Instance(): ToySummonCfg {
		return Singleton.get(ToySummonCfg);
	}

	maxLevel(): number {
		return this.highestKey;
	}
}
