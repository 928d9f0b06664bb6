import { MgrUi, UIPrefabs } from "../../core";
import { UIHeroLevelPropIcon } from "./UIHeroLevelPropIcon";

export async function open(): Promise<void> {
	const heroes = await MgrUi.Instance.openViewAsync(UIPrefabs.HeroListView);
	heroes!.getComponentsInChildren(UIHeroLevelPropIcon)[2].node.emit("click");
}
