import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class BlessTypeCfg extends ICfgParse {
	override readonly jsonFileName = "blessType";

	static get Instance(): BlessTypeCfg {
		return Singleton.get(BlessTypeCfg);
	}
}
