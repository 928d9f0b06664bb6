/*
 * Clears away older toasts, then asks for a warning, a tip and an error.
 */
import { textOf } from "../../core";
import { Toast } from "./Toast";

export function open(): void {
	Toast.closeAll();
	Toast.warn(textOf("Not enough Coins!"));
	Toast.tip(textOf("NewTaskEveryDay"));
	Toast.error(textOf("View_missing"));
}
