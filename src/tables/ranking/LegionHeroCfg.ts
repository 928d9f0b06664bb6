import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import { sumOf } from "../reading";
import type { LegionHeroRow } from "./rows";

/** What the size of the squad does for the ring of the run. */
@Singleton
export class LegionHeroCfg extends RowsCfg<LegionHeroRow> {
	override readonly jsonFileName = "legionHero";

	static get Instance(): LegionHeroCfg {
		return Singleton.get(LegionHeroCfg);
	}

	/** The bonus of a kind that a squad of this size has earned, all smaller sizes included. */
	getTotalAddValue(size: number, kind: number): number {
		const earned = this.rows.filter(({ id, ringAdd }) => id <= size && ringAdd === kind);
		return sumOf(earned, ({ ringAddNum }) => ringAddNum);
	}
}
