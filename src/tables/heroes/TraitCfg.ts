import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class TraitCfg extends ICfgParse {
	override readonly jsonFileName = "trait";

	static get Instance(): TraitCfg {
		return Singleton.get(TraitCfg);
	}
}
