/*
 * Opens the end window with an invented settlement: place 1 shows as 2, and ids and nums pair up
 * by index.
 */
import { ASSET_TYPE, MgrUi, RANK_TYPE, UIPrefabs } from "../../../core";
import type { Settlement } from "../MgrRankAct";

export function open(): void {
	const data: Settlement = {
		rankId: 1,
		place: 1,
		league: RANK_TYPE.QingTong,
		nextLeague: RANK_TYPE.BaiYing,
		ids: [ASSET_TYPE.RankCoin, ASSET_TYPE.Diamond, ASSET_TYPE.SlimeBreakExp],
		nums: [1800, 1700, 10],
	};
	void MgrUi.Instance.openViewAsync(UIPrefabs.UIRankEndView, { data });
}
