import { GameConst, Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";
import type { ConstTable } from "./rows";

/** Tuning numbers that take the place of the built-in ones. */
@Singleton
export class ConstCfg extends ICfgParse<ConstTable> {
	override readonly jsonFileName = "const";

	static get Instance(): ConstCfg {
		return Singleton.get(ConstCfg);
	}

	override loaded(): void {
		Object.assign(GameConst, this._cfg);
	}
}
