import { MgrUi, UIPrefabs } from "../../core";
import { MgrObtain } from "../../player";

export function open(): void {
	MgrObtain.Instance.genBonusReward();
	void MgrUi.Instance.openViewAsync(UIPrefabs.IdleBonusView);
}
