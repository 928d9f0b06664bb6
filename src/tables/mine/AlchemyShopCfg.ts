import { Singleton } from "../../core";
import { PositionedGoodsCfg } from "../ranking/PositionedGoodsCfg";

/** Goods for alchemy coins, at the places 1 to 12. */
@Singleton
export class AlchemyShopCfg extends PositionedGoodsCfg {
	override readonly jsonFileName = "alchemyShop";

	static get Instance(): AlchemyShopCfg {
		return Singleton.get(AlchemyShopCfg);
	}
}
