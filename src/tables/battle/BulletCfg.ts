import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class BulletCfg extends ICfgParse {
	override readonly jsonFileName = "bullet";

	static get Instance(): BulletCfg {
		return Singleton.get(BulletCfg);
	}
}
