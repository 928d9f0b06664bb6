/*
 * Adds 10 cubes, then asks to start research 1, which costs cubes, and opens the research page.
 */
import { ASSET_TYPE, MgrUi, UIPrefabs } from "../../core";
import { UserData } from "../../player";
import { MgrMineResearch } from "../MgrMineResearch";

export function open(): void {
	UserData.Instance.addItem(ASSET_TYPE.MineCube, 10);
	MgrMineResearch.Instance.lvup(1);
	void MgrUi.Instance.openViewAsync(UIPrefabs.MineResearchView);
}
