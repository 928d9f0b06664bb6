import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class CaveRushCfg extends ICfgParse {
	override readonly jsonFileName = "caveRush";

	static get Instance(): CaveRushCfg {
		return Singleton.get(CaveRushCfg);
	}
}
