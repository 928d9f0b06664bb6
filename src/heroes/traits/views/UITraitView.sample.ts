/*
 * Rolls traits for the sample player, sees that some slot is locked, then opens hero tab 4.
 */
import { enrichSamplePlayer } from "../../../player/samplePlayer";
import { openHeroTab } from "../../../ui/openHeroTab";
import { MgrTrait } from "../MgrTrait";

export function open(): void {
	enrichSamplePlayer();
	const traits = MgrTrait.Instance;
	traits.requestChange();
	if (traits.getLockCnt() === 0) traits.changeLockStatus(1);
	openHeroTab(4);
}
