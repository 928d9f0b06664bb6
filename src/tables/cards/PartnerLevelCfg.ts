import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class PartnerLevelCfg extends ICfgParse {
	override readonly jsonFileName = "partnerLevel";

	static get Instance(): PartnerLevelCfg {
		return Singleton.get(PartnerLevelCfg);
	}
}
