import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class PropLevelCfg extends ICfgParse {
	override readonly jsonFileName = "propLevel";

	static get Instance(): PropLevelCfg {
		return Singleton.get(PropLevelCfg);
	}
}
