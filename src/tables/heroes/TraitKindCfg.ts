import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class TraitKindCfg extends ICfgParse {
	override readonly jsonFileName = "traitKind";

	static get Instance(): TraitKindCfg {
		return Singleton.get(TraitKindCfg);
	}
}
