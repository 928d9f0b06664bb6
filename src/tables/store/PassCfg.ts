import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class PassCfg extends ICfgParse {
	override readonly jsonFileName = "pass";

	static get Instance(): PassCfg {
		return Singleton.get(PassCfg);
	}
}
