/*
 * Hands 1, 2 and 4 to buySampleTreasures, then opens the cabinet.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { buySampleTreasures } from "./sampleTreasures";

export function open(): void {
	buySampleTreasures(1, 2, 4);
	void MgrUi.Instance.openViewAsync(UIPrefabs.UITeasureView);
}
