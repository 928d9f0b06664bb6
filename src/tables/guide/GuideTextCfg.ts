import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class GuideTextCfg extends ICfgParse {
	override readonly jsonFileName = "guideText";

	static get Instance(): GuideTextCfg {
		return Singleton.get(GuideTextCfg);
	}
}
