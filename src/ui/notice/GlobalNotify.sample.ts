import { GlobalNotify } from "./GlobalNotify";

export function open(): void {
	GlobalNotify.open("Pippa has joined the hunt for the Old Snuffer!");
}
