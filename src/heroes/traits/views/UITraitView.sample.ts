import { ASSET_TYPE } from "../../../core";
import type { Node } from "../../../engine";
import { UserData } from "../../../player";
import { MgrTrait } from "../MgrTrait";
import { UITraitView } from "./UITraitView";

export function fill(page: Node): void {
	UserData.Instance.addItem(ASSET_TYPE.Tailt, 120);
	MgrTrait.Instance.requestChange();
	const view = page.getComponent(UITraitView)!;
	view.enabled = false;
	view.enabled = true;
}
