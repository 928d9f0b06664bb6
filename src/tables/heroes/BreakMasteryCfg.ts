import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class BreakMasteryCfg extends ICfgParse {
	override readonly jsonFileName = "breakMastery";

	static get Instance(): BreakMasteryCfg {
		return Singleton.get(BreakMasteryCfg);
	}
}
