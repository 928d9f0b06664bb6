import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class TraitComboCfg extends ICfgParse {
	override readonly jsonFileName = "traitComb";

	static get Instance(): TraitComboCfg {
		return Singleton.get(TraitComboCfg);
	}
}
