import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class LegionHeroCfg extends ICfgParse {
	override readonly jsonFileName = "legionHero";

	static get Instance(): LegionHeroCfg {
		return Singleton.get(LegionHeroCfg);
	}
}
