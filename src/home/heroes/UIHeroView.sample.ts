import { GlobalEvent, LocalStorage, MenuToggleType } from "../../core";
import { globalEvents } from "../../engine";

export function open(): void {
	LocalStorage.setItem("user-unlock-GM", true);
	globalEvents.emit(GlobalEvent.ShowPageView, MenuToggleType.Hero);
}
