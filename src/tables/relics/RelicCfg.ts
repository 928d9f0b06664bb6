import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class RelicCfg extends ICfgParse {
	override readonly jsonFileName = "relic";

	static get Instance(): RelicCfg {
		return Singleton.get(RelicCfg);
	}
}
