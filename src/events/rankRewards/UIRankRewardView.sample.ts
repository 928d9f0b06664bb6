/*
 * Opens the result window for a won fight with 112 applause and 21 ribbons.
 */
import { MgrUi, UIPrefabs } from "../../core";

export function open(): void {
	const data = { rankId: 1, isWin: true, reward: { nums: [112, 21] } };
	void MgrUi.Instance.openViewAsync(UIPrefabs.UIRankRewardView, { data });
}
