import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class RelicLevelCfg extends ICfgParse {
	override readonly jsonFileName = "relicLevel";

	static get Instance(): RelicLevelCfg {
		return Singleton.get(RelicLevelCfg);
	}
}
