import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class SkillCfg extends ICfgParse {
	override readonly jsonFileName = "skill";

	static get Instance(): SkillCfg {
		return Singleton.get(SkillCfg);
	}
}
