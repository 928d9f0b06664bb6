/*
 * Opens the view on the sample island, for building 4002 with nobody chosen.
 */
import { UIPrefabs } from "../../core";
import { openOnIsland } from "./sampleIsland";

export function open(): void {
	openOnIsland(UIPrefabs.UIRobAddHeroView, { buildingId: 4002, heroId: -1 });
}
