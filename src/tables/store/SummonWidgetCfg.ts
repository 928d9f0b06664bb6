import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class SummonWidgetCfg extends ICfgParse {
	override readonly jsonFileName = "summonWidget";

	static get Instance(): SummonWidgetCfg {
		return Singleton.get(SummonWidgetCfg);
	}
}
