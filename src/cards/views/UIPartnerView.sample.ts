import { GlobalEvent, MenuToggleType } from "../../core";
import { globalEvents } from "../../engine";
import { grantSampleCards } from "../sampleCards";

export function open(): void {
	grantSampleCards();
	globalEvents.emit(GlobalEvent.ShowPageView, MenuToggleType.Partner);
}
