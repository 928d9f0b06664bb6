import { MgrUi, UIPrefabs } from "../../../core";
import { MgrAds, OpenUIType } from "../../../platform";
import { BattleLegionRush } from "../BattleLegionRush";

/** Clears the views away and sends the enemies of the chosen gift. */
export function startWave(): void {
	const mode = BattleLegionRush.Instance;
	mode.delegate.resume();
	const { LegionPropDetailView, LegionSelectPropView, LegionAddHeroView } = UIPrefabs;
	for (const { url } of [LegionPropDetailView, LegionSelectPropView, LegionAddHeroView]) MgrUi.Instance.closeView(url);
	MgrAds.Instance.showBanner(OpenUIType.Rush);
	void mode.enterBattle();
}
