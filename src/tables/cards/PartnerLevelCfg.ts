/*
 * Applies the shared card level loading to the "partnerLevel" table, as a singleton.
 */
import { Singleton } from "../../core";
import { CardLevelsCfg } from "./CardLevelsCfg";

@Singleton
export class PartnerLevelCfg extends CardLevelsCfg {
	override readonly jsonFileName = "partnerLevel";

	static get Instance(): PartnerLevelCfg {
		return Singleton.get(PartnerLevelCfg);
	}
}
