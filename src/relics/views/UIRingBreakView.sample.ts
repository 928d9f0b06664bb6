/*
 * Shows the salvage window with up to three sample rings already chosen.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { MgrRing } from "../MgrRing";
import { makeSampleRings } from "../sampleRings";

export async function open(): Promise<void> {
	makeSampleRings();
	await MgrUi.Instance.openViewAsync(UIPrefabs.UIRingBreakView);
	// Has to wait for the opening, because the view clears the choice in onEnable.
	for (const id of MgrRing.Instance.getCanBreakList().slice(0, 3)) MgrRing.Instance.selectRing(id, true);
}
