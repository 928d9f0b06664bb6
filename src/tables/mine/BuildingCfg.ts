import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { BuildingRow } from "./rows";

/** The plunder buildings, by their item ids. */
@Singleton
export class BuildingCfg extends RowsCfg<BuildingRow> {
	override readonly jsonFileName = "building";

	static get Instance(): BuildingCfg {
		return Singleton.get(BuildingCfg);
	}
}
