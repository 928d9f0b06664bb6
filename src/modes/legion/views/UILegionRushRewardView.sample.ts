/*
 * Opens the reward popup with what `drawParadeGifts(10)` answers, without a parade.
 */
import { MgrUi, UIPrefabs } from "../../../core";
import { drawParadeGifts } from "../paradeGifts";

export function open(): void {
	void MgrUi.Instance.openViewAsync(UIPrefabs.LegionRushRewardView, { data: drawParadeGifts(10) });
}
