/*
 * Shows an alert with two buttons, neither with a callback.
 */
import { textOf } from "../../core";
import { Alert } from "./Alert";

export function open(): void {
	const alert = Alert.open(textOf("Watch an ad and get tickets"));
	alert.cancel();
	alert.confirmAd();
}
