/*
 * Opens the mine editor as a sample, without waiting for it.
 */
import { openMineEditor } from "./mineEditor";

export function open(): void {
	void openMineEditor();
}
