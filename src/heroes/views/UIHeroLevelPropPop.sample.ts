import { MgrUi, UIPrefabs } from "../../core";
import { raiseSampleHeroes } from "./sampleHeroes";
import { UIHeroLevelPropIcon } from "./UIHeroLevelPropIcon";

/** Tells of the next gift that the hero can reach. */
export async function open(): Promise<void> {
	raiseSampleHeroes();
	const heroes = await MgrUi.Instance.openViewAsync(UIPrefabs.HeroListView);
	heroes!.getComponentsInChildren(UIHeroLevelPropIcon)[4].node.emit("click");
}
