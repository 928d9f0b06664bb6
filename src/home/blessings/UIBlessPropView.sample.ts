import { MgrBless } from "../../battle";
import { MgrUi, UIPrefabs } from "../../core";
import { BlessData } from "../../player";

/** One blessing is at work, one has been used for days, one is still to be tried. */
export function open(): void {
	Object.assign(BlessData.Instance.getData(1), { level: 4, exp: 2 });
	Object.assign(BlessData.Instance.getData(2), { level: 3, exp: 3 });
	MgrBless.Instance.switchOn(1);
	void MgrUi.Instance.openViewAsync(UIPrefabs.BlessPropView);
}
