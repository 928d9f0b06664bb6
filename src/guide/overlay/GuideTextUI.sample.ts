import { GuideType } from "../../core";
import type { Node } from "../../engine";
import { GuideTextCfg } from "../../tables";
import { GuideTextUI } from "./GuideTextUI";

/** The first page of the story; a tap turns it. */
export function fill(view: Node): void {
	view.getComponent(GuideTextUI)!.open(true, GuideType.MainLine, GuideTextCfg.Instance.get(1)!);
}
