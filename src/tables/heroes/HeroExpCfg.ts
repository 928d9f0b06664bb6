import { Singleton } from "../../core";
import { RowsCfg } from "../RowsCfg";

/** Experience from each hero level to the next. */
@Singleton
export class HeroExpCfg extends RowsCfg<number> {
	override readonly jsonFileName = "heroLevelExp";

	static get Instance(): HeroExpCfg {
		return Singleton.get(HeroExpCfg);
	}

	/** The highest level that any hero can reach. */
	getMaxLv(): number {
		return this.highestKey;
	}
}
