import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

/** What a find in the mine turns out to be. */
export enum MINE_REWARD_TYPE {
	Asset = 1,
	/** Gear that suits the depth. */
	Gear = 2,
}

@Singleton
export class MineRewardCfg extends ICfgParse {
	override readonly jsonFileName = "mineReward";

	static get Instance(): MineRewardCfg {
		return Singleton.get(MineRewardCfg);
	}
}
