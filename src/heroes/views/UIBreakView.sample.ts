import { MgrUi, UIPrefabs } from "../../core";

export function open(): void {
	void MgrUi.Instance.openViewAsync(UIPrefabs.UIBreakView, { data: { heroId: 41101 } });
}
