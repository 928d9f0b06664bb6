import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class RankBossCfg extends ICfgParse {
	override readonly jsonFileName = "rankBoss";

	static get Instance(): RankBossCfg {
		return Singleton.get(RankBossCfg);
	}
}
