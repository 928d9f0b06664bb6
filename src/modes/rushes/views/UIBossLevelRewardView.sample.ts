/*
 * Opens the popup of a won dungeon with made-up data, without a fight before it.
 */
import { ASSET_TYPE, GAME_LEVEL_TYPE, MgrUi, UIPrefabs } from "../../../core";

export function open(): void {
	const data = { asset: ASSET_TYPE.Diamond, count: 560, type: GAME_LEVEL_TYPE.BossRush };
	void MgrUi.Instance.openViewAsync(UIPrefabs.BossLevelReward, { data });
}
