/*
 * Opens the bag with sample toys, granted before the view reads them.
 */
import { MgrUi, UIPrefabs } from "../../../core";
import { grantSampleToys } from "../sampleToys";

export function open(): void {
	grantSampleToys();
	void MgrUi.Instance.openViewAsync(UIPrefabs.UIToyView);
}
