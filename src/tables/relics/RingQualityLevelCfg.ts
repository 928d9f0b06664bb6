import { Singleton } from "../../core";
import { GroupsCfg } from "../RowsCfg";
import type { RingQualityLevelRow } from "./rows";

/** Ring chips by quality, then strengthen level from 0. */
@Singleton
export class RingQualityLevelCfg extends GroupsCfg<RingQualityLevelRow> {
	override readonly jsonFileName = "ringQualityLevel";

	static get Instance(): RingQualityLevelCfg {
		return Singleton.get(RingQualityLevelCfg);
	}
}
