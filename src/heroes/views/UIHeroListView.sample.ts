import { ASSET_TYPE, MgrUi, UIPrefabs } from "../../core";
import { HeroData, UserData } from "../../player";

export function open(): void {
	UserData.Instance.addItem(ASSET_TYPE.SlimeExp, 240);
	for (const id of [41102, 42101, 46101]) if (!HeroData.Instance.getData(id)) HeroData.Instance.unlock(id);
	Object.assign(HeroData.Instance.getData(41101)!, { level: 38, exp: 60 });
	Object.assign(HeroData.Instance.getData(42101)!, { level: 107, exp: 60, breakNums: 1 });
	void MgrUi.Instance.openViewAsync(UIPrefabs.HeroListView);
}
