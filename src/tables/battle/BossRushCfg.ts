import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class BossRushCfg extends ICfgParse {
	override readonly jsonFileName = "bossRush";

	static get Instance(): BossRushCfg {
		return Singleton.get(BossRushCfg);
	}
}
