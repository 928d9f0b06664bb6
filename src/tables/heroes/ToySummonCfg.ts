import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class ToySummonCfg extends ICfgParse {
	override readonly jsonFileName = "toySummon";

	static get Instance(): ToySummonCfg {
		return Singleton.get(ToySummonCfg);
	}
}
