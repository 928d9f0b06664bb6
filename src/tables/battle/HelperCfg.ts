import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { HelperRow } from "./rows";

/** Fighters that summoning skills call, by the skill's id. */
@Singleton
export class HelperCfg extends RowsCfg<HelperRow> {
	override readonly jsonFileName = "helper";

	static get Instance(): HelperCfg {
		return Singleton.get(HelperCfg);
	}
}
