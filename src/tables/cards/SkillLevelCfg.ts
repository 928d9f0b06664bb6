/*
 * Applies the shared card level loading to the "skillLevel" table, as a singleton.
 */
import { Singleton } from "../../core";
import { CardLevelsCfg } from "./CardLevelsCfg";

@Singleton
export class SkillLevelCfg extends CardLevelsCfg {
	override readonly jsonFileName = "skillLevel";

	static get Instance(): SkillLevelCfg {
		return Singleton.get(SkillLevelCfg);
	}
}
