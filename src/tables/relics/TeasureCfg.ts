import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class TeasureCfg extends ICfgParse {
	override readonly jsonFileName = "treasure";

	static get Instance(): TeasureCfg {
		return Singleton.get(TeasureCfg);
	}
}
