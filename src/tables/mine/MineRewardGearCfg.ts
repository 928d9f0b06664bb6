import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class MineRewardGearCfg extends ICfgParse {
	override readonly jsonFileName = "mineRewardGear";

	static get Instance(): MineRewardGearCfg {
		return Singleton.get(MineRewardGearCfg);
	}
}
