import { Alert } from "./Alert";

export function open(): void {
	const alert = Alert.open("The lanterns are out of oil. Watch a short film and get them burning again?");
	alert.cancel();
	alert.confirmAd();
}
