import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";

@Singleton
export class AlchemyHeroCfg extends RowsCfg<number> {
	override readonly jsonFileName = "alchemyHero";

	static get Instance(): AlchemyHeroCfg {
		return Singleton.get(AlchemyHeroCfg);
	}

	/** Percent of progress that one finished make adds for a hero of this grade. */
	getPerProgress(grade: number): number {
		return this.get(grade) ?? 0;
	}
}
