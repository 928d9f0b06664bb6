/*
 * Opens the gear detail popup, without its buttons, for the eighth gear of the table.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { GearCfg } from "../../tables";
import { grantSampleCards } from "../sampleCards";

export function open(): void {
	grantSampleCards();
	const { id } = Object.values(GearCfg.Instance.cfg)[7]!;
	void MgrUi.Instance.openViewAsync(UIPrefabs.GearDetail, { data: { id, showBtn: false } });
}
