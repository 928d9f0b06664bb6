import { LegionUpType, LocalStorage, MgrUi, PROP_TYPE, UIPrefabs } from "../../../core";
import { sampleRun } from "./sampleRun";

/** Before a wave in the middle of a parade, when the first hints have been seen. */
export function open(): void {
	LocalStorage.setItem("LegionRewardWeakGuide", 1);
	sampleRun();
	const waveData = { id: 1, propId: PROP_TYPE.ASPD, upNumValue: 10, enemy: [], isPowerEnemy: false };
	const upType = LegionUpType.Plimber;
	void MgrUi.Instance.openViewAsync(UIPrefabs.LegionPropDetailView, {
		data: { waveData: { ...waveData, upType }, heroNum: 3, upType },
	});
}
