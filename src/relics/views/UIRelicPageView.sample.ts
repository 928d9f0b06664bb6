/*
 * Unlocks the relics and finds the sample ones before opening hero tab 2.
 */
import { UNLOCKSYS_ID } from "../../core";
import { UnlockData } from "../../player";
import { openHeroTab } from "../../ui/openHeroTab";
import { findSampleRelics } from "./sampleRelics";

export function open(): void {
	UnlockData.Instance.unlock(UNLOCKSYS_ID.Relices);
	findSampleRelics();
	openHeroTab(2);
}
