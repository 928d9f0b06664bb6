import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { SevenLoginRow } from "./rows";

/** What each day of signing in gives. */
@Singleton
export class SevenLoginCfg extends RowsCfg<SevenLoginRow> {
	override readonly jsonFileName = "sevenLogin";

	static get Instance(): SevenLoginCfg {
		return Singleton.get(SevenLoginCfg);
	}
}
