import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class PlunderQuest extends ICfgParse {
	override readonly jsonFileName = "plunderQuest";

	static get Instance(): PlunderQuest {
		return Singleton.get(PlunderQuest);
	}
}
