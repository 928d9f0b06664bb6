import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class MineResearchCfg extends ICfgParse {
	override readonly jsonFileName = "mineResearch";

	static get Instance(): MineResearchCfg {
		return Singleton.get(MineResearchCfg);
	}
}
