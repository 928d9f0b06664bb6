import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class ToyLevelCfg extends ICfgParse {
	override readonly jsonFileName = "toyStrengLevel";

	static get Instance(): ToyLevelCfg {
		return Singleton.get(ToyLevelCfg);
	}
}
