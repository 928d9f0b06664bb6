import { NumberPlus, textOf } from "../../core";
import { Alert } from "../../ui";

/** Rings that are salvaged are gone, and leave so many chips behind: asks first. */
export function confirmSalvage(chips: number, salvage: () => void): void {
	const question = textOf("Ring_BreaktTips_02", { count: NumberPlus.format(chips) });
	const alert = Alert.open(question, textOf("Ring_BreaktTips_01"));
	alert.confirm(salvage);
	alert.cancel();
}
