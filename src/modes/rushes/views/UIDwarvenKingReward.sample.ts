/*
 * Opens the king's popup with gifts drawn for level 14; the record is saved first because the view
 * reads it from UserData, and this overwrites the stored one.
 */
import { MgrUi, UIPrefabs } from "../../../core";
import { UserData } from "../../../player";
import { drawKingsGifts } from "../kingsGifts";

export function open(): void {
	UserData.Instance.saveDwarvenKingDamageRecord("12.4A");
	void MgrUi.Instance.openViewAsync(UIPrefabs.DwarvenKingReward, { data: drawKingsGifts(14) });
}
