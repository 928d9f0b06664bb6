import { Singleton } from "../../core";
import { ICfgParse } from "../ICfgParse";
import type { Table } from "../RowsCfg";

/** How much less a building makes with a hero below its level. */
@Singleton
export class PlunderHeroCfg extends ICfgParse<Table<number>> {
	override readonly jsonFileName = "plunderHero";

	static get Instance(): PlunderHeroCfg {
		return Singleton.get(PlunderHeroCfg);
	}

	/** Percent lost when the hero lacks so many levels; from the last gap of the table on the loss stays the same. */
	get(gap: number): number {
		const gaps = Object.keys(this._cfg).length;
		return this._cfg[Math.min(gap, gaps)] ?? 0;
	}
}
