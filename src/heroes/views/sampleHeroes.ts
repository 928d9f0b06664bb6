import { ASSET_TYPE } from "../../core";
import { HeroData, UserData } from "../../player";

/** One who has broken through. */
export const BROKEN_HERO = 42101;

/** Some heroes of different levels, and what makes them grow. */
export function raiseSampleHeroes(): void {
	UserData.Instance.addItem(ASSET_TYPE.SlimeExp, 240);
	for (const id of [41102, BROKEN_HERO, 46101]) if (!HeroData.Instance.getData(id)) HeroData.Instance.unlock(id);
	Object.assign(HeroData.Instance.getData(41101)!, { level: 38, exp: 60 });
	Object.assign(HeroData.Instance.getData(BROKEN_HERO)!, { level: 107, exp: 60, breakNums: 1 });
}
