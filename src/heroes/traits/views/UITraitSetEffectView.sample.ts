/*
 * Rolls traits for the sample player, then opens the window of set effects on them.
 */
import { MgrUi, UIPrefabs } from "../../../core";
import { enrichSamplePlayer } from "../../../player/samplePlayer";
import { MgrTrait } from "../MgrTrait";

export function open(): void {
	enrichSamplePlayer();
	MgrTrait.Instance.requestChange();
	void MgrUi.Instance.openViewAsync(UIPrefabs.TraitSetEffectView);
}
