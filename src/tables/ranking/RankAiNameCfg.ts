import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class RankAiNameCfg extends ICfgParse {
	override readonly jsonFileName = "rankAiName";

	static get Instance(): RankAiNameCfg {
		return Singleton.get(RankAiNameCfg);
	}
}
