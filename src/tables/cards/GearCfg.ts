import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class GearCfg extends ICfgParse {
	override readonly jsonFileName = "gear";

	static get Instance(): GearCfg {
		return Singleton.get(GearCfg);
	}
}
