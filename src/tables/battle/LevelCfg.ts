import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class LevelCfg extends ICfgParse {
	override readonly jsonFileName = "level";

	static get Instance(): LevelCfg {
		return Singleton.get(LevelCfg);
	}
}
