import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class LegionRandCfg extends ICfgParse {
	override readonly jsonFileName = "legionRand";

	static get Instance(): LegionRandCfg {
		return Singleton.get(LegionRandCfg);
	}
}
