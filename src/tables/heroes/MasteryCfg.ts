import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class MasteryCfg extends ICfgParse {
	override readonly jsonFileName = "Mastery";

	static get Instance(): MasteryCfg {
		return Singleton.get(MasteryCfg);
	}
}
