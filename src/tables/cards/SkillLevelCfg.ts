import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class SkillLevelCfg extends ICfgParse {
	override readonly jsonFileName = "skillLevel";

	static get Instance(): SkillLevelCfg {
		return Singleton.get(SkillLevelCfg);
	}
}
