/*
 * Keeps two indexes of trait ids, by quality and by attribute, which `loaded` derives from the
 * rows. The lookups and the draw read only these.
 */
import { Singleton, Utils } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { type Index, idsBy } from "../reading";
import type { TraitRow } from "./rows";

@Singleton
export class TraitCfg extends RowsCfg<TraitRow> {
	override readonly jsonFileName = "trait";

	private qualityProps: Index<number> = {};
	private props: Index<number> = {};

	static get Instance(): TraitCfg {
		return Singleton.get(TraitCfg);
	}

	override loaded(): void {
		this.qualityProps = idsBy(this.rows, ({ quality }) => quality);
		this.props = idsBy(this.rows, ({ propType }) => propType);
	}

	getQuailtyCfgs(quality: number): readonly number[] | undefined {
		return this.qualityProps[quality];
	}

	getPropCfgs(type: number): readonly number[] | undefined {
		return this.props[type];
	}

	/** The attributes that have traits, as texts. */
	getAllProps(): string[] {
		// Whole-number keys come in ascending order, whatever the order of the rows.
		return Object.keys(this.props);
	}

	/** Any trait of that quality. */
	random(quality: number): number | undefined {
		const ids = this.qualityProps[quality] ?? [];
		// An empty list has no element at any index, so a quality without traits gives undefined.
		return ids[Utils.randomInt(ids.length)];
	}
}
