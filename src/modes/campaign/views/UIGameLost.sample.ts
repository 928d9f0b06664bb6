import { MgrUi, UIPrefabs } from "../../../core";
import { enrichSamplePlayer } from "../../../player/samplePlayer";

/** Somebody has lost who could do something about it. */
export function open(): void {
	enrichSamplePlayer();
	void MgrUi.Instance.openViewAsync(UIPrefabs.GameLost);
}
