import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";

/** Weights of special draws, in the same form as those of the summon levels. */
@Singleton
export class SummonExtraCfg extends RowsCfg<readonly number[]> {
	override readonly jsonFileName = "summonExtra";

	static get Instance(): SummonExtraCfg {
		return Singleton.get(SummonExtraCfg);
	}
}
