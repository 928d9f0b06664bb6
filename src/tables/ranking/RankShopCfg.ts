import { Singleton } from "../../core";
import { PositionedGoodsCfg } from "./PositionedGoodsCfg";

/** Goods for ranking coins, at the places 0 to 8. */
@Singleton
export class RankShopCfg extends PositionedGoodsCfg {
	override readonly jsonFileName = "rankShop";

	static get Instance(): RankShopCfg {
		return Singleton.get(RankShopCfg);
	}
}
