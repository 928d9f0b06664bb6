import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class MineCfg extends ICfgParse {
	override readonly jsonFileName = "mine";

	static get Instance(): MineCfg {
		return Singleton.get(MineCfg);
	}
}
