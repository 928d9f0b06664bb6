import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class SummonExtraCfg extends ICfgParse {
	override readonly jsonFileName = "summonExtra";

	static get Instance(): SummonExtraCfg {
		return Singleton.get(SummonExtraCfg);
	}
}
