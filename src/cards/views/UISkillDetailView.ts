/*
 * Shows one skill's owned bonus, cooldown and description on top of the shared card detail. Bonus
 * and effect value come from MgrSkill, the cooldown from the table.
 */
import type { LanguageLabel } from "../../core";
import { component, type RichText } from "../../engine";
import { SkillCfg } from "../../tables";
import { MgrSkill } from "../MgrSkill";
import { skillFamily } from "./families";
import { UISlotCardDetail } from "./UISlotCardDetail";

/** Everything about one skill. */
@component("UISkillDetailView")
export class UISkillDetailView extends UISlotCardDetail {
	descLabel!: RichText;
	/** Its text has a place for "cd", in seconds. */
	cdTimeLabel!: LanguageLabel;

	protected override readonly family = skillFamily;

	protected override refreshDetail(): void {
		super.refreshDetail();
		const { value, owned } = MgrSkill.Instance.getProp(this.itemId);
		this.setOwnedValue(owned);
		this.cdTimeLabel.setVars("cd", SkillCfg.Instance.get(this.itemId)!.cd);
		// The current value is passed in, so the description must be rebuilt on each refresh to
		// keep up with the skill.
		this.descLabel.string = SkillCfg.Instance.getDesc(this.itemId, value);
	}
}
