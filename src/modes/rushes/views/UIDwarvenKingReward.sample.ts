import { MgrUi, UIPrefabs } from "../../../core";
import { drawKingsGifts } from "../kingsGifts";

export function open(): void {
	void MgrUi.Instance.openViewAsync(UIPrefabs.DwarvenKingReward, { data: drawKingsGifts(14) });
}
