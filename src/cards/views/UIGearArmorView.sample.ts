/*
 * Opens the armour popup after the sample cards are granted.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { grantSampleCards } from "../sampleCards";

export function open(): void {
	grantSampleCards();
	void MgrUi.Instance.openViewAsync(UIPrefabs.Armor);
}
