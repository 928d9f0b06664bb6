import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class TeasureCostCfg extends ICfgParse {
	override readonly jsonFileName = "treasureCost";

	static get Instance(): TeasureCostCfg {
		return Singleton.get(TeasureCostCfg);
	}
}
