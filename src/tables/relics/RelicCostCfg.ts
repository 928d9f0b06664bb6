import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { decoded } from "../reading";
import type { RelicCostRow } from "./rows";

/** The price of the next find, by the number of relics found. */
@Singleton
export class RelicCostCfg extends RowsCfg<RelicCostRow> {
	override readonly jsonFileName = "relicCost";

	static get Instance(): RelicCostCfg {
		return Singleton.get(RelicCostCfg);
	}

	override loaded(): void {
		this.replaceRows<RelicCostRow>((row) => decoded(row, "cost"));
	}
}
