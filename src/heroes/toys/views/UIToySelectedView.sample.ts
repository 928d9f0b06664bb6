/*
 * Opens the window on the toy in hand, so the sample toys are granted first.
 */
import { MgrUi, UIPrefabs } from "../../../core";
import { MgrToy } from "../MgrToy";
import { grantSampleToys } from "../sampleToys";

export function open(): void {
	grantSampleToys();
	void MgrUi.Instance.openViewAsync(UIPrefabs.UIToySelectedView, { data: { toyId: MgrToy.Instance.getEquipToyId() } });
}
