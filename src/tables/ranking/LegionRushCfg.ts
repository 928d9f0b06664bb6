import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class LegionRushCfg extends ICfgParse {
	override readonly jsonFileName = "legionRush";

	static get Instance(): LegionRushCfg {
		return Singleton.get(LegionRushCfg);
	}
}
