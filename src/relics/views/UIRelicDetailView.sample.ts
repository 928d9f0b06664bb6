/*
 * Finds the sample relics first, then opens the view for kind 1.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { findSampleRelics } from "./sampleRelics";

export function open(): void {
	findSampleRelics();
	void MgrUi.Instance.openViewAsync(UIPrefabs.RelicDetailView, { data: 1 });
}
