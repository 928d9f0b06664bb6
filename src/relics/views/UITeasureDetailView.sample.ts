/*
 * Hands 1 to buySampleTreasures, then opens the detail view on kind 1.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { buySampleTreasures } from "./sampleTreasures";

export function open(): void {
	buySampleTreasures(1);
	void MgrUi.Instance.openViewAsync(UIPrefabs.UITeasureDetailView, { data: 1 });
}
