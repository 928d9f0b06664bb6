import { GlobalEvent, MgrUi, UIPrefabs } from "../core";
import { director, globalEvents } from "../engine";

/** Shows the heroes' page with this tab in front, for the samples of what lies on the tabs. */
export function openHeroTab(tab: number): void {
	globalEvents.emit(GlobalEvent.CloseAllView);
	void MgrUi.Instance.openViewAsync(UIPrefabs.PageHero, { root: director.find("Canvas/game/pages")!, data: tab });
}
