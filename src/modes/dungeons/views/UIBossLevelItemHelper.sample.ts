/*
 * Opens the explanation of one dungeon, with its mode as data.
 */
import { GAME_LEVEL_TYPE, MgrUi, UIBossLevelItemHelperPrefab } from "../../../core";

export function open(): void {
	const data = GAME_LEVEL_TYPE.CaveRush;
	void MgrUi.Instance.openViewAsync(UIBossLevelItemHelperPrefab, { data });
}
