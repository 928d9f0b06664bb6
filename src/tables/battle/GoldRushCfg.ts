import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class GoldRushCfg extends ICfgParse {
	override readonly jsonFileName = "goldRush";

	static get Instance(): GoldRushCfg {
		return Singleton.get(GoldRushCfg);
	}
}
