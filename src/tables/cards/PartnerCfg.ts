import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class PartnerCfg extends ICfgParse {
	override readonly jsonFileName = "partner";

	static get Instance(): PartnerCfg {
		return Singleton.get(PartnerCfg);
	}
}
