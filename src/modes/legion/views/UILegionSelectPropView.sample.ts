/*
 * Sets up a sample parade first, then opens the choice for wave 1.
 */
import { MgrUi, UIPrefabs } from "../../../core";
import { sampleRun } from "./sampleRun";

export function open(): void {
	sampleRun();
	void MgrUi.Instance.openViewAsync(UIPrefabs.LegionSelectPropView, { data: { wave: 1, heroNum: 3 } });
}
