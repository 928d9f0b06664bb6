/*
 * Opens the result at wave 15 as won, since even an empty gift list is truthy.
 */
import { MgrUi, UIPrefabs } from "../../../core";
import { sampleRun } from "./sampleRun";

export function open(): void {
	void MgrUi.Instance.openViewAsync(UIPrefabs.LegionEndView, { data: { wave: 15, ringId: sampleRun(), gifts: [] } });
}
