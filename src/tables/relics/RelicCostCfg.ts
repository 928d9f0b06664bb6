import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class RelicCostCfg extends ICfgParse {
	override readonly jsonFileName = "relicCost";

	static get Instance(): RelicCostCfg {
		return Singleton.get(RelicCostCfg);
	}
}
