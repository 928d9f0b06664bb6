import { ASSET_TYPE, MgrUi, UIPrefabs } from "../../core";
import { UserData } from "../../player";
import { MgrTeasure } from "../MgrTeasure";

export function open(): void {
	for (const coin of [ASSET_TYPE.RobCoin1, ASSET_TYPE.RobCoin2, ASSET_TYPE.RobCoin3]) {
		UserData.Instance.addItem(coin, 90_000);
	}
	MgrTeasure.Instance.buyTreasure(101);
	MgrTeasure.Instance.equip(101);
	void MgrUi.Instance.openViewAsync(UIPrefabs.UITeasureDetailView, { data: 1 });
}
