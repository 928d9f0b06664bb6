import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class PropCfg extends ICfgParse {
	override readonly jsonFileName = "prop";

	static get Instance(): PropCfg {
		return Singleton.get(PropCfg);
	}
}
