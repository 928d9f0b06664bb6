import { ASSET_TYPE, MgrUi, UIPrefabs } from "../../core";
import { HeroData, UserData } from "../../player";

/** The second break of a hero, which has its price. */
export function open(): void {
	UserData.Instance.addDiams(24000);
	UserData.Instance.addItem(ASSET_TYPE.SlimeBreakExp, 40);
	const heroId = 41101;
	Object.assign(HeroData.Instance.getData(heroId)!, { level: 120, breakNums: 1 });
	void MgrUi.Instance.openViewAsync(UIPrefabs.UIBreakView, { data: { heroId } });
}
