/*
 * Opens the enhance result popup with up to twelve partners and invented levels, the first rising
 * from 1 to 3.
 */
import { ENHANCE_TYPE, MgrUi, UIPrefabs } from "../../core";
import { PartnerCfg } from "../../tables";

export function open(): void {
	const results = Object.values(PartnerCfg.Instance.cfg)
		.slice(0, 12)
		.map(({ id }, index) => ({ id, prev: index + 1, curr: index + 3 }));
	MgrUi.Instance.openView(UIPrefabs.EnhanceResult, { data: { type: ENHANCE_TYPE.Panter, results } });
}
