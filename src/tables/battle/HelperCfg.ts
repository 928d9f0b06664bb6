import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class HelperCfg extends ICfgParse {
	override readonly jsonFileName = "helper";

	static get Instance(): HelperCfg {
		return Singleton.get(HelperCfg);
	}
}
