import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class GearLevelCfg extends ICfgParse {
	override readonly jsonFileName = "gearLevel";

	static get Instance(): GearLevelCfg {
		return Singleton.get(GearLevelCfg);
	}
}
