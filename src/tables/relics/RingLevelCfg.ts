import { Singleton } from "../../core";
import { GroupsCfg } from "../RowsCfg";
import type { RingLevelRow } from "./rows";

/** Bonuses by quality, then ring level and strengthen level together. */
@Singleton
export class RingLevelCfg extends GroupsCfg<RingLevelRow> {
	override readonly jsonFileName = "ringLevel";

	static get Instance(): RingLevelCfg {
		return Singleton.get(RingLevelCfg);
	}
}
