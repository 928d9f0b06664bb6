import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";

/** By summon level: the weights of cards of quality 1, 2, … */
@Singleton
export class SummonWidgetCfg extends RowsCfg<readonly number[]> {
	override readonly jsonFileName = "summonWidget";

	static get Instance(): SummonWidgetCfg {
		return Singleton.get(SummonWidgetCfg);
	}

	maxLevel(): number {
		return this.highestKey;
	}
}
