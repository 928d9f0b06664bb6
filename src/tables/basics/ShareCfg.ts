import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class ShareCfg extends ICfgParse {
	override readonly jsonFileName = "share";

	static get Instance(): ShareCfg {
		return Singleton.get(ShareCfg);
	}
}
