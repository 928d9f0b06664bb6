/*
 * Prepares idle income, syncs it and only then opens the chest window.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { MgrObtain } from "../../player";
import { sleepOver } from "./sampleNight";

/** After a night. */
export function open(): void {
	sleepOver();
	MgrObtain.Instance.syncData();
	void MgrUi.Instance.openViewAsync(UIPrefabs.IdleChestView);
}
