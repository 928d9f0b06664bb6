import { enrichSamplePlayer } from "../../../player/samplePlayer";
import { openHeroTab } from "../../../ui/openHeroTab";
import { MgrTrait } from "../MgrTrait";

export function open(): void {
	enrichSamplePlayer();
	MgrTrait.Instance.requestChange();
	openHeroTab(4);
}
