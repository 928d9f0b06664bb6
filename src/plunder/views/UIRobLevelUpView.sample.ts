/*
 * Opens the popup for level 4 alone, so no other follows.
 */
import { UIPrefabs } from "../../core";
import { openOnIsland } from "./sampleIsland";

export function open(): void {
	openOnIsland(UIPrefabs.UIRobLevelUpView, { upLevels: [4], curIndex: 0 });
}
