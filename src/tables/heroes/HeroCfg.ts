/*
 * Gives the rows of the hero table through one shared instance, and lists their ids in row order.
 */
import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";
import type { HeroRow } from "./rows";

@Singleton
export class HeroCfg extends RowsCfg<HeroRow> {
	override readonly jsonFileName = "hero";

	static get Instance(): HeroCfg {
		return Singleton.get(HeroCfg);
	}

	getAllHeroId(): number[] {
		return this.rows.map(({ id }) => id);
	}
}
