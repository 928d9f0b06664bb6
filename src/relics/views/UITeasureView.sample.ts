import { ASSET_TYPE, MgrUi, UIPrefabs } from "../../core";
import { UserData } from "../../player";
import { TeasureCfg } from "../../tables";
import { MgrTeasure } from "../MgrTeasure";

export function open(): void {
	UserData.Instance.addItem(ASSET_TYPE.RobCoin1, 90_000);
	for (const id of [1, 2, 4].map((type) => TeasureCfg.Instance.getTypeIds(type)![0]!)) {
		MgrTeasure.Instance.buyTreasure(id);
		MgrTeasure.Instance.equip(id);
	}
	void MgrUi.Instance.openViewAsync(UIPrefabs.UITeasureView);
}
