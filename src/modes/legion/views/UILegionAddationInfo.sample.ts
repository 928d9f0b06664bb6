import { MgrUi, UIPrefabs } from "../../../core";
import { sampleRun } from "./sampleRun";

/** Beside the smallest squad that makes a better ring. */
export async function open(): Promise<void> {
	sampleRun();
	const squad = await MgrUi.Instance.openViewAsync(UIPrefabs.LegionAddHeroView);
	const marks = squad!.getChildByPath("panel/sizes")!.children.map((size) => size.getChildByName("lvNode"));
	marks.find((mark) => mark?.active)!.emit("touch-end");
}
