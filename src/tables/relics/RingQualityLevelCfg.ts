import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class RingQualityLevelCfg extends ICfgParse {
	override readonly jsonFileName = "ringQualityLevel";

	static get Instance(): RingQualityLevelCfg {
		return Singleton.get(RingQualityLevelCfg);
	}
}
