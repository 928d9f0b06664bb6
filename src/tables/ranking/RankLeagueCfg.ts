import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class RankLeagueCfg extends ICfgParse {
	override readonly jsonFileName = "rankLeague";

	static get Instance(): RankLeagueCfg {
		return Singleton.get(RankLeagueCfg);
	}
}
