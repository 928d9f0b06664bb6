import { GlobalEvent } from "../../core";
import { globalEvents } from "../../engine";
import { GuideTextCfg } from "../../tables";
import { GuideType } from "../GuideEnums";

/** The first page of the story; a tap turns it. */
export function fill(): void {
	globalEvents.emit(GlobalEvent.GuideTextShow, true, GuideType.MainLine, GuideTextCfg.Instance.get(1));
}
