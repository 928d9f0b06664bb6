/*
 * Opens the odds popup for skills at level 4, which `initData` fills after loading.
 */
import { MgrUi, SUMMON_TYPE, UIPrefabs } from "../../../core";
import { UISummonRateView } from "./UISummonRateView";

export async function open(): Promise<void> {
	const view = await MgrUi.Instance.openViewAsync(UIPrefabs.UISummonRateView);
	view!.getComponent(UISummonRateView)!.initData(4, SUMMON_TYPE.Skill);
}
