import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class DwarvenKingCfg extends ICfgParse {
	override readonly jsonFileName = "dwarvenKing";

	static get Instance(): DwarvenKingCfg {
		return Singleton.get(DwarvenKingCfg);
	}
}
