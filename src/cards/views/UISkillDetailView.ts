import { type LanguageLabel, SpecialGuideEnum } from "../../core";
import { component, type RichText } from "../../engine";
import { neighbours } from "../../player";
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

	override onEnable(): void {
		super.onEnable();
		this.scheduleOnce(() => neighbours.guide.checkSpecial(this.family.guide.equip));
	}

	protected override refreshDetail(): void {
		super.refreshDetail();
		const { value, owned } = MgrSkill.Instance.getProp(this.itemId);
		this.setOwnedValue(owned);
		this.cdTimeLabel.setVars("cd", SkillCfg.Instance.get(this.itemId)!.cd);
		this.descLabel.string = SkillCfg.Instance.getDesc(this.itemId, value);
	}

	protected override onClickEquip(): void {
		neighbours.guide.checkSpecial(SpecialGuideEnum.TouchCloseSkillView);
		super.onClickEquip();
	}
}
