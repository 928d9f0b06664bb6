/*
 * Opens the roulette view and returns without waiting for it.
 */
import { MgrUi, UIPrefabs } from "../../core";

export function open(): void {
	void MgrUi.Instance.openViewAsync(UIPrefabs.RouletteView);
}
