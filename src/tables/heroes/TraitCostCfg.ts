import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class TraitCostCfg extends ICfgParse {
	override readonly jsonFileName = "traitCost";

	static get Instance(): TraitCostCfg {
		return Singleton.get(TraitCostCfg);
	}
}
