import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class RouletteCfg extends ICfgParse {
	override readonly jsonFileName = "roulette";

	static get Instance(): RouletteCfg {
		return Singleton.get(RouletteCfg);
	}
}
