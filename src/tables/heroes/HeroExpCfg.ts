import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class HeroExpCfg extends ICfgParse {
	override readonly jsonFileName = "heroLevelExp";

	static get Instance(): HeroExpCfg {
		return Singleton.get(HeroExpCfg);
	}
}
