import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class EnemyCfg extends ICfgParse {
	override readonly jsonFileName = "enemy";

	static get Instance(): EnemyCfg {
		return Singleton.get(EnemyCfg);
	}
}
