import { NumberPlus, Singleton } from "../../core";
import type { BigAmount } from "../fields";
import { GroupsCfg } from "../RowsCfg";

/** Forks from each level to the next, by type of relic. */
@Singleton
export class RelicLevelCfg extends GroupsCfg<BigAmount> {
	override readonly jsonFileName = "relicLevel";

	static get Instance(): RelicLevelCfg {
		return Singleton.get(RelicLevelCfg);
	}

	override loaded(): void {
		this.replaceRows<BigAmount>(NumberPlus.decode);
	}

	getCost(type: number, level: number): BigAmount {
		return this.get(type, level)!;
	}
}
