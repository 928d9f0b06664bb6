import { MgrUi, UIPrefabs } from "../../core";
import { MgrObtain } from "../../player";
import { sleepOver } from "./sampleNight";

export function open(): void {
	sleepOver();
	MgrObtain.Instance.genBonusReward();
	void MgrUi.Instance.openViewAsync(UIPrefabs.IdleBonusView);
}
