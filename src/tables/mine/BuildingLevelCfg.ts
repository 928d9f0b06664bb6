import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class BuildingLevelCfg extends ICfgParse {
	override readonly jsonFileName = "buildingLevel";

	static get Instance(): BuildingLevelCfg {
		return Singleton.get(BuildingLevelCfg);
	}
}
