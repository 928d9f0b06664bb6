import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class RingCfg extends ICfgParse {
	override readonly jsonFileName = "ring";

	static get Instance(): RingCfg {
		return Singleton.get(RingCfg);
	}
}
