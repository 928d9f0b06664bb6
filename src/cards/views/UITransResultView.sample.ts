/*
 * Opens the merge results with sample data: up to seven gear rows, each turned into its next,
 * counted from 1.
 */
import { ENHANCE_TYPE, MgrUi, UIPrefabs } from "../../core";
import { GearCfg } from "../../tables";

export function open(): void {
	const results = Object.values(GearCfg.Instance.cfg)
		.slice(0, 7)
		.map(({ id, next }, index) => ({ id: next, prev: id, count: index + 1 }));
	MgrUi.Instance.openView(UIPrefabs.TransResult, { data: { type: ENHANCE_TYPE.Gear, results } });
}
