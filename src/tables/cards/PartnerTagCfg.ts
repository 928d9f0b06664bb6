import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class PartnerTagCfg extends ICfgParse {
	override readonly jsonFileName = "partnerTag";

	static get Instance(): PartnerTagCfg {
		return Singleton.get(PartnerTagCfg);
	}
}
