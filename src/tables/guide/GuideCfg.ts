import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class GuideCfg extends ICfgParse {
	override readonly jsonFileName = "guide";

	static get Instance(): GuideCfg {
		return Singleton.get(GuideCfg);
	}
}
