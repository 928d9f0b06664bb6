import { MgrUi, PLUNDER_COINS, UIPrefabs } from "../../core";
import { UserData } from "../../player";
import { MgrTeasure } from "../MgrTeasure";

export function open(): void {
	for (const coin of PLUNDER_COINS) {
		UserData.Instance.addItem(coin, 90_000);
	}
	MgrTeasure.Instance.buyTreasure(101);
	MgrTeasure.Instance.equip(101);
	void MgrUi.Instance.openViewAsync(UIPrefabs.UITeasureDetailView, { data: 1 });
}
