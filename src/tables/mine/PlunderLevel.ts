import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class PlunderLevel extends ICfgParse {
	override readonly jsonFileName = "plunderLevel";

	static get Instance(): PlunderLevel {
		return Singleton.get(PlunderLevel);
	}
}
