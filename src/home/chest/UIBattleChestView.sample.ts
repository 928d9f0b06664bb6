/*
 * Opens the chest popup with a diamond chest that is ready.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { BattleChestData } from "../../player";

export function open(): void {
	const data = BattleChestData.Instance.createData(1, 1, 0);
	void MgrUi.Instance.openViewAsync(UIPrefabs.UIBattleChest, { data });
}
