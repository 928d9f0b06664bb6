/*
 * Holds the waves of a legion run and gives their number, which is simply the count of rows.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { LegionWaveRow } from "./rows";

@Singleton
export class LegionWaveCfg extends RowsCfg<LegionWaveRow> {
	override readonly jsonFileName = "legionWave";

	static get Instance(): LegionWaveCfg {
		return Singleton.get(LegionWaveCfg);
	}

	getWavesNum(): number {
		return this.rows.length;
	}
}
