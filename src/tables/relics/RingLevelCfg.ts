import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class RingLevelCfg extends ICfgParse {
	override readonly jsonFileName = "ringLevel";

	static get Instance(): RingLevelCfg {
		return Singleton.get(RingLevelCfg);
	}
}
