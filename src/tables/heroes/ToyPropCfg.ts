import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class ToyPropCfg extends ICfgParse {
	override readonly jsonFileName = "toyProp";

	static get Instance(): ToyPropCfg {
		return Singleton.get(ToyPropCfg);
	}
}
