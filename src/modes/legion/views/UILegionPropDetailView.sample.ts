import { LegionUpType, MgrUi, PROP_TYPE, UIPrefabs } from "../../../core";
import { sampleRun } from "./sampleRun";

export function open(): void {
	sampleRun();
	const waveData = { id: 1, propId: PROP_TYPE.ASPD, upNumValue: 10, enemy: [], isPowerEnemy: false };
	const upType = LegionUpType.Plimber;
	void MgrUi.Instance.openViewAsync(UIPrefabs.LegionPropDetailView, {
		data: { waveData: { ...waveData, upType }, heroNum: 3, upType },
	});
}
