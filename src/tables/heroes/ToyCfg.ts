/*
 * Serves toys by id and, through an index that `loaded` builds from the rows, by quality.
 */
import { MAX_QUALITY, Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { groupBy, type Index } from "../reading";
import type { ToyRow } from "./rows";

@Singleton
export class ToyCfg extends RowsCfg<ToyRow> {
	override readonly jsonFileName = "toy";

	private qualityCfgs: Index<ToyRow> = {};

	static get Instance(): ToyCfg {
		return Singleton.get(ToyCfg);
	}

	override loaded(): void {
		this.qualityCfgs = groupBy(this.rows, ({ quality }) => quality);
	}

	getCfgsByQuality(quality: number): readonly ToyRow[] {
		return this.qualityCfgs[quality] ?? [];
	}

	/** The same toy in the next quality, −1 at the highest. */
	getNextQulityToyCfgId(id: number): number {
		// Counts on consecutive ids: 5105 of quality 6 gives 5106. An id without a row throws.
		return this.get(id)!.quality < MAX_QUALITY ? id + 1 : -1;
	}
}
