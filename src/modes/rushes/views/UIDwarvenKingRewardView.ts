import { component, type Label } from "../../../engine";
import { UserData } from "../../../player";
import { UIGiftsView } from "./UIGiftsView";

/** What the king hands out after a fight. */
@component("DwarvenKingReward")
export class UIDwarvenKingRewardView extends UIGiftsView {
	/** The most damage that he ever took. */
	damageRecordLabel!: Label;

	override onEnable(): void {
		this.damageRecordLabel.string = String(UserData.Instance.getDwarvenKingDamageRecord());
		super.onEnable();
	}
}
