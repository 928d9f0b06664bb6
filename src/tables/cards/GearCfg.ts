/*
 * Links each piece of gear to the following one of its type and serves gear by type, by quality or
 * by both, with summed draw weights. `loaded` first replaces the rows and then builds both indexes
 * from them; the getters read those indexes.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { decoded, groupBy, type Index, sumOf } from "../reading";
import type { GearInfo, GearRow } from "./rows";

@Singleton
export class GearCfg extends RowsCfg<GearInfo> {
	override readonly jsonFileName = "gear";

	private qualityCfgs: Index<GearInfo> = {};
	private typeCfgs: Index<GearInfo> = {};

	static get Instance(): GearCfg {
		return Singleton.get(GearCfg);
	}

	override loaded(): void {
		const stored = this.rows;
		this.replaceRows<GearRow>((row, index) => {
			const following = stored[index + 1];
			// Only the very next row is compared, so gear of one type must lie together in merging
			// order. 11101 links to 11201 of the same type, but 11201 gets -1 when an armor row
			// follows.
			return {
				...decoded(row, "equip", "equipUP"),
				next: following && following.type === row.type ? following.id : -1,
			};
		});
		// Grouping comes after the replacement, so that the indexes hold gear with `next` and
		// decoded amounts.
		this.qualityCfgs = groupBy(this.rows, ({ quality }) => quality);
		this.typeCfgs = groupBy(this.rows, ({ type }) => type);
	}

	/**
	 * Gives undefined for a type without gear, whereas the quality getters give an empty list.
	 */
	getGears(type: number): readonly GearInfo[] | undefined {
		return this.typeCfgs[type];
	}

	getGearsWithQuality(type: number, quality: number): readonly GearInfo[] {
		return this.getQualityGears(quality).filter((gear) => gear.type === type);
	}

	/** The summed draw weights of these. */
	getGearsWithQualityUp(type: number, quality: number): number {
		return sumOf(this.getGearsWithQuality(type, quality), ({ rate }) => rate);
	}

	getQualityGears(quality: number): readonly GearInfo[] {
		return this.qualityCfgs[quality] ?? [];
	}

	/** The summed draw weights of these. */
	getQualityRateUp(quality: number): number {
		return sumOf(this.getQualityGears(quality), ({ rate }) => rate);
	}

	getAllGearId(): number[] {
		return this.rows.map(({ id }) => id);
	}
}
