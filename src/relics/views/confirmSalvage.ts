import { Language, NumberPlus } from "../../core";
import { Alert } from "../../ui";

/** Rings that are salvaged are gone, and leave so many chips behind: asks first. */
export function confirmSalvage(chips: number, salvage: () => void): void {
	const text = (id: string) => Language.Instance.getLangByID(id);
	const alert = Alert.open(
		text("Ring_BreaktTips_02").replace("%{count}", NumberPlus.format(chips)),
		text("Ring_BreaktTips_01"),
	);
	alert.confirm(salvage);
	alert.cancel();
}
