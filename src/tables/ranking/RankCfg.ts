import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class RankCfg extends ICfgParse {
	override readonly jsonFileName = "rank";

	static get Instance(): RankCfg {
		return Singleton.get(RankCfg);
	}
}
