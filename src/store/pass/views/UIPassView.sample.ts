/*
 * Earns experience below level 3 and requests a normal reward before opening the pass view.
 */
import { MgrUi, UIPrefabs } from "../../../core";
import { MgrPass } from "../MgrPass";

export function open(): void {
	const pass = MgrPass.Instance;
	if (pass.level < 3) pass.addExp(70);
	pass.receiveNormallReward(1, { x: 0, y: 0 });
	void MgrUi.Instance.openViewAsync(UIPrefabs.PassView);
}
