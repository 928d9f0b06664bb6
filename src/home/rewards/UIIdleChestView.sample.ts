import { MgrUi, UIPrefabs } from "../../core";
import { services } from "../../engine";
import { MgrObtain } from "../../player";

/** After a night. */
export function open(): void {
	const now = services.now;
	services.now = () => now() + 8.5 * 3600 * 1000;
	MgrObtain.Instance.syncData();
	services.now = now;
	void MgrUi.Instance.openViewAsync(UIPrefabs.IdleChestView);
}
