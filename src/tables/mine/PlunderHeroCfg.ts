import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class PlunderHeroCfg extends ICfgParse {
	override readonly jsonFileName = "plunderHero";

	static get Instance(): PlunderHeroCfg {
		return Singleton.get(PlunderHeroCfg);
	}
}
