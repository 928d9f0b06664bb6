import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class TeasureLevelCfg extends ICfgParse {
	override readonly jsonFileName = "treasureLevel";

	static get Instance(): TeasureLevelCfg {
		return Singleton.get(TeasureLevelCfg);
	}
}
