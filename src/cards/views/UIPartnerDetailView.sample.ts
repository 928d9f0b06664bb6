/*
 * Opens the partner detail popup, with its buttons, for the seventh partner of the table, using
 * sample cards.
 */
import { MgrUi, UIPrefabs } from "../../core";
import { PartnerCfg } from "../../tables";
import { grantSampleCards } from "../sampleCards";

export function open(): void {
	grantSampleCards();
	const { id } = Object.values(PartnerCfg.Instance.cfg)[6]!;
	void MgrUi.Instance.openViewAsync(UIPrefabs.PartnerDetail, { data: { id, showBtn: true } });
}
