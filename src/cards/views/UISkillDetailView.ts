import { Language, type LanguageLabel, SpecialGuideEnum } from "../../core";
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
		const { cd, desc, duration, tiggerCnt } = SkillCfg.Instance.get(this.itemId)!;
		this.setOwnedValue(owned);
		this.cdTimeLabel.setVars("cd", cd);
		this.descLabel.string = Language.Instance.getLangByID(desc)
			.replace("%{value}", value)
			.replace("%{duration}", String(duration))
			.replace("%{count}", String(tiggerCnt));
	}

	protected override onClickEquip(): void {
		neighbours.guide.checkSpecial(SpecialGuideEnum.TouchCloseSkillView);
		super.onClickEquip();
	}
}
