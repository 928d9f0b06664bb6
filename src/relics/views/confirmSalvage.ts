import { Language } from "../../core";
import { Alert } from "../../ui";

/** Rings that are salvaged are gone: asks first. */
export function confirmSalvage(salvage: () => void): void {
	const text = (id: string) => Language.Instance.getLangByID(id);
	const alert = Alert.open(text("Ring_BreaktTips_02"), text("Ring_BreaktTips_01"));
	alert.confirm(salvage);
	alert.cancel();
}
