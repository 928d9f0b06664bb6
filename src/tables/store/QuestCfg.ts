import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class QuestCfg extends ICfgParse {
	override readonly jsonFileName = "quest";

	static get Instance(): QuestCfg {
		return Singleton.get(QuestCfg);
	}
}
