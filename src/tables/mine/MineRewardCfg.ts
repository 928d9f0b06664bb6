import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class MineRewardCfg extends ICfgParse {
	override readonly jsonFileName = "mineReward";

	static get Instance(): MineRewardCfg {
		return Singleton.get(MineRewardCfg);
	}
}
