import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class ToyCfg extends ICfgParse {
	override readonly jsonFileName = "toy";

	static get Instance(): ToyCfg {
		return Singleton.get(ToyCfg);
	}
}
