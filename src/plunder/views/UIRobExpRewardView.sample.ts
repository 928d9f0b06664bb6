/*
 * Opens the list of level rewards on the sample island.
 */
import { UIPrefabs } from "../../core";
import { openOnIsland } from "./sampleIsland";

export function open(): void {
	openOnIsland(UIPrefabs.UIRobExpRewardView);
}
