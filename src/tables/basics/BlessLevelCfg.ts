import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class BlessLevelCfg extends ICfgParse {
	override readonly jsonFileName = "blessLevel";

	static get Instance(): BlessLevelCfg {
		return Singleton.get(BlessLevelCfg);
	}
}
