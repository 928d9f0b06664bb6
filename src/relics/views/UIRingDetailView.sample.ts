/*
 * Makes the sample rings first, since the view lists them on opening.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { makeSampleRings } from "../sampleRings";

export function open(): void {
	makeSampleRings();
	void MgrUi.Instance.openViewAsync(UIPrefabs.UIRingDetailView);
}
