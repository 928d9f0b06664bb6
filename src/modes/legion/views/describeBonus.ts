import { PROP_TYPE, textOf } from "../../../core";
import { PropCfg } from "../../../tables";

/** What an attribute does in a parade. Partners stay at home; what quickens them quickens the squad. */
export function describeBonus(prop: PROP_TYPE, value: number): string {
	if (prop !== PROP_TYPE.PartnerAspd) return PropCfg.Instance.getDesc(prop, value);
	return textOf("legion_squad_speed", { value });
}
