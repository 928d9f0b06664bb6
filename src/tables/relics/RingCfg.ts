import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { groupBy, type Index } from "../reading";
import type { RingRow } from "./rows";

/** Where rings come from. */
@Singleton
export class RingCfg extends RowsCfg<RingRow> {
	override readonly jsonFileName = "ring";

	private qualityCfgs: Index<RingRow> = {};

	static get Instance(): RingCfg {
		return Singleton.get(RingCfg);
	}

	override loaded(): void {
		this.qualityCfgs = groupBy(this.rows, ({ quality }) => quality);
	}

	getCfgsByQuality(quality: number): readonly RingRow[] {
		return this.qualityCfgs[quality] ?? [];
	}

	/** The origin that stands for a ring not yet owned: the first of the table. */
	getOriginRingId(): number {
		return this.rows[0].id;
	}
}
