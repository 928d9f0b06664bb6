/*
 * Buys up to 40 mastery levels for the sample player, then opens the hero tab.
 */
import { enrichSamplePlayer } from "../../../player/samplePlayer";
import { openHeroTab } from "../../../ui/openHeroTab";
import { MgrMastery } from "../MgrMastery";

const PURCHASES = 40;

export function open(): void {
	enrichSamplePlayer();
	const mastery = MgrMastery.Instance;
	// The search stops at the first purchase that succeeds, so a round buys one level at most.
	for (let i = 0; i < PURCHASES; i++) [...mastery.getAllDatas().keys()].find((id) => mastery.lvup(id));
	openHeroTab(3);
}
