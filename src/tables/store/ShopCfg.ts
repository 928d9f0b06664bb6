import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class ShopCfg extends ICfgParse {
	override readonly jsonFileName = "shop";

	static get Instance(): ShopCfg {
		return Singleton.get(ShopCfg);
	}
}
