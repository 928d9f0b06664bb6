import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class LegionWaveCfg extends ICfgParse {
	override readonly jsonFileName = "legionWave";

	static get Instance(): LegionWaveCfg {
		return Singleton.get(LegionWaveCfg);
	}
}
