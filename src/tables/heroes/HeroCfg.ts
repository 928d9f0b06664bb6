import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class HeroCfg extends ICfgParse {
	override readonly jsonFileName = "hero";

	static get Instance(): HeroCfg {
		return Singleton.get(HeroCfg);
	}
}
