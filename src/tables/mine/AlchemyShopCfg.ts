import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class AlchemyShopCfg extends ICfgParse {
	override readonly jsonFileName = "alchemyShop";

	static get Instance(): AlchemyShopCfg {
		return Singleton.get(AlchemyShopCfg);
	}
}
