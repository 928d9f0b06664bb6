/*
 * Prepares the sample player first, then opens the shop's page through the global event.
 */
import { GlobalEvent, MenuToggleType } from "../../../core";
import { globalEvents } from "../../../engine";
import { enrichSamplePlayer } from "../../../player/samplePlayer";

export function open(): void {
	enrichSamplePlayer();
	globalEvents.emit(GlobalEvent.ShowPageView, MenuToggleType.Shop);
}
