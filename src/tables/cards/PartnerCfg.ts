/*
 * Chains the partners in table order and indexes them by quality for lookups and summed draw
 * weights. `loaded` must replace the rows before it groups them, or the index would lack `next`.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { decoded, groupBy, type Index, sumOf } from "../reading";
import type { PartnerInfo, PartnerRow } from "./rows";

@Singleton
export class PartnerCfg extends RowsCfg<PartnerInfo> {
	override readonly jsonFileName = "partner";

	private qualityCfgs: Index<PartnerInfo> = {};

	static get Instance(): PartnerCfg {
		return Singleton.get(PartnerCfg);
	}

	override loaded(): void {
		const stored = this.rows;
		// The chain runs on across qualities: 31101 links to 32101, and the last partner gets -1.
		this.replaceRows<PartnerRow>((row, index) => ({
			...decoded(row, "atk", "atkUP"),
			next: stored[index + 1]?.id ?? -1,
		}));
		this.qualityCfgs = groupBy(this.rows, ({ quality }) => quality);
	}

	getQualityPartners(quality: number): readonly PartnerInfo[] {
		// The empty list lets `getQualityRateUp` come to 0 for a quality without partners.
		return this.qualityCfgs[quality] ?? [];
	}

	/** The summed draw weights of these. */
	getQualityRateUp(quality: number): number {
		return sumOf(this.getQualityPartners(quality), ({ rate }) => rate);
	}

	getAllPartnerId(): number[] {
		return this.rows.map(({ id }) => id);
	}
}
