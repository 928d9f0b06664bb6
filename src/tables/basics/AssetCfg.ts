import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class AssetCfg extends ICfgParse {
	override readonly jsonFileName = "assets";

	static get Instance(): AssetCfg {
		return Singleton.get(AssetCfg);
	}
}
