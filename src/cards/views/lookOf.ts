import { ENHANCE_TYPE } from "../../core";
import { GearCfg, PartnerCfg, SkillCfg } from "../../tables";
import type { CardLook } from "../../ui";

const tables = { [ENHANCE_TYPE.Gear]: GearCfg, [ENHANCE_TYPE.Skill]: SkillCfg, [ENHANCE_TYPE.Panter]: PartnerCfg };

/** What the table of its kind says of a card. */
export function lookOf(type: ENHANCE_TYPE, id: number): CardLook {
	return tables[type].Instance.get(id)!;
}
