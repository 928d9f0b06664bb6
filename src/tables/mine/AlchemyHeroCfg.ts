import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class AlchemyHeroCfg extends ICfgParse {
	override readonly jsonFileName = "alchemyHero";

	static get Instance(): AlchemyHeroCfg {
		return Singleton.get(AlchemyHeroCfg);
	}
}
