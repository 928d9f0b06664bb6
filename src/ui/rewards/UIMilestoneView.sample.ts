/*
 * Shows the milestone popup for one relic, with a gain text that `PropCfg` makes for the value 70.
 */
import { PROP_TYPE, textOf } from "../../core";
import { PropCfg, RelicCfg } from "../../tables";
import { UIMilestoneView } from "./UIMilestoneView";

export function open(): void {
	// The relic table must have a row 1, or taking it apart here throws.
	const { name, icon } = RelicCfg.Instance.get(1)!;
	UIMilestoneView.celebrate({
		title: "relic_awake",
		icon,
		name: textOf(name),
		gain: PropCfg.Instance.getDesc(PROP_TYPE.ATK, 70),
	});
}
