/*
 * Empties the given buildings one after the other, reports each to analytics and opens a single
 * popup for all of them. The order in `collectOne` matters: the report is put together after the
 * taking, so the level and the purse in it already include what was taken.
 */
import { GlobalEvent, MgrUi, UIPrefabs } from "../../core";
import { globalEvents } from "../../engine";
import { AnalyticsManager } from "../../platform";
import { UserData } from "../../player";
import type { Takings } from "../buildings";
import { MgrRob } from "../MgrRob";

/** Empties buildings into the purse and shows what was in them. */
export function collect(buildingIds: readonly number[]): void {
	// Keeps one entry per id in the given order; without ids no popup opens.
	const receiveInfos = buildingIds.map(collectOne);
	if (receiveInfos.length > 0)
		void MgrUi.Instance.openViewAsync(UIPrefabs.UIRobObtainCionView, { data: { receiveInfos } });
}

function collectOne(id: number): Takings {
	const rob = MgrRob.Instance;
	const takings = rob.receiveOutCoinAndExp(id);
	// Sent after the taking, so that listeners read the new experience.
	globalEvents.emit(GlobalEvent.RefreshRobLevel, id);
	const { level, heroId } = rob.getBuildInfo(id)!;
	AnalyticsManager.getInstance().reportPlunderBuildingOut({
		Plunder_BuildingId: id,
		Plunder_BuildingType: String(rob.getBuildingCfg(id).buildingType),
		Plunder_BuildingLevel: level,
		Plunder_Level: rob.getRobDataInfo().robLevel,
		Plunder_HeroId: heroId,
		PlunderExp_Num: Number(takings.exp),
		PreciousCoin_Num: `${takings.coinType}|${UserData.Instance.getItem(takings.coinType)}`,
		PreciousCoin_Count: takings.coin,
	});
	return takings;
}
