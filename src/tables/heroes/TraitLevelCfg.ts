import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class TraitLevelCfg extends ICfgParse {
	override readonly jsonFileName = "traitLevel";

	static get Instance(): TraitLevelCfg {
		return Singleton.get(TraitLevelCfg);
	}
}
