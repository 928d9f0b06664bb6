import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class PassRewardsCfg extends ICfgParse {
	override readonly jsonFileName = "passRewards";

	static get Instance(): PassRewardsCfg {
		return Singleton.get(PassRewardsCfg);
	}
}
