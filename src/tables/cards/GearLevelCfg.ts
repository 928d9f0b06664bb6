/*
 * Applies the shared card level loading to the "gearLevel" table, as a singleton.
 */
import { Singleton } from "../../core";
import { CardLevelsCfg } from "./CardLevelsCfg";

@Singleton
export class GearLevelCfg extends CardLevelsCfg {
	override readonly jsonFileName = "gearLevel";

	static get Instance(): GearLevelCfg {
		return Singleton.get(GearLevelCfg);
	}
}
