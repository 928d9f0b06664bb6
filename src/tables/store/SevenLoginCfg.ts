import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class SevenLoginCfg extends ICfgParse {
	override readonly jsonFileName = "sevenLogin";

	static get Instance(): SevenLoginCfg {
		return Singleton.get(SevenLoginCfg);
	}
}
