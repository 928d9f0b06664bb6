import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class SevenChallengeCfg extends ICfgParse {
	override readonly jsonFileName = "sevenChallenge";

	static get Instance(): SevenChallengeCfg {
		return Singleton.get(SevenChallengeCfg);
	}
}
