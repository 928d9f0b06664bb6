import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class ConstCfg extends ICfgParse {
	override readonly jsonFileName = "const";

	static get Instance(): ConstCfg {
		return Singleton.get(ConstCfg);
	}
}
