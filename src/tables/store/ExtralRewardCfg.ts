import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class ExtralRewardCfg extends ICfgParse {
	override readonly jsonFileName = "extraReward";

	static get Instance(): ExtralRewardCfg {
		return Singleton.get(ExtralRewardCfg);
	}
}
