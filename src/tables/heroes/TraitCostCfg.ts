import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { TraitCostRow } from "./rows";

/** The price of a re-roll by the number of locked slots. */
@Singleton
export class TraitCostCfg extends RowsCfg<TraitCostRow> {
	override readonly jsonFileName = "traitCost";

	static get Instance(): TraitCostCfg {
		return Singleton.get(TraitCostCfg);
	}
}
