import { GuideType } from "../../core";
import { director, type Node } from "../../engine";
import { GuideMgr } from "../GuideMgr";
import { GuideUI } from "./GuideUI";

/** The first step that the guide ever shows, on the layer where it lives. */
export function fill(view: Node): void {
	view.parent = director.find("App");
	view.getComponent(GuideUI)!.show(GuideMgr.instance.getTaskMgr().getTask(GuideType.MainLine, 0, 0)!);
}
