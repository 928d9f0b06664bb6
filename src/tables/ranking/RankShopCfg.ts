import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class RankShopCfg extends ICfgParse {
	override readonly jsonFileName = "rankShop";

	static get Instance(): RankShopCfg {
		return Singleton.get(RankShopCfg);
	}
}
