/*
 * Raises the sample heroes before it opens the list that shows them.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { raiseSampleHeroes } from "./sampleHeroes";

export function open(): void {
	raiseSampleHeroes();
	void MgrUi.Instance.openViewAsync(UIPrefabs.HeroListView);
}
