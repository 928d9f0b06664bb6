import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";

@Singleton
export class SysUnlockCfg extends ICfgParse {
	override readonly jsonFileName = "levelUnlock";

	static get Instance(): SysUnlockCfg {
		return Singleton.get(SysUnlockCfg);
	}
}
