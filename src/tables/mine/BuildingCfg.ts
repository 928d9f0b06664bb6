import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class BuildingCfg extends ICfgParse {
	override readonly jsonFileName = "building";

	static get Instance(): BuildingCfg {
		return Singleton.get(BuildingCfg);
	}
}
